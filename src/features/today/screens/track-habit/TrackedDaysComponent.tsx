/*
 * Shows one day of a habit at a time and lets the person move between days. useDaySwitch holds the
 * day in view, and progress, date bar and list all take it from there. Arrows go back into that
 * hook, which reports a new day through onSwitched. The badge at the bottom is for the first goal
 * while that is open, and for reflection afterwards.
 */
import { memo, useCallback } from 'react'
import { AP } from '@/core/analytics/names'
import { formatDate } from '@/core/dates/date'
import { useCurrentDay } from '@/core/dates/use-current-day'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { ReflectionBadgeComponent } from '@/features/journal/components/ReflectionBadgeComponent'
import { AnimatedProgressContainerComponent } from './AnimatedProgressContainerComponent'
import { DaysComponent } from './DaysComponent'
import { GoalBadgeComponent } from './GoalBadgeComponent'
import { SwitchDateComponent } from './SwitchDateComponent'
import { TasksListComponent } from './TasksListComponent'
import { useDaySwitch } from './use-day-switch'

type Props = {
  /** Null when it was deleted. */
  habit: UserHabitMerged | null
  /** "YYYY-MM-DD" */
  startDay: string
  /** The first goal, three full days, isn't reached yet. */
  isGoalOpen: boolean
  /**
   * Null means the sheet was opened in neither of the two modes.
   */
  isModeMany: boolean | null
  /** The sheet has finished opening. */
  isReady: boolean
  onSwitched: (day: string) => void
  onScrolled: (isScrolled: boolean) => void
  onPressEdit: () => void
  onPressStats: () => void
}

/** The days of a habit, one at a time: progress, date and the list to check off. */
export const TrackedDaysComponent = memo(function TrackedDaysComponent(props: Props) {
  const { habit, startDay, isGoalOpen, isModeMany, isReady } = props
  const { onSwitched, onScrolled, onPressEdit, onPressStats } = props
  // Keeps the children's id a number when there is no habit; the list itself isn't rendered then.
  const userHabitId = habit?.id ?? -1
  const today = useCurrentDay()
  // Days run back to the one on which the habit was created. Without a habit the starting day is
  // also the first.
  const days = useDaySwitch({
    startDay,
    firstDay: habit ? formatDate(habit.mCreationDate) : startDay,
    isReady,
    onSwitched,
  })
  const isToday = days.day === today

  // Takes the day as an argument, so moving to another day doesn't create a new function. Only the
  // shown day can be ready, and its neighbours stay passive. While the goal is open each day
  // leaves room for the badge; later only today does.
  const renderDay = useCallback(
    (day: string, isShown: boolean) =>
      habit && (
        <TasksListComponent
          userHabit={habit}
          date={day}
          isReady={isShown && isReady}
          hasBadge={isGoalOpen || day === today}
          sourceCounter={getSourceCounter(isModeMany)}
          onScrolled={onScrolled}
        />
      ),
    [habit, isReady, isModeMany, isGoalOpen, today, onScrolled],
  )
  // The next arrow shows up to and including today, so on 6 March one can reach the 7th but not
  // the 8th. Neighbouring days are rendered only once the sheet is open.
  return (
    <>
      <AnimatedProgressContainerComponent userHabitId={userHabitId} day={days.day} />
      <SwitchDateComponent
        activeDay={days.day}
        isToday={isToday}
        showPrevArrow={days.canPrev}
        showNextArrow={days.day <= today}
        isDisableSwitchButtons={days.isSwitching}
        animValue={days.textOpacity}
        userHabitId={userHabitId}
        type={habit?.type}
        onArrowPress={days.onArrowPress}
        onTodayPress={days.onTodayPress}
        onPressEdit={onPressEdit}
        onPressStats={onPressStats}
      />
      <DaysComponent days={days} hasNeighbours={isReady} renderDay={renderDay} />
      {isGoalOpen ? (
        <GoalBadgeComponent />
      ) : (
        <ReflectionBadgeComponent currentUserHabitId={userHabitId} isToday={isToday} isSeen={isReady} />
      )}
    </>
  )
})

function getSourceCounter(isModeMany: boolean | null) {
  const { modal, modal_all, modal_one } = AP.COUNTER.habit_check.source
  // Has to come before the choice below, where null would pass for false and be counted as a
  // single habit.
  if (isModeMany === null) return modal
  return isModeMany ? modal_all : modal_one
}
