import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { prepareReducer } from '@/core/store/prepare-reducer'
import { stepDown, stepUp } from './milestone-steps'
import type { HabitMilestones, JourneyStats, ProfileStats } from './records'

export type StatsState = {
  /** Empty until it is loaded. */
  profile: Partial<ProfileStats>
  /** `date` is the start of the day of loading, as a Unix timestamp in seconds; 0 forces a reload. */
  journey: Record<number, { date: number; stats: JourneyStats } | undefined>
  milestones: HabitMilestones
  /** The days of all milestones, ascending. */
  milestonesDays: number[]
  countOfOpeningStatsScreen: number
}

const initialState: StatsState = {
  profile: {},
  journey: {},
  milestones: {},
  milestonesDays: [],
  countOfOpeningStatsScreen: 0,
}

type LoadedStats = { userHabitId: number; date: number; stats: JourneyStats }

const slice = createSlice({
  name: 'STATS',
  initialState,
  reducers: {
    SET_PROFILE_STATS: (state, { payload }: PayloadAction<ProfileStats>) => mergeChanges(state, { profile: payload }),
    SET_MILESTONES_DAYS: (state, { payload }: PayloadAction<number[]>) =>
      mergeChanges(state, { milestonesDays: payload }),
    SET_MILESTONES: (state, { payload }: PayloadAction<HabitMilestones>) =>
      mergeChanges(state, { milestones: mergeChanges(state.milestones, payload) }),
    INCREMENT_HABIT_MILESTONE({ milestones, milestonesDays }, { payload }: PayloadAction<number>) {
      milestones[payload] = stepUp(milestones[payload], milestonesDays)
    },
    DECREMENT_HABIT_MILESTONE({ milestones }, { payload }: PayloadAction<number>) {
      milestones[payload] = stepDown(milestones[payload])
    },
    SET_JOURNEY_STATS({ journey }, { payload }: PayloadAction<LoadedStats>) {
      const { userHabitId, date, stats } = payload
      journey[userHabitId] = { date, stats }
    },
    /** Invalidates the numbers. They are still shown until they are reloaded. */
    REMOVE_JOURNEY_STATS({ journey }, { payload }: PayloadAction<number>) {
      const held = journey[payload]
      if (held) held.date = 0
    },
    INCREMENT_COUNT_OF_OPENING_STATS_SCREEN(state) {
      state.countOfOpeningStatsScreen++
    },
  },
})
export const statsReducer = prepareReducer(slice.reducer)
export const {
  SET_PROFILE_STATS: setProfileStats,
  SET_JOURNEY_STATS: setJourneyStats,
  REMOVE_JOURNEY_STATS: removeJourneyStats,
  SET_MILESTONES: setMilestones,
  SET_MILESTONES_DAYS: setMilestonesDays,
  INCREMENT_HABIT_MILESTONE: incrementHabitMilestone,
  DECREMENT_HABIT_MILESTONE: decrementHabitMilestone,
  INCREMENT_COUNT_OF_OPENING_STATS_SCREEN: incrementCountOfOpeningStatsScreenAC,
} = slice.actions
