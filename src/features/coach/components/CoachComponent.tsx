import { memo, type ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import type { SuperStoryItem } from '@/features/discover/state/records'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { getIsFirstSessionFirstCoach } from '@/features/onboarding/state/first-session-slice'
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import { dw } from '@/ui/theme/dimensions'
import { setVisibleLargeMessage } from '../state/slice'
import { useTodayIsStill } from '../state/today-phase'
import { TutorialFirstComponent } from './first-session/TutorialFirstComponent'
import { TutorialSecondComponent } from './first-session/TutorialSecondComponent'
import { useCoachTips } from './first-session/use-coach-tips'
import { IconCoach } from './IconCoach'
import { LargeBubble } from './today-area/LargeBubble'
import { SlidingRoom } from './today-area/SlidingRoom'
import { SmallBubble } from './today-area/SmallBubble'
import { SuperstoryBannerComponent } from './today-area/SuperstoryBannerComponent'
import { useAnalytics } from './today-area/use-analytics'
import { useGetAnimation } from './today-area/use-get-animation'
import { useVisibility } from './today-area/use-visibility'
import { useGetCoachMessage } from './use-get-coach-message'

type Props = {
  userHabitId: TodayItem['id']
  /** The habits card, over which the coach's large bubble lies. */
  children: (covered: { visibleLargeMessage: boolean }) => ReactNode
  show: boolean
  showLargeMessage?: boolean
  showSmallMessage?: boolean
  scrollTo: (place: { x?: number; y?: number; animated?: boolean }) => void
  toSuperstory: (story: SuperStoryItem, disableShared?: boolean) => void
}

/** The coach's place on Today: her large bubble over the habits, below them her face with a small one, and a banner. */
export const CoachComponent = memo(function CoachComponent(props: Props) {
  const { userHabitId, children, show, showLargeMessage, showSmallMessage, scrollTo, toSuperstory } = props
  const dispatch = useAppDispatch()
  const isCoachTutorial = useTodayIsStill(useAppSelector(getIsFirstSessionFirstCoach))
  const options = { isCoachTutorial, show, showLargeMessage, showSmallMessage }
  const { message, banner, hasMessage } = useGetCoachMessage(userHabitId, options)
  const area = useGetAnimation(message, banner, userHabitId)
  const tips = useCoachTips(isCoachTutorial, area)
  const visibility = useVisibility(userHabitId, show)
  useAnalytics(message, userHabitId)

  /** A chapter opens once its pages are there. */
  const press = useOneAtATime()

  const hasSmall = show && !banner && message !== null && !message.isLarge && !message.isHidden
  const isWithheld = banner !== null && hasMessage && !message
  const askForMessage = () =>
    dispatch(
      setVisibleLargeMessage({ superstoryId: banner!.story.id, userHabitId: userHabitId as number, visible: true }),
    )
  const hasBanner = area.banner !== null
  const upTo = (length: number) => visibility.room.interpolate({ inputRange: [0, 1], outputRange: [0, length] })

  return (
    <>
      <TutorialFirstComponent isBigMessage isVisible={tips.isOnLarge} {...{ hasBanner, scrollTo }} style={styles.place}>
        {children({ visibleLargeMessage: area.isLargeShown })}
        <LargeBubble message={area.largeMessage} press={press} value={area.largeValue} opacity={visibility.words} />
      </TutorialFirstComponent>
      <TutorialFirstComponent isVisible={tips.isOnSmall} {...{ hasBanner, scrollTo }} style={styles.above}>
        {/* Phones change opacity by themselves and heights by script, and refuse both on one view. */}
        <Animated.View style={{ paddingTop: upTo(dw(15)), paddingBottom: upTo(dw(10)) }}>
          <Animated.View style={[styles.row, { opacity: visibility.row }, !show && styles.untouchable]}>
            <SlidingRoom isOpen={hasSmall} edge="bottom" style={styles.bubble}>
              <SmallBubble message={area.smallMessage} press={press} value={area.smallValue} />
            </SlidingRoom>
            <IconCoach
              animValue={visibility.room}
              visibleBadge={isWithheld}
              onPress={
                isWithheld
                  ? askForMessage
                  : message && !message.isHidden
                    ? () => press.run(message.onPressResolve)
                    : undefined
              }
            />
          </Animated.View>
        </Animated.View>
      </TutorialFirstComponent>
      <TutorialSecondComponent isVisible={tips.isOnBanner} scrollTo={scrollTo}>
        <SlidingRoom isOpen={banner !== null} edge="top">
          {area.banner ? (
            <Animated.View style={{ opacity: area.smallValue, transform: [{ scale: area.smallValue }] }}>
              <SuperstoryBannerComponent
                banner={area.banner}
                userHabitId={area.bottomUserHabitId as number}
                toSuperstory={toSuperstory}
              />
            </Animated.View>
          ) : null}
        </SlidingRoom>
      </TutorialSecondComponent>
    </>
  )
})

const styles = StyleSheet.create({
  place: { flexGrow: 1, width: '100%', justifyContent: 'center' },
  above: { zIndex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingLeft: dw(15),
    paddingRight: dw(10),
    pointerEvents: 'box-none',
  },
  untouchable: { pointerEvents: 'none' },
  bubble: { flex: 1 },
})
