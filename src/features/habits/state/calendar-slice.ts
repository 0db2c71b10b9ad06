import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { today } from '@/core/dates/date'
import { archiveRecentDays } from '@/core/store/days'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { prepareReducer } from '@/core/store/prepare-reducer'

export type CalendarProgressEntry = {
  date: string
  /** From 0 (nothing done) to 1 (all done); null if the back end returned nothing for the date. */
  progress: number | null
}

export type CalendarProgress = Record<string, CalendarProgressEntry>

type CalendarState = {
  /** The day shown on Today. */
  activeDay: string
  /** Whether it was in the future when it was chosen. So `synchronizeTodayDate` notices that it has begun since. */
  isFuture: boolean
  /** The progress over all habits. Missing dates aren't loaded or are in `earlierProgress`. */
  progress: CalendarProgress
  earlierProgress: CalendarProgress
  habitProgress: Record<number, CalendarProgress>
}

/** A function, because the state begins anew whenever somebody signs in or out, maybe days after the start. */
const initialState = (): CalendarState => ({
  activeDay: today(),
  isFuture: false,
  progress: {},
  earlierProgress: {},
  habitProgress: {},
})

const slice = createSlice({
  name: 'CALENDAR',
  initialState,
  reducers: {
    SET_ACTIVE_DAY(state, { payload }: PayloadAction<string>) {
      state.activeDay = payload
      state.isFuture = payload > today()
    },
    SET_PROGRESS(state, { payload }: PayloadAction<CalendarProgress>) {
      ;[state.progress, state.earlierProgress] = archiveRecentDays(state.progress, state.earlierProgress)
      state.progress = mergeChanges(state.progress, payload)
    },
    SET_HABIT_PROGRESS(
      { habitProgress },
      { payload: { userHabitId, progress } }: PayloadAction<{ userHabitId: number; progress: CalendarProgress }>,
    ) {
      habitProgress[userHabitId] = mergeChanges(habitProgress[userHabitId] ?? {}, progress)
    },
  },
})
export const calendarReducer = prepareReducer(slice.reducer)
export const {
  SET_ACTIVE_DAY: setActiveDay,
  SET_PROGRESS: setProgress,
  SET_HABIT_PROGRESS: setHabitProgress,
} = slice.actions
