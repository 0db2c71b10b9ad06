import { memo } from 'react'
import { useSortedJobs } from '../../components/use-sorted-jobs'
import type { RoutineJob } from '../../state/records'
import { JobItemComponent } from './JobItemComponent'

/** All jobs of a routine in their order. */
export const JobsListLargeComponent = memo(function JobsListLargeComponent({ jobs }: { jobs: readonly RoutineJob[] }) {
  return useSortedJobs(jobs).map(job => <JobItemComponent key={job.id} job={job} />)
})
