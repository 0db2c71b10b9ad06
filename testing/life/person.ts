import type { createTestStore } from '../store'
import type { Weekday } from '@/core/dates/constants'
import { addDays, parseDate, today } from '@/core/dates/date'
import { fetchInitDailyHabits } from '@/features/courses/state/loading'
import { fetchCalendarProgress, synchronizeTodayDate } from '@/features/habits/state/calendar-actions'
import { sendSetHabitCompleted, sendSetRoutineCompleted } from '@/features/habits/state/check-off'
import { sendUserHabitAction } from '@/features/habits/state/creation'
import { deleteUserHabit } from '@/features/habits/state/deletion'
import { selectHabitDraftForEdit } from '@/features/habits/state/edit-draft'
import { updateFullUserHabit } from '@/features/habits/state/editing'
import { updateTimes } from '@/features/habits/state/editing-body'
import { fetchUsersHabits } from '@/features/habits/state/loading'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { UserHabitDraft } from '@/features/habits/state/records'
import { selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import { createUserHabitDraftAC, updateUserHabitDraft } from '@/features/habits/state/slice'
import { fetchMilestones, fetchMilestonesDays } from '@/features/statistics/state/loading'

/** The number of past days in Today's calendar strip. */
export const DAYS_SHOWN = 7

/** Random numbers from a seed, so that a failure can be reproduced. */
function createDice(seed: number) {
  const roll = (sides: number) => {
    seed = (seed * 48271) % 2147483647
    return seed % sides
  }
  return { roll, pick: <Item>(items: readonly Item[]) => items[roll(items.length)] }
}

/** A simulated user who taps quickly, edits past days and undoes changes. */
export function createPerson({ dispatch, getState }: ReturnType<typeof createTestStore>, seed: number) {
  const { roll, pick } = createDice(seed)
  const habits = () => selectNotDeletedUserHabits(getState())

  const openApp = () => {
    dispatch(synchronizeTodayDate())
    return Promise.allSettled([
      dispatch(fetchUsersHabits()),
      dispatch(fetchInitDailyHabits()),
      dispatch(fetchMilestones()),
      dispatch(fetchMilestonesDays()),
      dispatch(fetchCalendarProgress(addDays(today(), -DAYS_SHOWN), today())),
    ])
  }

  const add = (draft: UserHabitDraft) => {
    dispatch(createUserHabitDraftAC(draft))
    return dispatch(sendUserHabitAction())
  }

  const check = () => {
    const habit = pick(habits())
    const daysAgo = Math.max(0, roll(8) - 4)
    const day = daysAgo ? parseDate(addDays(today(), -daysAgo)) : new Date()
    const slot = roll(2) ? null : pick(habit.times).id
    const job = roll(2) || !userHabitIsRoutine(habit) ? null : pick(habit.users_jobs!).id
    const isDone = roll(4) > 0
    const taps = [isDone, !isDone, isDone].slice(0, pick([1, 1, 1, 2, 3]))
    return Promise.all(
      taps.map(tap =>
        dispatch(
          userHabitIsRoutine(habit)
            ? sendSetRoutineCompleted(habit.id, slot, job, day, tap)
            : sendSetHabitCompleted(habit.id, slot, day, tap),
        ),
      ),
    )
  }

  const edit = () => {
    const { id, times } = pick(habits())
    const days: Weekday[] = ['monday', 'tuesday', 'thursday', 'saturday']
    const evening = { time: '18:00', reminder: null, has_notify: false }
    const changes: UserHabitDraft[] = [
      { repeat_days: days },
      { repeat_days: null },
      { times: times.length < 3 ? [...times, evening] : times.slice(1) },
      { times: updateTimes(times, { time: '07:30' }) },
    ]
    dispatch(createUserHabitDraftAC(selectHabitDraftForEdit(getState(), { userHabitId: id })))
    dispatch(updateUserHabitDraft(pick(changes)))
    return dispatch(updateFullUserHabit())
  }

  const act = async () => {
    const deed = roll(12)
    if (deed === 0) return edit()
    if (deed === 1 && habits().length > 3) return dispatch(deleteUserHabit(pick(habits()).id)).catch(() => false)
    if (deed === 2 && habits().length < 8) return add({ name: 'Sing', icon_id: getState().habits.customIcons[0].id })
    return check()
  }

  return { habits, openApp, add, act }
}
