import type { UnknownAction } from '@reduxjs/toolkit'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import { stepDown, stepUp } from './milestone-steps'
import type { HabitMilestones, JourneyStats, ProfileStats } from './records'

export type StatsState = {
  profile: ProfileStats
  /** `date` is the start of the day of loading, as a Unix timestamp in seconds; 0 forces a reload. */
  journey: Record<number, { date: number; stats: JourneyStats } | null>
  milestones: HabitMilestones
  /** The days of all milestones, ascending. */
  milestonesDays: number[]
  countOfOpeningStatsScreen: number
}

const initialStatsState: StatsState = {
  profile: { activeDays: 0, activeHabits: 0, userReflections: 0 },
  journey: {},
  milestones: {},
  milestonesDays: [],
  countOfOpeningStatsScreen: 0,
}

const statsActionTypes = {
  SET_PROFILE_STATS: 'STATS/SET_PROFILE_STATS',
  SET_JOURNEY_STATS: 'STATS/SET_JOURNEY_STATS',
  REMOVE_JOURNEY_STATS: 'STATS/REMOVE_JOURNEY_STATS',
  SET_MILESTONES: 'STATS/SET_MILESTONES',
  SET_MILESTONES_DAYS: 'STATS/SET_MILESTONES_DAYS',
  INCREMENT_HABIT_MILESTONE: 'STATS/INCREMENT_HABIT_MILESTONE',
  DECREMENT_HABIT_MILESTONE: 'STATS/DECREMENT_HABIT_MILESTONE',
  INCREMENT_COUNT_OF_OPENING_STATS_SCREEN: 'STATS/INCREMENT_COUNT_OF_OPENING_STATS_SCREEN',
} as const

const T = statsActionTypes

export const setProfileStats = (activeDays: number, activeHabits: number, userReflections: number) => ({
  type: T.SET_PROFILE_STATS,
  payload: { activeDays, activeHabits, userReflections },
})
export const setJourneyStats = (userHabitId: number, date: number, stats: JourneyStats) => ({
  type: T.SET_JOURNEY_STATS,
  payload: { userHabitId, date, stats },
})
/** Invalidates the numbers. They are still shown until they are reloaded. */
export const removeJourneyStats = (userHabitId: number) => ({ type: T.REMOVE_JOURNEY_STATS, payload: { userHabitId } })
export const setMilestones = (payload: HabitMilestones) => ({ type: T.SET_MILESTONES, payload })
export const setMilestonesDays = (payload: number[]) => ({ type: T.SET_MILESTONES_DAYS, payload })
export const incrementHabitMilestone = (payload: number) => ({ type: T.INCREMENT_HABIT_MILESTONE, payload })
export const decrementHabitMilestone = (payload: number) => ({ type: T.DECREMENT_HABIT_MILESTONE, payload })
export const incrementCountOfOpeningStatsScreenAC = () => ({ type: T.INCREMENT_COUNT_OF_OPENING_STATS_SCREEN })

type StatsAction =
  | ReturnType<
      | typeof setProfileStats
      | typeof setJourneyStats
      | typeof removeJourneyStats
      | typeof setMilestones
      | typeof setMilestonesDays
      | typeof incrementHabitMilestone
      | typeof decrementHabitMilestone
      | typeof incrementCountOfOpeningStatsScreenAC
    >
  | { type: typeof ROOT_ACTIONS_TYPES.MIGRATION }

export function statsReducer(state = initialStatsState, anyAction: UnknownAction): StatsState {
  const action = anyAction as StatsAction
  const { journey, milestones } = state
  switch (action.type) {
    case T.SET_PROFILE_STATS:
      return mergeChanges(state, { profile: action.payload })
    case T.SET_JOURNEY_STATS: {
      const { userHabitId, date, stats } = action.payload
      return { ...state, journey: { ...journey, [userHabitId]: { date, stats } } }
    }
    case T.REMOVE_JOURNEY_STATS: {
      const { userHabitId } = action.payload
      const held = journey[userHabitId]
      return { ...state, journey: { ...journey, [userHabitId]: held ? { ...held, date: 0 } : null } }
    }
    case T.SET_MILESTONES:
      return mergeChanges(state, { milestones: mergeChanges(milestones, action.payload) })
    case T.SET_MILESTONES_DAYS:
      return mergeChanges(state, { milestonesDays: action.payload })
    case T.INCREMENT_HABIT_MILESTONE: {
      const record = stepUp(milestones[action.payload], state.milestonesDays)
      return { ...state, milestones: { ...milestones, [action.payload]: record } }
    }
    case T.DECREMENT_HABIT_MILESTONE:
      return { ...state, milestones: { ...milestones, [action.payload]: stepDown(milestones[action.payload]) } }
    case T.INCREMENT_COUNT_OF_OPENING_STATS_SCREEN:
      return { ...state, countOfOpeningStatsScreen: state.countOfOpeningStatsScreen + 1 }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}
