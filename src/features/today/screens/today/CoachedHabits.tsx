/*
 * Wraps the habit cards in the coach and decides when the coach may speak. The coach takes
 * renderHabits as its child and calls it with the visibility of its large message, which the cards
 * get as a prop. In the other direction the cards report dragging, and that hides the large
 * message. While a habit fades in, both messages are silenced and the cards can't be scrolled.
 */
import { memo, useCallback, useState, type ComponentProps } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { CoachComponent } from '@/features/coach/components/CoachComponent'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import { getIsSetupFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { HabitsCard, type HabitsCardProps } from '../../components/cards/HabitsCard'
import type { useFadeInHabit } from './use-fade-in-habit'

type Props = Pick<HabitsCardProps, 'currentUserHabitId' | 'modeMany' | 'setDisabledChangeMode'> &
  Pick<ComponentProps<typeof CoachComponent>, 'scrollTo' | 'toSuperstory'> & {
    fadeIn: ReturnType<typeof useFadeInHabit>
    setCurrentHabit: (id: HabitsCardProps['currentUserHabitId']) => void
  }

/** The habits with the coach, whose large message hides during swipes. */
export const CoachedHabits = memo(function CoachedHabits(props: Props) {
  const { currentUserHabitId, modeMany, setDisabledChangeMode, setCurrentHabit, scrollTo, toSuperstory } = props
  const { isFading, value, start } = props.fadeIn
  // Set by the cards through onChangeStatusDrag. It affects the large message; the small one
  // depends on isSilent alone.
  const [isHabitsDrag, setIsHabitsDrag] = useState(false)
  // No messages while a new habit fades in, or while the guided session opens by itself what the coach would offer.
  const isSilent = useAppSelector(getIsSetupFirstSession) || isFading

  // isHabitsDrag isn't used in here, so a drag by itself doesn't create a new function. The cards
  // notice it through visibleLargeMessage. Whatever else the cards need must be in the
  // dependencies, or they would keep an old value.
  const renderHabits = useCallback(
    ({ visibleLargeMessage }: { visibleLargeMessage: boolean }) => (
      <HabitsCard
        currentUserHabitId={currentUserHabitId}
        modeMany={modeMany}
        setDisabledChangeMode={setDisabledChangeMode}
        isVisibleLargeMessage={visibleLargeMessage}
        animValueFadeInHabit={value}
        scrollEnabled={!isFading}
        onChangeCurrentHabit={setCurrentHabit}
        onChangeStatusDrag={setIsHabitsDrag}
        onStartFadeInHabit={start}
      />
    ),
    [currentUserHabitId, modeMany, setDisabledChangeMode, setCurrentHabit, isFading, value, start],
  )

  // With modeMany, or on the entry with ADD_HABIT_ID, show is false whatever the two message flags
  // say.
  return (
    <CoachComponent
      userHabitId={currentUserHabitId}
      show={!modeMany && currentUserHabitId !== ADD_HABIT_ID}
      showLargeMessage={!isHabitsDrag && !isSilent}
      showSmallMessage={!isSilent}
      scrollTo={scrollTo}
      toSuperstory={toSuperstory}
    >
      {renderHabits}
    </CoachComponent>
  )
})
