/*
 * Wraps the back end's habit endpoints, and two under "courses/", in typed functions around
 * `fetchApi`. Reads pass a shape that describes the expected response, built from the small checks
 * at the top or taken from the shared shapes. Nothing is stored or caught here: callers receive
 * the promise and deal with failures themselves. Only the calendar progress needs more than one
 * request, because its range is split and the answers are merged.
 */
import { fetchApi } from '@/core/backend/fetch-api'
import { daysFromTo } from '@/core/dates/date'
import { isNumber, isText, listOf, mapOf, recordOf } from '@/core/store/shapes'
import type { DailyHabits } from '@/features/courses/state/records'
import type {
  CategoryWithHabits,
  CustomIcon,
  UserHabit,
  UserHabitCreateBody,
  UserHabitEditBody,
  VisualMotivationPic,
} from './records'
import type { CalendarProgress } from './calendar-slice'
import { catalogueHabits, dailyHabits, userHabit } from './shapes'

/** All requests under "habits/", including those of Discover and the journal. */

const ids = listOf(isNumber)
const pictures = listOf(recordOf({ id: isNumber }))
const catalogue = listOf(recordOf({ id: isNumber, habits: catalogueHabits }))

/**
 * The list, the added habit and the edited habit share the `userHabit` shape, so a change to it
 * affects all three requests.
 */
export const getUsersHabitsAPI = () => fetchApi<UserHabit[]>('habits/users-habits', { shape: listOf(userHabit) })
export const getAllHabitsAPI = () => fetchApi<CategoryWithHabits[]>('habits/all-habits', { shape: catalogue })
export const getAllRoutinesAPI = () => fetchApi<CategoryWithHabits[]>('habits/all-routines', { shape: catalogue })
export const getHabitsCustomIconsAPI = () => fetchApi<CustomIcon[]>('habits/custom-icons', { shape: pictures })
export const getVisualMotivationAPI = () =>
  fetchApi<VisualMotivationPic[]>('habits/visual-motivations', { shape: pictures })
export const getOnboardingHabitsAPI = () => fetchApi<number[]>('habits/onboarding-habits', { shape: ids })
/**
 * Just ids arrive, and the catalogue may lack some of them, so they have to be looked up before
 * use.
 */
export const getHabitsTopAPI = () => fetchApi<number[]>('habits/top', { query: { type: 'habit' }, shape: ids })
export const getRoutinesTopAPI = () => fetchApi<number[]>('habits/top', { query: { type: 'routine' }, shape: ids })

export const postAddHabitAPI = (data: UserHabitCreateBody) =>
  fetchApi<UserHabit>('habits/users-habits/add', { method: 'POST', data, shape: userHabit })
export const putEditHabitAPI = (data: UserHabitEditBody) =>
  fetchApi<UserHabit>('habits/users-habits/edit', { method: 'PUT', data, shape: userHabit })
export const deleteUserHabitAPI = (id: number) =>
  fetchApi('habits/users-habits/delete', { method: 'DELETE', query: { id } })
export const deleteAllHabitsAndReflectionsAPI = () => fetchApi('habits/users-habits/delete-all', { method: 'DELETE' })

export const getDailyHabitsAPI = (start_date: string, end_date: string) =>
  fetchApi<DailyHabits>('habits/daily-habits', { query: { start_date, end_date }, shape: dailyHabits })

/**
 * The caller chooses `Answer`. The compiler doesn't compare it with the shape, so the two must be
 * kept in step by hand.
 */
export const getHabitsCarouselAPI = <Answer>() =>
  fetchApi<Answer>('habits/carousel', { shape: mapOf(listOf(recordOf({}))) })
export const getHabitsSuperStoriesAPI = <Answer>() =>
  fetchApi<Answer>('habits/super-stories', { shape: mapOf(recordOf({ id: isNumber, files: listOf(isText) })) })
/** By default the questions of all habits. */
export const getHabitReflectionQuestionAPI = <Answer>(habit_id?: number | null) =>
  fetchApi<Answer>('habits/reflection-questions', { query: { habit_id }, shape: mapOf(recordOf({})) })

// Days

/** The back end rejects longer ranges. */
const MAX_DAYS = 400

/** Without a user habit, the progress over all habits. */
export async function getCalendarProgressAPI(start: string, end: string, user_habit_id: number | null) {
  const days = daysFromTo(start, end)
  // Takes the days at index 0, 400, 800 and so on as the starts of the parts.
  const firstDays = days.filter((_, index) => index % MAX_DAYS === 0)
  const parts = firstDays.map((start_date, index) => {
    // Both ends belong to a part, hence the -1: the first runs from index 0 to 399. With 500 days
    // the second would end at index 799, which doesn't exist, so `end` closes it.
    const end_date = days[(index + 1) * MAX_DAYS - 1] ?? end
    return fetchApi<CalendarProgress>('courses/calendar-progress', {
      query: { start_date, end_date, user_habit_id },
      shape: mapOf(recordOf()),
    })
  })
  // One failed part rejects the whole call, so a caller doesn't get a range with a gap. Without
  // any days there is no request and the result is an empty object.
  return Object.assign({}, ...(await Promise.all(parts))) as CalendarProgress
}

type CompletionBody = {
  user_habit_id: number
  user_habit_time_id: number
  time: string | null
  is_completed: boolean
  event_datetime: string
  /** Routines only. */
  user_habit_job_id?: number
}

/** A falsy response means that the completion was rejected. */
export const postHabitCompletedAPI = (data: CompletionBody) =>
  fetchApi('courses/habit-completed', { method: 'POST', data })
