import type { AppDispatch, AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { parseDate } from '@/core/dates/date'
import { watchDay } from '@/core/dates/watch-day'
import { getUserHabit } from '@/features/habits/state/getters'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { MENTAL_COACH_MESSAGE_TYPES, type MentalCoachMessageType } from './constants'
import { finishCoachMessage, setCoachMessage } from './slice'
import { hasBegun, isOver, TIMED_KINDS } from './timed-kinds'

type Store = { dispatch: AppDispatch; subscribe: (listener: () => void) => () => void }

/**
 * Opens the timed messages of a habit when they are due, and ends them when their time has passed. Returns a function
 * that stops this.
 */
export function runTimedMessages({ dispatch, subscribe }: Store, userHabitId: number) {
  let timer: ReturnType<typeof setTimeout>

  function update(isOnTime = false) {
    const next = dispatch(updateTimedMessages(userHabitId, isOnTime))
    clearTimeout(timer)
    if (next) timer = setTimeout(update, parseDate(next).getTime() - Date.now(), true)
  }
  const stops = [subscribe(() => update()), watchDay(() => update()), () => clearTimeout(timer)]
  update()
  return () => stops.forEach(stop => stop())
}

/** Returns the next time at which there is something to do. */
export const updateTimedMessages =
  (userHabitId: number, isOnTime = false): AppThunk<string | undefined> =>
  (dispatch, getState) => {
    const getStored = (type: MentalCoachMessageType) => getState().coach[type][userHabitId]
    const times = Object.values(MENTAL_COACH_MESSAGE_TYPES).map(type => {
      const habit = selectUserHabit(getState(), { userHabitId })
      if (!habit) return
      const { findItem, isSettled } = TIMED_KINDS[type]
      const item = findItem(getState(), habit)
      if (item && !hasBegun(item)) return item.dateStart
      if (item && item !== getStored(type)) {
        // A reminder of the hook is only counted if it came on time.
        if (type !== 'habitHook' || isOnTime) dispatch(track(type, 'show', userHabitId))
        dispatch(setCoachMessage({ type, params: item }))
      }
      const stored = getStored(type)
      if (!stored || stored.isFinish) return
      if (!isOver(stored) && !isSettled?.(getState(), habit)) return stored.dateEnd
      dispatch(endMessage(type, userHabitId, 'timeout'))
    })
    return times.filter(time => time !== undefined).sort()[0]
  }

type Ending = 'close' | 'timeout' | 'start'

/** Ends a message that was closed or answered, or whose time has passed. */
export const endMessage =
  (type: MentalCoachMessageType, userHabitId: number, ending: Ending): AppThunk =>
  (dispatch, getState) => {
    const item = getState().coach[type][userHabitId]
    if (!item || item.isFinish) return
    dispatch(track(type, ending, userHabitId))
    dispatch(finishCoachMessage({ type, userHabitId }))
  }

const track =
  (type: MentalCoachMessageType, event: 'show' | Ending, userHabitId: number): AppThunk =>
  (_, getState) => {
    const names: Partial<Record<typeof event, string>> = AE.COACH[type]
    trackEvent(AC.COACH, names[event]!, { habit_id: getUserHabit(getState(), { userHabitId })?.habit_id ?? null })
  }
