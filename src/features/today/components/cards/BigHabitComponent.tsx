import { memo, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { shallowEqual } from 'react-redux'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppSelector } from '@/core/store/hooks'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { postponeTip } from '@/features/coach/state/tips'
import { useTodayIsStill } from '@/features/coach/state/today-phase'
import { getDailyHabitItemInActiveDay } from '@/features/courses/state/daily-selectors'
import { getActiveDay, selectActiveDayIsFuture } from '@/features/habits/state/calendar-selectors'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import { getVisibleOpenModalTrackHabitTutorial } from '@/features/onboarding/state/first-session-selectors'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { BIG_HABIT_SIZE_ITEM } from '../card-sizes'
import { BigHabitFace } from './BigHabitFace'
import type { AnimatedStyle } from './BigHabitWrapperComponent'
import { LongTapComponent } from './LongTapComponent'
import { useMilestone } from './use-milestone'
import { useTutorial } from './use-tutorial'
import { WrapperHabitComponent } from './WrapperHabitComponent'

type Props = {
  item: TodayHabit
  /** The card is the current one, centred. */
  active?: boolean
  /** Fades the ring in as the card moves to the centre. */
  styleRing?: AnimatedStyle
  /** Opacity of the content while a new habit's card fades in. */
  animValueFadeIn?: AnimatedNodeInput
  /** The coach's large message covers the card. */
  isVisibleLargeMessage?: boolean
  snapToItem?: (id: number) => void
}

const trackTutorial = () => trackEvent(AC.TUTORIAL, AE.TUTORIAL.habit_ready_long_tap.show)

/** The big round card of one habit or routine. */
export const BigHabitComponent = memo(function BigHabitComponent(props: Props) {
  const { item, active = false, isVisibleLargeMessage = false } = props
  const day = useAppSelector(
    state => ({
      activeDay: getActiveDay(state),
      isFuture: selectActiveDayIsFuture(state),
      isCompleted: getDailyHabitItemInActiveDay(state, { userHabitId: item.id })?.is_completed === true,
      isGuided: getVisibleOpenModalTrackHabitTutorial(state),
    }),
    shallowEqual,
  )
  const isTrackTutorial = useTodayIsStill(day.isGuided && item.isActiveDay && !day.isFuture)
  const centerCard = useLatestCallback(() => isTrackTutorial || props.snapToItem?.(item.id))

  const tutorial = useTutorial(active, isVisibleLargeMessage, item)
  const milestone = useMilestone(item.id, userHabitIsRoutine(item) ? 0.5 : 0)
  const [pulse] = useState(() => new Animated.Value(0))
  const [isHeld, setIsHeld] = useState(false)

  return (
    <CoachTutorialWithSmallMessageComponent
      visible={tutorial.isVisibleCoach}
      title={tutorial.title}
      message={tutorial.message}
      wrapperBorderRadius={9999}
      wrapperPadding={0}
      onModalWillShow={trackTutorial}
      onPressReject={postponeTip}
    >
      {({ inTutorial }) => (
        <View style={styles.card}>
          <WrapperHabitComponent
            userHabit={item}
            active={active && !isVisibleLargeMessage}
            isLongTapTutor={inTutorial}
            progress={isTrackTutorial ? 0 : null}
            longPressFinishAnimValue={pulse}
            // The tutorial's copy is outside the list, so there is no scroll position to follow.
            styleProgressWrapper={inTutorial ? undefined : props.styleRing}
            onPressAside={active || inTutorial ? undefined : centerCard}
            onPressLong={() => {
              setIsHeld(true)
              tutorial.handlePressLong()
            }}
            onEndLong={tutorial.handleLongEnd}
            onTutorPressed={tutorial.finish}
          >
            <BigHabitFace
              {...day}
              item={item}
              isActive={active}
              isVisibleCoach={tutorial.isVisibleCoach}
              milestone={milestone}
              isCopy={inTutorial}
              pulse={isHeld ? pulse : null}
              opacity={props.animValueFadeIn}
            />
          </WrapperHabitComponent>
          {inTutorial && tutorial.isVisibleCoach ? <LongTapComponent isVisible={tutorial.isVisibleLongTap} /> : null}
        </View>
      )}
    </CoachTutorialWithSmallMessageComponent>
  )
})

const styles = StyleSheet.create({ card: { width: BIG_HABIT_SIZE_ITEM, height: BIG_HABIT_SIZE_ITEM } })
