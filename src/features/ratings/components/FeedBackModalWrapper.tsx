/*
 * Shows the survey dialog while there is a reason for it and the screen is quiet. The decision
 * hook supplies the reason through the state setter, and closing sets it back to null. Showing or
 * closing the dialog counts the survey once, and agreeing then opens the survey in a link, while
 * declining only reports the skip.
 */
import { useRef, useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { trackEventToday } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { getSurveyConfig } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { openLink } from '@/platform/links/links'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { SheetPaint } from '@/ui/dialogs/SheetPaint'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { countSurvey, toSurveyAddress, type SurveyReason } from '../state/survey'
import { useSurveyDecision } from './use-survey-decision'

const EVENTS = AE.TODAY.poll

/** Invites to a survey on an external website. */
export function FeedBackModalWrapper({ isQuiet }: { isQuiet: boolean }) {
  // Added to the margin below the last text, so an inset of 34 gives dh(25) + 34 and keeps the
  // text above the system's area.
  const insets = useSafeAreaInsets()
  const { surveyLink } = useAppSelector(getSurveyConfig)
  const [reason, setReason] = useState<SurveyReason | null>(null)
  // Until the hook sets a reason, the state is null and the dialog stays closed.
  useSurveyDecision(setReason)

  // A ref, because counting needs no new render. It is not reset, so one mounted dialog counts at
  // most once: shown, hidden by another screen and shown again makes one.
  const isCounted = useRef(false)
  const count = () => {
    // Another screen may hide it for a while.
    if (!isCounted.current) countSurvey(reason)
    isCounted.current = true
  }
  const close = () => {
    // Also counts a dialog that is closed before onModalShow was called. After a normal opening
    // this call does nothing.
    count()
    setReason(null)
  }
  const agree = () => {
    close()
    // Without a link the dialog just closes, with neither an event nor a page.
    if (!surveyLink) return
    trackEventToday(EVENTS.success)
    void openLink(toSurveyAddress(surveyLink))
  }
  // Serves as onClose too, so dismissing the dialog is reported just like pressing the decline
  // text.
  const skip = () => {
    close()
    trackEventToday(EVENTS.skip)
  }

  // Losing the quiet hides the dialog but keeps the reason, so it comes back once the screen is
  // quiet again. Only close() ends it for good.
  return (
    <Modal visible={reason !== null && isQuiet} onClose={skip} onModalShow={count}>
      <SheetPaint source={require('./survey-bg.webp')} />
      <Image source={require('./survey.webp')} style={styles.picture} />
      <TextComponent role="heading" style={styles.title}>
        {t('MODALS.FEEDBACK.TITLE')}
      </TextComponent>
      <TextComponent style={styles.message}>{t('MODALS.FEEDBACK.MESSAGE')}</TextComponent>
      <Button size={Button.SIZE.LARGE} title={t('MODALS.FEEDBACK.BTN_TITLE')} onPress={agree} />
      <TouchableTextComponent
        text={t('MODALS.FEEDBACK.DECLINE_PHRASE')}
        onPress={skip}
        hitSlop={HIT_SLOP_10}
        style={[styles.later, { marginBottom: dh(25) + insets.bottom }]}
        textStyle={styles.laterText}
      />
    </Modal>
  )
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: dw(200), height: dw(150), marginTop: dh(25) },
  title: {
    ...FONT_STYLE.BOLD,
    marginTop: dh(14),
    color: COLORS.SPRUCE,
    fontSize: dw(26),
    lineHeight: dw(36),
    letterSpacing: dw(-0.67),
    textAlign: 'center',
  },
  message: {
    marginTop: dh(5),
    marginBottom: dh(28),
    marginHorizontal: dw(45),
    fontSize: dw(16),
    lineHeight: dw(24),
    textAlign: 'center',
  },
  later: { alignSelf: 'center', marginTop: dh(20) },
  laterText: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.SPRUCE, fontSize: dw(16) },
})
