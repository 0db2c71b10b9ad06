import { memo, type ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import type { SuperStoryItem } from '@/features/discover/state/records'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import {
  getIsFirstSessionFirstCoach,
  getVisibleOpenModalTrackHabitTutorial,
} from '@/features/onboarding/state/first-session-selectors'
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import type { CoachMessage } from '../state/records'
import { useTodayIsStill } from '../state/today-phase'
import { answerMessage, closeMessage } from './answer-message'
import { TutorialFirstComponent } from './first-session/TutorialFirstComponent'
import { TutorialSecondComponent } from './first-session/TutorialSecondComponent'
import { useCoachTips } from './first-session/use-coach-tips'
import { CoachRow } from './today-area/CoachRow'
import { LargeBubble } from './today-area/LargeBubble'
import { Collapsible } from './today-area/Collapsible'
import { SmallBubble } from './today-area/SmallBubble'
import { SuperstoryBannerComponent } from './today-area/SuperstoryBannerComponent'
import { useAnalytics } from './today-area/use-analytics'
import { useGetAnimation } from './today-area/use-get-animation'
import { useVisibility } from './today-area/use-visibility'
import { useGetBanner } from './use-get-banner'
import { useSpokenMessage, useTimedMessages } from './use-get-coach-message'

type Props = {
  userHabitId: TodayItem['id']
  /** The habits card, which the coach's large message covers. */
  children: (covered: { visibleLargeMessage: boolean }) => ReactNode
  show: boolean
  showLargeMessage?: boolean
  showSmallMessage?: boolean
  scrollTo: (place: { x?: number; y?: number; animated?: boolean }) => void
  toSuperstory: (story: SuperStoryItem, disableShared?: boolean) => void
}

/**
 * The coach on Today: a large message over the habits; below them the avatar with a small message, or a banner. How a
 * message gets there:
 *
 * 1. `useTimedMessages` stores what the coach says at certain times, such as after a check, and ends it again.
 * 2. `chooseMessage` picks one of these or the next chapter, and decides whether it is large.
 * 3. `useSpokenMessage` keeps it back beside a banner until the coach is pressed.
 * 4. `useGetAnimation` fades it in once the last one has gone.
 */
export const CoachComponent = memo(function CoachComponent(props: Props) {
  const { userHabitId, children, show, showLargeMessage = true, showSmallMessage = true } = props
  const { scrollTo, toSuperstory } = props
  const dispatch = useAppDispatch()
  const isCoachTutorial = useTodayIsStill(useAppSelector(getIsFirstSessionFirstCoach))
  const isTrackTutorial = useAppSelector(getVisibleOpenModalTrackHabitTutorial)
  useTimedMessages(userHabitId, show && showSmallMessage)
  const { message, isWaiting, ask, stopAsking } = useSpokenMessage(userHabitId, show)
  const isHidden = message?.isLarge ? !showLargeMessage || isTrackTutorial : !showSmallMessage
  const banner = useGetBanner(userHabitId, show)
  const area = useGetAnimation(message, banner, isHidden)
  const tips = useCoachTips(isCoachTutorial, area)
  const visibility = useVisibility(userHabitId, show, tips.isCoachAway)
  /** Opening a chapter takes a while, because its pages are loaded first. */
  const press = useOneAtATime()
  useAnalytics(message, userHabitId)

  const shownMessage = isHidden ? null : message
  const answer = (answered: CoachMessage) => press.run(() => dispatch(answerMessage(answered)))
  const close = (closed: CoachMessage) => {
    stopAsking()
    dispatch(closeMessage(closed))
  }
  const pressCoach = () => {
    if (isWaiting) ask()
    // A quick second press would answer what nobody has read yet.
    else if (shownMessage && !area.inProgress) void answer(shownMessage)
  }
  const tour = { hasBanner: area.banner !== null, scrollTo }

  return (
    <>
      <TutorialFirstComponent isBigMessage isVisible={tips.isOnLarge} {...tour} style={styles.habits}>
        {children({ visibleLargeMessage: area.isLargeShown })}
        <LargeBubble
          message={area.largeMessage}
          isBusy={press.isLong}
          value={area.largeValue}
          opacity={visibility.words}
          onAnswer={answer}
          onClose={close}
        />
      </TutorialFirstComponent>
      <TutorialFirstComponent isVisible={tips.isOnSmall} {...tour} style={styles.above}>
        <CoachRow
          visibility={visibility}
          canPress={show}
          hasBubble={show && !banner && shownMessage?.isLarge === false}
          isWaiting={isWaiting}
          onPressCoach={isWaiting || shownMessage ? pressCoach : undefined}
        >
          <SmallBubble
            message={area.smallMessage}
            isBusy={press.isLong}
            value={area.smallValue}
            onAnswer={answer}
            onClose={close}
          />
        </CoachRow>
      </TutorialFirstComponent>
      <TutorialSecondComponent isVisible={tips.isOnBanner} scrollTo={scrollTo}>
        <Collapsible isOpen={banner !== null} edge="top">
          {area.banner ? (
            <Animated.View style={{ opacity: area.smallValue, transform: [{ scale: area.smallValue }] }}>
              <SuperstoryBannerComponent banner={area.banner} toSuperstory={toSuperstory} />
            </Animated.View>
          ) : null}
        </Collapsible>
      </TutorialSecondComponent>
    </>
  )
})

const styles = StyleSheet.create({
  habits: { width: '100%' },
  above: { zIndex: 1 },
})
