/*
 * Chooses between a label that invites checking off and a pair of buttons for the results. While
 * the guided tutorial is on, the label stays, even for a completed habit or a locked day. In the
 * tutorial the first answer is stored, which hides the tip, and only the hiding ends the
 * onboarding step. The result buttons have separate handlers for presses inside and outside their
 * own tip.
 */
import { memo, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { useTodayIsStill } from '@/features/coach/state/today-phase'
import { selectIsActiveDayLocked } from '@/features/habits/state/calendar-selectors'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { getVisibleOpenModalTrackHabitTutorial } from '@/features/onboarding/state/first-session-selectors'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10, HIT_SLOP_10_L_0, HIT_SLOP_10_R_0 } from '@/ui/theme/hit-slops'
import { CheckProgressCoachComponent, TapTrackHabitCoachComponent } from './CardTips'
import { useOpenJourneyTutorial } from './use-open-statistics'
import { useOpenReflection } from './use-open-reflection'

type Props = {
  /** "YYYY-MM-DD" */
  activeDay: string
  /** The card is the current one. */
  isActive: boolean
  /** The habit is done for the day. */
  isCompleted: boolean
  /** The tip about the long press is visible. */
  isVisibleCoach: boolean
  userHabit: TodayHabit
}

/** The bottom row of a card: a button-like label to check off, then buttons for statistics and journal. */
export const CompletedHabitControlComponent = memo(function CompletedHabitControlComponent(props: Props) {
  const isGuided = useAppSelector(getVisibleOpenModalTrackHabitTutorial)
  const isLocked = useAppSelector(selectIsActiveDayLocked)
  // A locked day shows the results even if the habit wasn't done, since it can no longer be
  // checked off from here.
  const isOver = !isGuided && (props.isCompleted || isLocked)
  return (
    <View style={styles.row}>{isOver ? <Results {...props} /> : <TrackLabel {...props} isGuided={isGuided} />}</View>
  )
})

function TrackLabel({ isActive, isGuided, userHabit }: Props & { isGuided: boolean }) {
  // Null means no answer yet. Any answer makes the tip invisible, and the value is kept until the
  // tip has gone, because it decides how the step ends.
  const [answer, setAnswer] = useState<'pressed' | 'putAside' | null>(null)
  const isVisible = useTodayIsStill(isActive && isGuided && !answer)
  // The tip takes touches until it has faded out. Only the first one counts.
  const take = (press: 'pressed' | 'putAside') => setAnswer(first => first ?? press)
  // Selects the group of texts, for example `TODAY.ROUTINE_CARD.TRACK` for a routine.
  const texts = userHabitIsRoutine(userHabit) ? 'ROUTINE_CARD' : 'HABIT_CARD'
  // Runs once the tip is hidden. If a press is followed by a rejection during the fade-out, the
  // answer is still 'pressed' and the step is finished, not skipped. Clearing the answer lets the
  // tip show again if the guide returns to it.
  const endStep = () => {
    const end = answer === 'putAside' ? firstSessionFlowManager.skipCurrStep : firstSessionFlowManager.finishCurrStep
    end(FIRST_SESSION_FLOW_STEPS.TRACK_LIST)
    setAnswer(null)
  }
  // Shared by both branches below, so the label looks the same inside the tip and on the card.
  const label = (
    <View style={styles.pill}>
      <TextComponent style={styles.pillText}>{t(`TODAY.${texts}.TRACK`)}</TextComponent>
    </View>
  )
  // Inside the tip the label itself takes the press and only records the answer; it doesn't check
  // off the habit.
  return (
    <TapTrackHabitCoachComponent
      circleBorder
      visible={isVisible}
      onModalHide={endStep}
      onPressReject={() => take('putAside')}
    >
      {({ inTutorial }) =>
        inTutorial ? (
          <TouchableComponent disabled={!isActive} hitSlop={HIT_SLOP_10} onPress={() => take('pressed')}>
            {label}
          </TouchableComponent>
        ) : (
          // Taps go through to the card, which opens the habit.
          <View style={styles.untouchable}>{label}</View>
        )
      }
    </TapTrackHabitCoachComponent>
  )
}

/**
 * Mounted only once the habit is over for the day, so the hooks for statistics and journal don't
 * run for cards that still show the label.
 */
function Results({ activeDay, isActive, isCompleted, isVisibleCoach, userHabit }: Props) {
  const journey = useOpenJourneyTutorial(userHabit)
  const reflection = useOpenReflection(userHabit, activeDay)
  // Blocks both buttons while the long-press tip is visible, and on cards beside the current one.
  const disabled = isVisibleCoach || !isActive
  // Needs completion as well as the current card: on a locked day with the habit undone, the
  // buttons appear without the tip.
  return (
    <CheckProgressCoachComponent circleBorder canShow={isCompleted && isActive}>
      {({ inTutorial }) => (
        <View style={styles.results}>
          <TouchableComponent
            accessibilityLabel={t('CONTROLS.STATISTICS')}
            style={styles.circle}
            disabled={disabled}
            hitSlop={HIT_SLOP_10_R_0}
            onPress={inTutorial ? journey.handleJourneyPressTutorial : journey.handleJourneyPress}
          >
            <Image source={require('../icon-stats.png')} style={styles.stats} fadeDuration={0} />
          </TouchableComponent>
          <TouchableComponent
            accessibilityLabel={t('CONTROLS.JOURNAL')}
            style={styles.circle}
            disabled={disabled}
            hitSlop={HIT_SLOP_10_L_0}
            onPress={inTutorial ? reflection.handleReflectionPressTutorial : reflection.handleReflectionPress}
          >
            <Image source={require('../feather.png')} style={styles.feather} fadeDuration={0} />
          </TouchableComponent>
        </View>
      )}
    </CheckProgressCoachComponent>
  )
}

/**
 * The row is as high as the circles, so replacing the 35-unit label with the 42-unit buttons
 * doesn't change the card's height. Two circles in a width of 96 leave a gap of 12.
 */
const styles = StyleSheet.create({
  row: { height: dw(42), justifyContent: 'flex-end', alignItems: 'center' },
  untouchable: { pointerEvents: 'none' },
  pill: {
    width: dw(100),
    height: dw(35),
    borderRadius: dw(17.5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.DUCK_EGG_BLUE,
  },
  pillText: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(12), color: COLORS.BLUE_GREEN },
  results: { width: dw(96), flexDirection: 'row', justifyContent: 'space-between' },
  circle: {
    width: dw(42),
    height: dw(42),
    borderRadius: dw(21),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.DUCK_EGG_BLUE,
  },
  stats: { width: dw(21.6), height: dw(21.6) },
  feather: { width: dw(14.4), height: dw(21.6) },
})
