import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { BottomButtonComponent } from '@/features/onboarding/components/BottomButtonComponent'
import { Modal } from '@/ui/dialogs/Modal'
import { TextComponent } from '@/ui/text/TextComponent'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  isVisible: boolean
  isDisabled: boolean
  onPressNotification: () => void
  onPressNext: () => void
  onHidden: () => void
}

/** Asks once more whether the app may send reminders. Only its two buttons close it. */
export function NotificationModalComponent({
  isVisible,
  isDisabled,
  onPressNotification,
  onPressNext,
  onHidden,
}: Props) {
  const name = useAppSelector(selectUserNameWithoutDefault)
  return (
    <Modal visible={isVisible} canHiddenOnSwipe={false} foggingColor={COLORS.GRAY} onModalHide={onHidden}>
      <View style={styles.sheet}>
        <TitleComponent style={styles.title}>
          {name
            ? t('ONBOARDING.NOTIFICATION.MODAL.TITLE', { name })
            : t('ONBOARDING.NOTIFICATION.MODAL.TITLE_WITHOUT_NAME')}
        </TitleComponent>
        <TextComponent style={styles.text}>{t('ONBOARDING.NOTIFICATION.MODAL.DESC')}</TextComponent>
        <BottomButtonComponent
          hasBackground={false}
          disabled={isDisabled}
          title={t('ONBOARDING.NOTIFICATION.MODAL.BUTTON')}
          onPress={onPressNotification}
          subtitle={t('ONBOARDING.NOTIFICATION.MODAL.SUBTEXT')}
          onPressSubtext={onPressNext}
        />
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  // Leaves space for both buttons below the text.
  sheet: { paddingTop: dh(35), paddingBottom: dw(155) + BOTTOM_OFFSET, paddingHorizontal: dw(25) },
  title: { ...FONT_STYLE.BOLD, fontSize: dw(22) },
  text: { marginTop: dw(15), fontSize: dw(18), lineHeight: dw(28), textAlign: 'center' },
})
