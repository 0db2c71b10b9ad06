import type { AppThunk } from '@/app/store/state'
import { shareRequests } from '@/core/backend/share-requests'
import { untilLoaded } from '@/core/backend/until-loaded'
import { addDays, today } from '@/core/dates/date'
import { createAnswerOrder } from '@/core/store/answer-order'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { dailyHabitsOrder, isChanging, whenSettled } from '@/features/habits/state/changed-days'
import { getDailyHabitsAPI } from '@/features/habits/state/requests'
import type { DailyHabits } from './records'
import { getDailyProgressAPI, getJourneyForHabitAPI, getModuleAPI, getModulesAPI } from './requests'
import {
  getCoursesModules,
  getJourneyData,
  setDailyHabits,
  setDailyProgress,
  setJourneyData,
  setModuleData,
  setModules,
} from './slice'

/** Resolves to the loaded days. Days with checks during the request keep them and are reloaded. */
const loadDays =
  (from: string, to: string): AppThunk<Promise<DailyHabits>> =>
  async dispatch => {
    const isNewest = dailyHabitsOrder.ask()
    const answer = await getDailyHabitsAPI(from, to)
    const days = Object.keys(answer)
    const fresh: DailyHabits = Object.fromEntries(
      days.filter(day => !isChanging(day) && isNewest(day)).map(day => [day, answer[day]]),
    )
    dispatch(setDailyHabits(fresh))

    const outdated = days.filter(day => !(day in fresh))
    const again = await Promise.all(outdated.map(day => whenSettled(day).then(() => dispatch(loadDays(day, day)))))
    return Object.assign({}, fresh, ...again)
  }

const loadDay = shareRequests((date: string) => loadDays(date, date))
export const fetchDailyHabits = (date = today()) => loadDay(date)

/** After a change of the habits, which a running request may have missed. Without its entry none can be checked off. */
export const renewDailyHabits = untilLoaded(() => loadDays(today(), today()))

const DAYS_BACK = 7
export const fetchInitDailyHabits = () => loadDays(addDays(today(), -DAYS_BACK), today())

const progressOrder = createAnswerOrder<string>()

export const fetchDailyProgress =
  (date = today()): AppThunk<Promise<void>> =>
  async dispatch => {
    const isNewest = progressOrder.ask()
    const dailyProgress = await getDailyProgressAPI(date)
    if (isNewest(date)) dispatch(setDailyProgress({ date, dailyProgress, withUpdatePosition: true }))
  }

/** Never rejects. Habits and progress are stored independently. */
export const fetchDailyHabitsAndProgress =
  (date = today()): AppThunk<Promise<PromiseSettledResult<unknown>[]>> =>
  dispatch =>
    Promise.allSettled([dispatch(fetchDailyHabits(date)), dispatch(fetchDailyProgress(date))])

/** Loads the module lists of a course, by default of all. Reloads them if something was completed meanwhile. */
export const fetchModules =
  (courseId: number | null = null, version: number | null = null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getCoursesModules(getState())
    const modules = await getModulesAPI(courseId, version)
    if (getCoursesModules(getState()) !== before) return dispatch(fetchModules(courseId, version))
    dispatch(setModules(modules))
  }

export const fetchModule = shareRequests(id => async dispatch => {
  const module = await getModuleAPI(id)
  dispatch(setModuleData(module))
  return module
})

/** Reloads the map if a chapter was completed meanwhile. */
const loadJourney =
  (userHabitId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getJourneyData(getState())[userHabitId]
    const answer = await getJourneyForHabitAPI(userHabitId)
    if (getJourneyData(getState())[userHabitId] !== before) return dispatch(loadJourney(userHabitId))
    const journey = keepUnchanged(before, answer)
    if (journey !== before) dispatch(setJourneyData({ userHabitId, journeyHabitData: journey }))
  }
export const getJourneyForHabit = shareRequests(loadJourney)
