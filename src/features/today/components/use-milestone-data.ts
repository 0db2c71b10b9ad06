/*
 * Reads a habit's milestones from the store and can fill in a missing current milestone, which the
 * overloads reflect in the result's type.
 */
import { useMemo } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { selectUserHabitMilestonesData, type MilestonesData } from '@/features/statistics/state/milestones-data'

/** The milestones of a habit. `fallback` is used for `milestone` until one is reached. */
export function useMilestoneData(userHabitId: number): MilestonesData
export function useMilestoneData(userHabitId: number, fallback: number): MilestonesData & { milestone: number }
export function useMilestoneData(userHabitId: number, fallback: number | null = null) {
  const data = useAppSelector(state => selectUserHabitMilestonesData(state, { userHabitId }))
  // A milestone of 0 is kept, since ?? replaces only null and undefined. The memo keeps the merged
  // object the same between renders.
  return useMemo(
    () => (fallback === null ? data : { ...data, milestone: data.milestone ?? fallback }),
    [data, fallback],
  )
}
