import { useState } from 'react'
import { Easing, Image, StyleSheet } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { BottomButtonComponent } from '@/features/onboarding/components/BottomButtonComponent'
import { transformPushPermissionResult } from '@/features/reminders/state/permissions'
import { requestNotificationPermissions } from '@/features/reminders/state/request-permissions'
import { rescheduleAllNotifications } from '@/features/reminders/state/reschedule'
import type { Picture } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { StepProps } from '../step-props'
import { useFading } from '../use-fading'
import { NotificationModalComponent } from './NotificationModalComponent'

const PICTURE = require('../picture-be-disciplined.webp') as Picture
const { NOTIFICATION: SCREEN, push_popup: DIALOG } = AE.ONBOARDING

const track = (event: string) => trackEvent(AC.ONBOARDING, event)

/** Explains reminders before the system asks for the permission, which it does only once. */
export function Notification({ onNext }: StepProps) {
  const dispatch = useAppDispatch()
  const fading = useFading(true, 200, Easing.ease)
  const [isModalVisible, setIsModalVisible] = useState(false)
  const [isAsking, setIsAsking] = useState(false)

  /** The next step opens after the dialog has closed. */
  const leave = () => (isModalVisible ? setIsModalVisible(false) : onNext())
  const ask = async (event: string) => {
    if (isAsking) return
    setIsAsking(true)
    track(event)
    try {
      const permissions = await dispatch(requestNotificationPermissions())
      if (transformPushPermissionResult(permissions)) void dispatch(rescheduleAllNotifications())
    } catch {
      // Reminders can also be allowed later.
    }
    setIsAsking(false)
    leave()
  }
  const offerAgain = () => {
    if (isAsking || isModalVisible) return
    setIsModalVisible(true)
    track(SCREEN.deny)
    track(DIALOG.open)
  }
  const refuse = () => {
    if (isAsking) return
    track(DIALOG.deny)
    leave()
  }
  return (
    <ScreenFrame
      header={null}
      isAboveKeyboard={false}
      footer={
        <BottomButtonComponent
          animationValue={fading}
          hasBackground={false}
          isShowIcon={false}
          disabled={isAsking}
          title={t('ONBOARDING.NOTIFICATION.BUTTON')}
          onPress={() => ask(SCREEN.success)}
          subtitle={t('ONBOARDING.NOTIFICATION.SUBTEXT')}
          onPressSubtext={offerAgain}
        />
      }
    >
      <Image source={PICTURE} resizeMode="contain" style={styles.picture} />
      <TitleComponent style={styles.title}>{t('ONBOARDING.NOTIFICATION.TITLE')}</TitleComponent>
      <TextComponent style={styles.text}>{t('ONBOARDING.NOTIFICATION.DESC')}</TextComponent>
      <NotificationModalComponent
        isVisible={isModalVisible}
        isDisabled={isAsking}
        onPressNotification={() => ask(DIALOG.success)}
        onPressNext={refuse}
        onHidden={() => onNext()}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: dw(220), marginTop: dh(73) },
  title: { ...FONT_STYLE.SEMI_BOLD, marginTop: dh(60), fontSize: dw(24) },
  text: { marginTop: dw(12), paddingHorizontal: dw(30), fontSize: dw(18), lineHeight: dw(28), textAlign: 'center' },
})
