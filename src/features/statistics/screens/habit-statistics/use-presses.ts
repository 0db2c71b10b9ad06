/*
 * Supplies the handlers for the presses on the statistics screen, built from the route's
 * parameters, the habit, the coach and values read from the store. Most of them report the press
 * first and then navigate, and they return early if there is no habit to act on. Opening a chapter
 * and deleting go through `run`, which the parent supplies. Opening the map or the motivation goes
 * through one shared timer, so a newer press replaces one that is still waiting.
 */
import { transformReflectionForCreate } from '@/features/journal/state/drafts'
import { useEffect, useRef } from 'react'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { HabitStatisticsParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getDailyHabitItemInToday } from '@/features/courses/state/daily-selectors'
import { selectCourseForJourney } from '@/features/courses/state/journey-selectors'
import { findNextChapter } from '@/features/courses/state/next-chapter'
import { toCourse } from '@/features/courses/state/open-chapter'
import { synchronizeTodayDate } from '@/features/habits/state/calendar-actions'
import { deleteUserHabit } from '@/features/habits/state/deletion'
import { canBeDeleted } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import type { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import { showNotificationError } from '@/ui/dialogs/banner'
import { useIsHere } from '@/ui/screens/use-is-here'
import { selectVisualizationForHabit } from '../../state/motivation-pictures'
import { getStatsForHabit } from '../../state/selectors'
import type { useJourneyCoach } from './use-opening'

const { HABIT_STATISTICS, JOURNEY, TODAY, TRACK_HABIT_MODAL } = ROUTES
/**
 * Sources that `openJourney` reports as coming from Today.
 */
const { view_progress, tracking_popup } = AP.STATS.open.source
const events = AE.STATS

type Options = {
  params: HabitStatisticsParams
  habit: UserHabitMerged | null
  coach: ReturnType<typeof useJourneyCoach>
  run: ReturnType<typeof useOneAtATime>['run']
  celebrate: () => void
}

/** The actions of the tiles and buttons of the statistics. */
export function usePresses({ params, habit, coach, run, celebrate }: Options) {
  const dispatch = useAppDispatch()
  const isHere = useIsHere()
  const { from, courseNumberModule } = params
  // Only a key for the selectors. Handlers that need a real habit check `habit` or
  // `params.userHabitId` instead.
  const userHabitId = params.userHabitId ?? -1
  const visualMotivation = useAppSelector(state => selectVisualizationForHabit(state, { userHabitId }))
  const course = useAppSelector(state => selectCourseForJourney(state, { userHabitId }))
  // A habit without an item for today counts as done, so pressing its checks celebrates instead of
  // opening the sheet.
  const isDoneToday = useAppSelector(state => getDailyHabitItemInToday(state, { userHabitId })?.is_completed ?? true)
  // Statistics that are missing count as no journals.
  const hasJournals = useAppSelector(state => Boolean(getStatsForHabit(state, { userHabitId })?.journals))
  const navigateLater = useDelayedCall()

  return {
    openMotivation() {
      if (!habit) return
      const { habit_id, is_custom, base_course_version } = habit
      trackEvent(AC.STATS, events.motivation.open, { habit_id, custom: is_custom, course_version: base_course_version })
      const motivation = {
        selectedPicId: visualMotivation?.id ?? null,
        defaultText: habit.motivation_text,
        userHabitId: habit.id,
        finishRoute: HABIT_STATISTICS,
        startStep: 'PREVIEW',
        courseVersion: base_course_version,
        isEdit: true,
        sharingAnimation: true,
      } as const
      // The delay goes through the timer, so nothing opens if the screen unmounts first.
      navigateLater(() => navigationService.navigate(ROUTES.VISUAL_MOTIVATION, motivation), 16)
    },

    openJourney() {
      trackEvent(AC.STATS, events.journey.click)
      // Checks the parameter itself, because `userHabitId` has already been replaced by -1 here.
      if (params.userHabitId === undefined) return
      const isFromToday = [tracking_popup, view_progress].some(source => source === params.sourceAnalytics)
      const { today, course_module_n } = AP.JOURNEY.open.source
      // Building this object has a side effect: `finish` marks the map's tutorial as explained and
      // returns whether the map should show it.
      const journey = {
        userHabitId,
        from: HABIT_STATISTICS,
        showTutorial: coach.finish(),
        courseNumberModule,
        sourceAnalytics: isFromToday ? today : course_module_n(courseNumberModule ?? 0),
      }
      // Closing only sets state for the next render, so `coach.isWanted` still has its old value
      // in the line below. With an open tip the map follows 300 ms later, otherwise at once.
      if (coach.isWanted) coach.close()
      navigateLater(() => navigationService.navigate(JOURNEY, journey), coach.isWanted ? 300 : 0)
    },

    trackHabit() {
      trackEvent(AC.STATS, events.habit_checks.tap)
      if (isDoneToday) return celebrate()
      // The sheet opens on the day that Today shows.
      dispatch(synchronizeTodayDate())
      const open = () =>
        habit && navigationService.navigate(TRACK_HABIT_MODAL, { userHabitId: habit.id, isModeMany: null })
      // Someone who came from the sheet returns to it directly. Otherwise Today is opened first
      // and the sheet one frame later, so that it lies above Today.
      if (from === TRACK_HABIT_MODAL) return open()
      navigationService.navigate(TODAY)
      requestAnimationFrame(open)
    },

    openJournal() {
      trackEvent(AC.STATS, events.habit_journals.tap)
      if (!habit) return
      // With journals the list opens; without any, the settings for a new one, filled in from the
      // habit.
      if (hasJournals)
        return navigationService.navigate(ROUTES.REFLECTION_LIST, {
          userHabitId: habit.id,
          fromRoute: HABIT_STATISTICS,
        })
      navigationService.navigate(ROUTES.REFLECTION_SETTINGS_HABIT, {
        data: transformReflectionForCreate(habit),
        from: HABIT_STATISTICS,
        finishedRoutes: [HABIT_STATISTICS],
      })
    },

    openNextChapter() {
      trackEvent(AC.STATS, events.course_chapters.tap)
      const next = findNextChapter(course)
      // There is nothing to open once the course is finished or while it is empty.
      if (!next || !habit) return
      const { chapter, module } = next
      // `isHere` lets the thunk ask whether the screen is still wanted. The failure is caught
      // inside, so `run` gets a promise that doesn't reject because of it.
      void run(() =>
        dispatch(toCourse(habit.id, chapter.chapter_number, module.id, { isWanted: isHere })).catch(() =>
          showNotificationError({ text: t('JOURNEY.NOT_OPENED') }),
        ),
      )
    },

    deleteHabit() {
      if (!habit || !canBeDeleted(habit)) return
      // Compares the habit's id and not the route's name, so another page of the same habit is
      // left as well.
      const closePages = () => {
        // The person may have gone elsewhere meanwhile.
        if (navigationService.getCurrentRoute()?.params?.userHabitId === habit.id)
          navigationService.navigate(ROUTES.TODAY)
      }
      // The error handler is the second argument of `then`, so an error thrown by `closePages`
      // isn't reported as a failed deletion.
      void run(() =>
        dispatch(deleteUserHabit(habit.id)).then(closePages, () =>
          showNotificationError({ text: t('HABIT_ERRORS.NOT_DELETED') }),
        ),
      )
    },
  }
}

/** Calls back after a delay, unless the screen has unmounted. */
function useDelayedCall() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Reads the ref when the screen unmounts, so it clears the latest timer and not the one from the
  // first render.
  useEffect(() => () => clearTimeout(timer.current), [])
  return (call: () => void, delay: number) => {
    // Drops a call that is still waiting, even if the new one runs at once.
    clearTimeout(timer.current)
    // A delay of 0 calls directly within the press, without a timer.
    if (delay) timer.current = setTimeout(call, delay)
    else call()
  }
}
