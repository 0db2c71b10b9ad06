/*
 * Asks for a mood and sends the person on by it: a good one to the native review, another one to
 * the support form. The store decides whether the dialog is open and from which screen, while the
 * chosen mood stays local until "Done". Events for Today are sent only if the dialog was opened
 * from there; the counters run wherever it was opened. The support form waits for the dialog to be
 * hidden, so send() only leaves a note for getHelp().
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { trackEventProfile, trackEventToday } from '@/core/analytics/area-events'
import { trackEventCounter } from '@/core/analytics/event-counter'
import { AC, AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getHasUser } from '@/features/account/state/user-slice'
import { MoodPicker } from '@/features/journal/components/moods/MoodPicker'
import type { Mood } from '@/features/journal/state/moods'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { Button } from '@/ui/buttons/Button'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { Modal } from '@/ui/dialogs/Modal'
import { SheetPaint } from '@/ui/dialogs/SheetPaint'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { rateInAppNative } from '../state/review'
import { getRateUsIsOpen, getRateUsOpenFrom, setIsOpenedRateUsModalAC } from '../state/slice'

const EVENTS = AE.TODAY.rate_us
const COUNTED = AE.COUNTER.rate_us
/**
 * The keys cover the mood values as well as 'cancel' and 'send', so one type serves all the
 * counters.
 */
type Answer = keyof typeof COUNTED

/** Better moods than this lead to a review. */
const OKAY = 3

const count = (answer: Answer) => void trackEventCounter(AC.COUNTER.rate_us, COUNTED[answer])

/** Asks how people like the app. Happy people are asked for a review, others can contact the support. */
export function RateUsModalComponent({ isQuiet }: { isQuiet: boolean }) {
  const dispatch = useAppDispatch()
  const insets = useSafeAreaInsets()
  const isOpen = useAppSelector(getRateUsIsOpen)
  const from = useAppSelector(getRateUsOpenFrom)
  const isFirstSessionOver = useAppSelector(getIsFinishedFirstSession)
  const hasUser = useAppSelector(getHasUser)
  /** Not reset when the dialog closes. */
  const [mood, setMood] = useState<Mood | null>(null)
  // A ref, because it is written on sending and read on hiding, and nothing drawn depends on it.
  const mustGetHelp = useRef(false)

  const trackOnToday = (event: string) => {
    if (from === ROUTES.TODAY) trackEventToday(event)
  }

  // Follows the store and not the visibility, so an opening is reported even while the dialog
  // still waits for a quiet screen.
  useEffect(() => {
    if (!isOpen) return
    if (from === ROUTES.TODAY) trackEventToday(EVENTS.open)
    if (from === ROUTES.SETTINGS) trackEventProfile(AE.PROFILE.settings.rate_us)
  }, [isOpen, from])

  const choose = (pressed: Mood) => {
    // The cast relies on each mood value having a key in both event lists; a new mood needs its
    // entries there.
    const answer = pressed.value as Answer
    trackOnToday(EVENTS[answer])
    count(answer)
    // Pressing the chosen mood again clears it. That press is reported like the first one, since
    // the events are sent above.
    setMood(pressed === mood ? null : pressed)
  }
  const close = () => dispatch(setIsOpenedRateUsModalAC({}))
  const cancel = () => {
    trackOnToday(EVENTS.cancel)
    count('cancel')
    close()
  }
  const send = () => {
    // Closing first does not disturb the events below: they use the origin and the mood of this
    // render, not the store's new state.
    close()
    // "Done" without a mood is reported on Today as a cancel.
    if (!mood) return trackOnToday(EVENTS.cancel)
    trackOnToday(EVENTS.send)
    count('send')
    // With a limit of 3, mood 4 asks for a review and mood 3 leads to the support. Without a user,
    // a mood up to 3 just closes the dialog.
    if (mood.value > OKAY) dispatch(rateInAppNative())
    else mustGetHelp.current = hasUser
  }
  // The first field of the support form can only get the focus after the dialog has closed.
  const getHelp = () => {
    if (mustGetHelp.current) navigationService.navigate(ROUTES.CONTACT_US)
    // Cleared after use, so that a later cancel does not open the support form again.
    mustGetHelp.current = false
  }

  // All three conditions must hold. An opening during the first session or on a busy screen stays
  // in the store and shows as soon as the others allow it.
  return (
    <Modal visible={isOpen && isFirstSessionOver && isQuiet} onClose={cancel} onModalHide={getHelp}>
      <SheetPaint source={IMAGES.BG_GRADIENT_BROWN} />
      <CloseButton onPress={cancel} style={styles.close} />
      <TextComponent role="heading" style={styles.title}>
        {t('RATE_US.TITLE')}
      </TextComponent>
      <MoodPicker rateUs color={MoodPicker.COLORS.GREEN} activeMood={mood} activeMoodHandler={choose} />
      <Button
        size={Button.SIZE.LARGE}
        title={t('RATE_US.BTN_TITLE')}
        onPress={send}
        style={[styles.done, { marginBottom: dh(30) + insets.bottom }]}
      />
    </Modal>
  )
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginTop: dh(15), marginRight: dw(15) },
  title: {
    ...FONT_STYLE.BOLD,
    marginTop: dh(10),
    marginBottom: dh(23),
    marginHorizontal: dw(20),
    fontSize: dw(24),
    lineHeight: dw(34),
    letterSpacing: dw(-0.62),
    textAlign: 'center',
  },
  done: { marginTop: dh(40) },
})
