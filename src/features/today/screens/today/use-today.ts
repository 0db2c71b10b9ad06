/*
 * Joins the hooks behind Today and hands their results to its parts. The order of the calls
 * follows the data: the page's scroll function goes into the choice of the current card, that card
 * decides whether a fade-in is pending, and the fade-in keeps the published phase from becoming
 * still. Focus, blur and tab presses meet in one ref, which tells whether Today has been left, and
 * content actions read it together with the current view.
 */
import { useCallback, useEffect, useRef, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getVisibleSmallMessages } from '@/features/coach/state/selectors'
import { sortCarousels } from '@/features/discover/state/feed'
import { getHasMoreThanOneHabit, getIdHabitForChoice, getIsWithAnimation } from '@/features/habits/state/getters'
import { selectUserHabitsToday } from '@/features/habits/state/today-selectors'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { selectFirstSessionFlow } from '@/features/onboarding/state/first-session-selectors'
import { showFeatureNativeRateUsAction } from '@/features/ratings/state/review'
import { getProfileStats } from '@/features/statistics/state/selectors'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useTabPresses } from '@/ui/screens/use-tab-presses'
import { createContentActions } from '../../components/content-actions'
import type { CarouselHandle } from '../../components/discover/CarouselComponent'
import type { CalendarHandle } from './calendar/Calendar'
import { useCourseDone } from './use-course-done'
import { useCurrentHabit } from './use-current-habit'
import { useFadeInHabit } from './use-fade-in-habit'
import { usePageScroll } from './use-page-scroll'
import { useReturnFromViewer } from './use-return-from-viewer'
import { useTodayPhase } from './use-today-phase'

/** The state that the parts of Today share. */
export function useToday() {
  const dispatch = useAppDispatch()
  const userHabits = useAppSelector(selectUserHabitsToday)
  const idHabitForChoice = useAppSelector(getIdHabitForChoice)
  const withAnimation = useAppSelector(getIsWithAnimation)
  const firstSessionFlow = useAppSelector(selectFirstSessionFlow)
  const visibleSmallMessages = useAppSelector(getVisibleSmallMessages)
  // Kept while a single habit forces the big card, so the former mode returns once there is more
  // than one habit again.
  const [wantsMany, setWantsMany] = useState(false)
  // A single habit is always shown big, and there is no button to switch.
  const modeMany = useAppSelector(getHasMoreThanOneHabit) && wantsMany

  const calendar = useRef<CalendarHandle>(null)
  const carousel = useRef<CarouselHandle>(null)
  /** True from leaving Today until it is open again. */
  const isLeft = useRef(false)

  const scroll = usePageScroll()
  const { scrollToTop } = scroll
  const choice = { userHabits, idHabitForChoice, modeMany, scrollToTop }
  const [currentUserHabitId, setCurrentHabit] = useCurrentHabit(choice)
  // Pending only while the new habit's card is the current one in big mode. Choosing another card
  // or switching to many ends the pending state, so the phase isn't held back by a card that is
  // out of sight.
  const fadeIn = useFadeInHabit(!modeMany && withAnimation && currentUserHabitId === idHabitForChoice)
  const courseDone = useCourseDone()

  const getView = useLatestCallback(() => ({ currentUserHabitId, modeMany, userHabits, isLeft: isLeft.current }))
  // Created once, so the actions keep their identity. They get the view and the carousel through
  // functions, because values captured here would stay those of the first render, when the
  // carousel's ref is still null.
  const [content] = useState(() => {
    const scrollCarouselToItem: CarouselHandle['scrollToItem'] = (id, type) => carousel.current?.scrollToItem(id, type)
    return createContentActions({ dispatch, getView, scrollCarouselToItem })
  })

  // People who already track habits need no guide, and only the server knows them.
  const isPastKnown = useAppSelector(
    state => state.habits.areUserHabitsKnown && getProfileStats(state).activeDays !== undefined,
  )
  // Zero active days count as known as well; only `undefined` holds the guide back.
  useEffect(() => {
    if (isPastKnown) firstSessionFlowManager.init(firstSessionFlow)
    // Starts or resumes the first session only once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isPastKnown])
  useTabPresses(
    ROUTES.TODAY,
    () => {
      scrollToTop()
      calendar.current?.scrollToToday()
    },
    () => {
      // Blur sets the same flag. Whichever comes first wins, so further presses don't sort the
      // carousels again until Today has been opened.
      if (isLeft.current) return
      isLeft.current = true
      carousel.current?.clearLastViewable()
      dispatch(sortCarousels())
    },
  )
  const followViewer = useReturnFromViewer(carousel)
  useTodayPhase(
    () => {
      trackEvent(AC.TODAY, AE.TODAY.open)
      // Reset before the calls below, so that whatever asks for the view from here on finds Today
      // open.
      isLeft.current = false
      firstSessionFlowManager.goOn()
      followViewer()
      courseDone.check()
    },
    () => {
      isLeft.current = true
      firstSessionFlowManager.goOn()
    },
    fadeIn.isFading,
  )
  useEffect(() => {
    dispatch(showFeatureNativeRateUsAction())
  }, [dispatch])

  useEffect(() => {
    if (modeMany) scrollToTop()
  }, [modeMany, scrollToTop])
  // Runs after the first render too, and scrolls up whenever the small messages go, but not when
  // they appear.
  useEffect(() => {
    if (!visibleSmallMessages) scrollToTop()
  }, [visibleSmallMessages, scrollToTop])

  return {
    calendar,
    carousel,
    scroll,
    content,
    courseDone,
    fadeIn,
    modeMany,
    currentUserHabitId,
    setCurrentHabit,
    handlePressMode: useCallback(() => setWantsMany(isMany => !isMany), []),
  }
}
