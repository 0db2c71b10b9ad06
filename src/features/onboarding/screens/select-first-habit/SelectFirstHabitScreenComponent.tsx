/*
 * Shows the proposed habit or routine from the store and creates it when the person agrees. On
 * focus the screen first makes sure that there is something to choose from: after a load without a
 * proposal it skips its step, and after a failed load it goes back to Today. Creating the habit or
 * declining it both finish the same step of the first session, and the session decides what opens
 * next.
 */
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { AppState, AppThunk } from '@/app/store/state'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectFirstHabitOrRoutine, selectHasCatalogue } from '@/features/habits/state/catalogue-selectors'
import { createFirstHabit } from '@/features/habits/state/creation'
import { TYPES_HABIT } from '@/features/habits/state/habit-constants'
import { fetchMissingCatalogue } from '@/features/habits/state/missing-catalogue'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { hideNotificationError, showNotificationError } from '@/ui/dialogs/banner'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { useNoWayBack } from '@/ui/screens/use-no-way-back'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { ButtonBlockComponent } from './ButtonBlockComponent'
import { GoodMatchInfoComponent } from './GoodMatchInfoComponent'
import { HabitImageComponent } from './HabitImageComponent'
import { RoutineImageComponent } from './RoutineImageComponent'

/**
 * Passes on whether the step was the current one. `create` needs that answer to know if the
 * session leads on by itself.
 */
const endStep = () => firstSessionFlowManager.finishCurrStep(FIRST_SESSION_FLOW_STEPS.SELECT_PRESET)
const goToToday = () => navigationService.resetToRoute(navigationService.prepareRoute(ROUTES.TODAY))

/** Proposes a first habit that fits the answers of the onboarding. */
export function SelectFirstHabitScreenComponent() {
  const dispatch = useAppDispatch()
  const preset = useAppSelector(selectFirstHabitOrRoutine)
  const [disabled, setDisabled] = useState(false)
  useNoWayBack()
  useMissingCatalogue()

  // The button is disabled before the request, so a second press can't add the habit twice. A
  // rejected request counts as not added, and both cases enable the button again for another try.
  // After success it stays disabled, because the screen is about to be left.
  const create = async () => {
    setDisabled(true)
    hideNotificationError()
    const isAdded = await dispatch(createFirstHabit()).catch(() => false)
    if (!isAdded) return setDisabled(false)
    // The screen may have been opened outside the session; then it leads to Today.
    if (!endStep()) goToToday()
  }

  // The name has a capital letter because JSX would take a lowercase one for a built-in element.
  // Without a preset this picks the routine picture, but nothing is rendered then.
  const Picture = preset?.type === TYPES_HABIT.HABIT ? HabitImageComponent : RoutineImageComponent
  return (
    <ScreenFrame background={null} color={COLORS.WHITE} header={null}>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <TextComponent role="heading" style={styles.title}>
          {t('FIRST_HABIT_SELECT.TITLE')}
        </TextComponent>
        <View style={styles.picture}>{preset && <Picture icon={preset.icon_active} />}</View>
        <TextComponent style={styles.name}>{preset?.name}</TextComponent>
        <TextComponent style={styles.description}>{preset?.description}</TextComponent>
        <View style={styles.reason}>{preset && <GoodMatchInfoComponent />}</View>
      </ScrollView>
      <ButtonBlockComponent disabled={disabled} hasPreset={Boolean(preset)} onSubmit={create} onSkip={endStep} />
    </ScreenFrame>
  )
}

/**
 * Tells `fetchMissingCatalogue` what counts as present: a loaded catalogue, or a proposal that can
 * be shown even without one.
 */
const hasChoice = (state: AppState) => selectHasCatalogue(state) || selectFirstHabitOrRoutine(state) !== null

/** If the catalogue lacks the proposed habit, the list of habits follows at once. */
const skipEmptyProposal = (): AppThunk => (_, getState) => {
  // Reads the state when it is dispatched, after the load, since the `preset` of an earlier render
  // could still be null.
  if (!selectFirstHabitOrRoutine(getState()))
    firstSessionFlowManager.skipCurrStep(FIRST_SESSION_FLOW_STEPS.SELECT_PRESET)
}

/** Loads the catalogue if it is missing. If that fails, the person can start again from Today. */
function useMissingCatalogue() {
  const dispatch = useAppDispatch()
  const isFocused = useIsScreenFocused()
  useEffect(() => {
    // The effect runs again whenever the screen gets the focus. Losing the focus or unmounting
    // runs the cleanup, which sets `isLeft` for that run only, so a later visit starts with its
    // own flag.
    if (!isFocused) return
    let isLeft = false
    // Both handlers go into one `then`, so an error thrown while skipping isn't mistaken for a
    // failed load.
    dispatch(fetchMissingCatalogue(hasChoice)).then(
      () => dispatch(skipEmptyProposal()),
      () => {
        // The person has gone on to the list of habits, which can load the catalogue too.
        if (isLeft) return
        // The session steps back before Today opens, because the focus of Today is what makes the
        // session go on. From `select_preset` that is back to `start`.
        showNotificationError({ text: t('HABIT_ERRORS.CATALOGUE_NOT_LOADED') })
        firstSessionFlowManager.toPrevStep(FIRST_SESSION_FLOW_STEPS.SELECT_PRESET)
        goToToday()
      },
    )
    return () => {
      isLeft = true
    }
  }, [dispatch, isFocused])
}

/**
 * `picture` has a fixed height, so the texts below don't jump when the preset arrives. `page`
 * fills at least the screen and `reason` takes the height that is left, which centres the info box
 * there; longer content scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: dw(30), paddingHorizontal: dw(15) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    paddingHorizontal: dw(55),
    fontSize: dw(24),
    lineHeight: dw(32),
    textAlign: 'center',
  },
  picture: { height: dh(220), alignItems: 'center', justifyContent: 'center' },
  name: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), lineHeight: dw(32), textAlign: 'center' },
  description: { fontSize: dw(16), lineHeight: dw(25), textAlign: 'center' },
  reason: { flexGrow: 1, justifyContent: 'center', paddingVertical: dh(8) },
})
