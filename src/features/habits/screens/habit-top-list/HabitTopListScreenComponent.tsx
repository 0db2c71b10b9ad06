import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { FullScreenLoaderComponent } from '@/ui/animations/FullScreenLoaderComponent'
import { BackButton } from '@/ui/buttons/BackButton'
import { hideNotificationError } from '@/ui/dialogs/banner'
import { LoadAgainComponent } from '@/ui/lists/LoadAgainComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { useNoWayBack } from '@/ui/screens/use-no-way-back'
import { TextComponent } from '@/ui/text/TextComponent'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { selectFirstHabitOrRoutine, selectOnboardingHabits } from '../../state/catalogue-selectors'
import { sendUserHabitAction } from '../../state/creation'
import { fetchHabitsOnboardingAction } from '../../state/loading'
import { fetchMissingCatalogue } from '../../state/missing-catalogue'
import type { CatalogueHabit } from '../../state/records'
import { createUserHabitDraftAC } from '../../state/slice'
import { TopListContainer } from './TopListContainer'

/** A step of the guided first session: choosing the first habit from a list of popular ones. */
export function HabitTopListScreenComponent() {
  const dispatch = useAppDispatch()
  const habits = useAppSelector(selectOnboardingHabits)
  const hasProposal = useAppSelector(selectFirstHabitOrRoutine) !== null
  const [pickedId, setPickedId] = useState<number | null>(null)
  const isPending = pickedId !== null

  // If it fails, the stored list stays.
  useEffect(() => void dispatch(fetchHabitsOnboardingAction()).catch(() => undefined), [dispatch])
  useNoWayBack()

  const pick = useLatestCallback(async (habit: CatalogueHabit) => {
    setPickedId(habit.id)
    hideNotificationError()
    dispatch(createUserHabitDraftAC(habit))
    const isAdded = await dispatch(sendUserHabitAction())
    if (isAdded && !firstSessionFlowManager.finishCurrStep(FIRST_SESSION_FLOW_STEPS.SELECT_LIST))
      navigationService.resetToRoute(navigationService.prepareRoute(ROUTES.TODAY))
    setPickedId(null)
  })

  const loadAgain = () => Promise.all([dispatch(fetchHabitsOnboardingAction()), dispatch(fetchMissingCatalogue())])

  return (
    <ScreenFrame background={null} color={COLORS.WHITE} header={null}>
      <View style={styles.page}>
        <TitleComponent style={styles.title}>{t('ONBOARDING.CUSTOM_HABIT.TITLE')}</TitleComponent>
        {hasProposal && (
          <BackButton
            iconColor="BLACK"
            disabled={isPending}
            // A second quick press must not lead back further than the proposal.
            onPress={() => firstSessionFlowManager.toPrevStep(FIRST_SESSION_FLOW_STEPS.SELECT_LIST)}
            style={styles.back}
          />
        )}
        {habits.length ? (
          <TopListContainer data={habits} pickedId={pickedId} onItemPress={pick} />
        ) : (
          <LoadAgainComponent load={loadAgain} />
        )}
        <TextComponent style={styles.message}>{t('ONBOARDING.CUSTOM_HABIT.MESSAGE')}</TextComponent>
      </View>
      <FullScreenLoaderComponent isLoading={isPending} customLoader={<DoubleBounceLoader size={dw(20)} />} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: dw(50), paddingBottom: dh(20) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    paddingHorizontal: dw(20),
    fontSize: dw(24),
    letterSpacing: dw(-0.62),
  },
  back: { position: 'absolute', top: dw(10), left: dw(5) },
  message: {
    paddingHorizontal: dw(27),
    color: COLORS.DULL_TEAL,
    letterSpacing: dw(-0.36),
    textAlign: 'center',
  },
})
