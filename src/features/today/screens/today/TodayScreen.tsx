import { useCallback, useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { CoachComponent } from '@/features/coach/components/CoachComponent'
import { getVisibleSmallMessages } from '@/features/coach/state/selectors'
import { sortCarousels } from '@/features/discover/state/feed'
import { selectActiveDayIsToday } from '@/features/habits/state/calendar-selectors'
import { getIdHabitForChoice, getIsWithAnimation } from '@/features/habits/state/getters'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import { selectUserHabitsToday } from '@/features/habits/state/today-selectors'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { selectFirstSessionFlow } from '@/features/onboarding/state/first-session-selectors'
import { showFeatureNativeRateUsAction } from '@/features/ratings/state/review'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { dh } from '@/ui/theme/dimensions'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'
import { TAB_BAR_HEIGHT } from '@/ui/theme/tab-bar'
import { HabitsCard } from '../../components/cards/HabitsCard'
import { createContentActions } from '../../components/content-actions'
import { CarouselComponent, type CarouselHandle } from '../../components/discover/CarouselComponent'
import { CourseDoneModal } from '../../components/goal/CourseDoneModal'
import { GoalModalComponent } from '../../components/goal/GoalModalComponent'
import { Calendar, type CalendarHandle } from './calendar/Calendar'
import { Header } from './Header'
import { TodayBackground } from './TodayBackground'
import { useCourseDone } from './use-course-done'
import { useCurrentHabit } from './use-current-habit'
import { useFadeInHabit } from './use-fade-in-habit'
import { usePageScroll } from './use-page-scroll'
import { useReturnFromViewer } from './use-return-from-viewer'
import { useSettledFocus } from './use-settled-focus'
import { useTabPresses } from './use-tab-presses'

/** The day: its habits, the coach, and something to read. */
export function TodayScreen() {
  const dispatch = useAppDispatch()
  const isToday = useAppSelector(selectActiveDayIsToday)
  const userHabits = useAppSelector(selectUserHabitsToday)
  const idHabitForChoice = useAppSelector(getIdHabitForChoice)
  const withAnimation = useAppSelector(getIsWithAnimation)
  const firstSessionFlow = useAppSelector(selectFirstSessionFlow)
  const visibleSmallMessages = useAppSelector(getVisibleSmallMessages)

  const [modeMany, setModeMany] = useState(false)
  const [isHabitsDrag, setIsHabitsDrag] = useState(false)
  const [disabledChangeMode, setDisabledChangeMode] = useState(false)
  const calendar = useRef<CalendarHandle>(null)
  const carousel = useRef<CarouselHandle>(null)
  /** From the moment when the person leaves Today until it is open again. */
  const isLeft = useRef(false)

  const { page, scrollYAnimatedValue, onScroll, scrollTo, scrollToTop } = usePageScroll()
  const choice = { userHabits, idHabitForChoice, modeMany, scrollToTop }
  const [currentUserHabitId, setCurrentHabit] = useCurrentHabit(choice)
  const fadeIn = useFadeInHabit(withAnimation && currentUserHabitId === idHabitForChoice)
  const { isCourseDoneVisible, checkCourses, closeCourseDone } = useCourseDone()

  const getView = useLatestCallback(() => ({ currentUserHabitId, modeMany, userHabits, isLeft: isLeft.current }))
  const [content] = useState(() => {
    const scrollCarouselToItem: CarouselHandle['scrollToItem'] = (id, type) => carousel.current?.scrollToItem(id, type)
    return createContentActions({ dispatch, getView, scrollCarouselToItem })
  })

  useEffect(() => {
    firstSessionFlowManager.init(firstSessionFlow)
    // Only when Today comes into being: the session begins, or goes on where it was.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [])
  useTabPresses(
    () => {
      scrollToTop()
      calendar.current?.scrollToToday()
    },
    () => {
      if (isLeft.current) return
      isLeft.current = true
      carousel.current?.clearLastViewable()
      dispatch(sortCarousels())
    },
  )
  const followViewer = useReturnFromViewer(carousel)
  const focus = useSettledFocus(
    () => {
      trackEvent(AC.TODAY, AE.TODAY.open)
      isLeft.current = false
      followViewer()
      checkCourses()
    },
    () => {
      isLeft.current = true
    },
  )
  useEffect(() => {
    void dispatch(showFeatureNativeRateUsAction())
  }, [dispatch])

  useEffect(() => {
    if (modeMany) scrollToTop()
  }, [modeMany, scrollToTop])
  useEffect(() => {
    if (!visibleSmallMessages) scrollToTop()
  }, [visibleSmallMessages, scrollToTop])

  const { isFocus } = focus
  const isReady = isFocus && focus.isReady && !fadeIn.isFading
  const handlePressMode = useCallback(() => setModeMany(isMany => !isMany), [])

  const renderHabits = useCallback(
    ({ inTutorial, visibleLargeMessage }: { inTutorial: boolean; visibleLargeMessage: boolean }) => (
      <HabitsCard
        currentUserHabitId={currentUserHabitId}
        modeMany={modeMany}
        isFocus={isFocus}
        isReady={isReady}
        inCoachTutorial={inTutorial}
        isVisibleLargeMessage={visibleLargeMessage}
        animValueFadeInHabit={fadeIn.value}
        scrollEnabled={!fadeIn.isFading}
        onChangeCurrentHabit={setCurrentHabit}
        onChangeStatusDrag={setIsHabitsDrag}
        onStartFadeInHabit={fadeIn.start}
        setDisabledChangeMode={setDisabledChangeMode}
      />
    ),
    [currentUserHabitId, modeMany, isFocus, isReady, fadeIn.value, fadeIn.isFading, fadeIn.start, setCurrentHabit],
  )

  return (
    <View style={styles.screen}>
      <TodayBackground />
      <SafeAreaView edges={EDGES_VERTICAL} style={styles.screen}>
        <Header
          isToday={isToday}
          modeMany={modeMany}
          isReady={isReady}
          disabledChangeMode={disabledChangeMode || fadeIn.isFading}
          scrollYAnimatedValue={scrollYAnimatedValue}
          onPressMode={handlePressMode}
        />
        <Animated.ScrollView
          ref={page}
          testID="today"
          bounces={false}
          scrollToOverflowEnabled
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          contentContainerStyle={styles.content}
        >
          <View style={styles.top}>
            <Calendar ref={calendar} />
            <CoachComponent
              userHabitId={currentUserHabitId}
              isReady={isReady}
              show={!modeMany && currentUserHabitId !== ADD_HABIT_ID}
              showLargeMessage={!isHabitsDrag && !fadeIn.isFading}
              showSmallMessage={!fadeIn.isFading}
              scrollTo={scrollTo}
              toSuperstory={content.toStory}
            >
              {renderHabits}
            </CoachComponent>
          </View>
          <CarouselComponent
            ref={carousel}
            userHabitId={currentUserHabitId}
            isModeMany={modeMany}
            isReady={isReady}
            scrollTo={scrollTo}
            toItem={content.toItem}
            onAddToWatched={content.trackPreviewEvent}
          />
        </Animated.ScrollView>
      </SafeAreaView>
      <CourseDoneModal visible={isCourseDoneVisible} onClose={closeCourseDone} />
      <GoalModalComponent />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingTop: dh(40), paddingBottom: TAB_BAR_HEIGHT },
  top: { flexGrow: 1 },
})
