/*
 * Builds the statistics page of one habit from the store and route params, and passes its press
 * handlers down to the parts. One scroll offset is shared by the motivation picture, the floating
 * controls and the collapsing header, so they move with the list without state changes here.
 * Sharing and the other presses receive the same run function, and its isLong flag shows the
 * full-screen loader. Heavier parts mount in steps as hiddenParts rises. A celebration is a piece
 * of state that presses set and the overlay clears when it ends.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Animated, StyleSheet, View, type ScrollView } from 'react-native'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { HabitStatisticsParams, RouteParams } from '@/core/navigation/route-params'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getDailyProgressInActiveDay } from '@/features/courses/state/daily-selectors'
import { HabitMenu } from '@/features/habits/components/HabitMenu'
import { useClosingWithHabit } from '@/features/habits/components/use-closing-with-habit'
import { selectUserHabitEvenDeleted } from '@/features/habits/state/selectors'
import { FullScreenLoaderComponent } from '@/ui/animations/FullScreenLoaderComponent'
import { HeaderFeedLayout } from '@/ui/articles/HeaderFeedLayout'
import { Button } from '@/ui/buttons/Button'
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import type { ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { FailedLoad } from '@/ui/lists/FailedLoad'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dw } from '@/ui/theme/dimensions'
import { MilestonesComponent } from '../../components/milestones/MilestonesComponent'
import { selectVisualizationForHabit } from '../../state/motivation-pictures'
import { CalendarComponent } from './calendar/CalendarComponent'
import { FloatingControls } from './FloatingControls'
import { HabitStatsHeader } from './header/HabitStatsHeader'
import { PICTURE_GONE } from './layout'
import { SharePicture } from './SharePicture'
import { SuccessOverlay } from './SuccessOverlay'
import { StatisticComponent } from './tiles/StatisticComponent'
import { useFirstOpening, useFreshNumbers, useJourneyCoach } from './use-opening'
import { useGradualRendering } from './use-gradual-rendering'
import { usePresses } from './use-presses'
import { useShare } from './use-share'
import { VisualizationPicture } from './VisualizationPicture'

/**
 * One shared object, so that params keeps its identity between renders when the route has none. A
 * literal inside the component would be a new object on each render for the hooks that receive
 * params.
 */
const NO_PARAMS: HabitStatisticsParams = {}

/** The statistics of a habit: motivation picture, numbers, milestones and calendar. */
export function HabitStatisticsScreen() {
  const params = useRoute<RouteProp<RouteParams, 'HABIT_STATISTICS'>>().params ?? NO_PARAMS
  // Stands for "no habit" where a plain number is required: the selectors, the milestones and the
  // calendar. Parts that accept a missing id get params.userHabitId instead, as undefined or null.
  const userHabitId = params.userHabitId ?? -1
  const habit = useAppSelector(state => selectUserHabitEvenDeleted(state, { userHabitId }))
  useClosingWithHabit(habit)
  // A habit without an entry for the active day counts as 0, so the header and the share picture
  // get a number in either case.
  const progress = useAppSelector(state => getDailyProgressInActiveDay(state)[userHabitId]?.progress ?? 0)
  const visualMotivation = useAppSelector(state => selectVisualizationForHabit(state, { userHabitId }))

  /** Changes for each celebration, so that a second one restarts the animation. */
  const [celebration, setCelebration] = useState(0)
  // Stays null while there is no habit, because HabitMenu isn't rendered then. That is why
  // openMenu uses optional chaining.
  const menu = useRef<ActionSheetHandle>(null)
  const { scrollValue, list, onScroll } = useScroll()
  // Has to come before the gradual rendering and the presses, since both take its result. Its
  // isReady also goes to the header.
  const coach = useJourneyCoach(params)
  useFirstOpening(params, habit)
  const numbers = useFreshNumbers(params.userHabitId)

  // What is not visible yet is rendered after the transition.
  const hiddenParts = useGradualRendering(3, coach.isReady)
  const { isLong, run } = useOneAtATime()
  const { picture, sharePicture } = useShare(run)
  // The timestamp is both the flag and the key of SuccessOverlay. Any non-zero value shows it, a
  // new value remounts it with its progress back at 0, and onEnd sets 0 to remove it.
  const celebrate = () => setCelebration(Date.now())
  const presses = usePresses({ params, habit, coach, run, celebrate })
  const share = useLatestCallback(sharePicture)
  const closeCoach = useLatestCallback(coach.close)
  const openJourney = useLatestCallback(presses.openJourney)
  const trackHabit = useLatestCallback(presses.trackHabit)
  const openJournal = useLatestCallback(presses.openJournal)
  const openNextChapter = useLatestCallback(presses.openNextChapter)
  // Scrolls up first, because the picture sits at the very top of the list and may be out of view
  // when the floating control is pressed.
  const openMotivation = useLatestCallback(() => {
    list.current?.scrollTo({ y: 0, animated: true })
    presses.openMotivation()
  })
  // The calendar is near the end of the list, with just the share button below it, so scrolling to
  // the end reveals the days. Refs keep their identity, so this callback does too.
  const showDays = useCallback(() => {
    trackEvent(AC.STATS, AE.STATS.current_streak.tap)
    list.current?.scrollToEnd({ animated: true })
  }, [list])
  const openMenu = useCallback(() => menu.current?.show(), [])
  const deleteHabit = useLatestCallback(presses.deleteHabit)

  // Despite its name, a higher hiddenParts means more is shown: 1 adds the milestones and the
  // title bar, 2 the calendar and the lower share button, 3 the share picture. What follows the
  // scroll view is its sibling, so it doesn't scroll along and is drawn above the list.
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        ref={list}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        onScroll={onScroll}
      >
        <VisualizationPicture
          animValue={scrollValue}
          userHabitId={params.userHabitId}
          visualMotivation={visualMotivation}
          journeyImage={habit?.journey_image}
          text={habit?.motivation_text}
        />
        <HabitStatsHeader
          userHabit={habit}
          progress={progress}
          isReady={coach.isReady}
          showVoyageCoach={coach.isWanted}
          onCloseCoach={closeCoach}
          onOpenJourney={openJourney}
          onEditPress={openMenu}
          onSharePress={share}
        />
        {numbers.areMissing ? <FailedLoad onTryAgain={numbers.load} /> : null}
        <StatisticComponent
          userHabitId={params.userHabitId ?? null}
          onPressStreak={showDays}
          onPressChecks={trackHabit}
          onPressJournals={openJournal}
          onPressChapters={openNextChapter}
        />
        {hiddenParts >= 1 ? <MilestonesComponent userHabitId={userHabitId} /> : null}
        {hiddenParts >= 2 ? (
          <>
            <CalendarComponent userHabitId={userHabitId} />
            <Button
              size={Button.SIZE.LARGE}
              title={t('HABIT_STATS.SHARE')}
              icon={require('./icon-share.png')}
              style={styles.share}
              imageStyle={styles.shareIcon}
              onPress={share}
            />
          </>
        ) : null}
      </Animated.ScrollView>
      <FloatingControls scrollValue={scrollValue} onExpand={visualMotivation ? openMotivation : undefined} />
      <HeaderFeedLayout scrollValue={scrollValue} collapsibleOffset={PICTURE_GONE}>
        {hiddenParts >= 1 ? (
          <HeaderComponent title={habit?.name ?? ''} onBackPress={navigationService.goBack} onSharePress={share} />
        ) : null}
      </HeaderFeedLayout>
      {habit ? (
        <HabitMenu
          ref={menu}
          habit={habit}
          menuSource={AP.HABIT_ROUTINE.menu.open.source.stats}
          deletionSource={AP.COUNTER.habit_delete.source.stats}
          onDelete={deleteHabit}
        />
      ) : null}
      {hiddenParts >= 3 ? (
        <SharePicture ref={picture} userHabit={habit} userHabitId={params.userHabitId ?? null} progress={progress} />
      ) : null}
      <FullScreenLoaderComponent isLoading={isLong} />
      {celebration ? <SuccessOverlay key={celebration} onEnd={() => setCelebration(0)} /> : null}
    </View>
  )
}

/**
 * Ties the list, its offset and the scroll handler together. The offset starts at 0, which matches
 * a list that hasn't been scrolled.
 */
function useScroll() {
  const list = useRef<ScrollView>(null)
  // The initializer function makes one Animated.Value for the life of the screen. Creating it
  // directly in the body would build a new one on each render.
  const [scrollValue] = useState(() => new Animated.Value(0))
  return { list, scrollValue, onScroll: useScrollEvent(scrollValue) }
}

/**
 * Clipping on the screen also cuts off the share picture, which lies one window width to the
 * right.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE, overflow: 'hidden' },
  content: { paddingBottom: dw(30) + BOTTOM_OFFSET },
  share: { flexDirection: 'row-reverse', gap: dw(15), marginTop: dw(30) },
  shareIcon: { width: dw(18), height: dw(22), resizeMode: 'contain' },
})
