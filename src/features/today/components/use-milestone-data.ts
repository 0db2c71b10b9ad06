import { useMemo } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { selectUserHabitMilestonesData, type MilestonesData } from '@/features/statistics/state/milestones-data'

/** What a habit's stars show. `fallback` stands for the milestone as long as none is reached. */
export function useMilestoneData(userHabitId: number): MilestonesData
export function useMilestoneData(userHabitId: number, fallback: number): MilestonesData & { milestone: number }
export function useMilestoneData(userHabitId: number, fallback: number | null = null) {
  const data = useAppSelector(state => selectUserHabitMilestonesData(state, { userHabitId }))
  return useMemo(
    () => (fallback === null ? data : { ...data, milestone: data.milestone ?? fallback }),
    [data, fallback],
  )
}
