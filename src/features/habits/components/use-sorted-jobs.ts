import { useMemo } from 'react'
import type { RoutineJob } from '../state/records'

/** The back end returns a routine's jobs in any order. */
export const useSortedJobs = (jobs: readonly RoutineJob[]) =>
  useMemo(() => [...jobs].sort((a, b) => a.pos - b.pos), [jobs])
