/*
 * Deals a routine's jobs out to two columns of equal width, each job with a mark and its title.
 * The columns are separate stacks, so a title that wraps pushes down only the jobs below it in the
 * same column.
 */
import { Image, StyleSheet, View } from 'react-native'
import type { UserHabitJobMerged } from '@/features/habits/state/records'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'

/** The jobs of a routine in two columns, row by row. */
export function ListJobsComponent({ jobs }: { jobs: UserHabitJobMerged[] }) {
  // Even indexes go left and odd ones right: five jobs give 0, 2, 4 and 1, 3. An empty list leaves
  // two empty columns.
  return (
    <View style={styles.columns}>
      {[0, 1].map(column => (
        <View key={column} style={styles.column}>
          {jobs
            .filter((_, index) => index % 2 === column)
            .map(job => (
              <JobItemComponent key={`${job.habit_job_id}/${job.id}`} job={job} />
            ))}
        </View>
      ))}
    </View>
  )
}

function JobItemComponent({ job }: { job: UserHabitJobMerged }) {
  return (
    <View style={styles.job}>
      <Image source={IMAGES.ICON_DONE} style={styles.mark} />
      <TextComponent style={styles.title}>{job.title}</TextComponent>
    </View>
  )
}

/**
 * `flex: 1` on the title makes long text wrap beside the mark.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: dw(12) },
  column: { flex: 1, gap: dw(8) },
  job: { flexDirection: 'row', alignItems: 'flex-start', gap: dw(6) },
  mark: { width: dw(16), height: dw(16), marginTop: dw(1), resizeMode: 'contain' },
  title: { flex: 1, fontSize: dw(13), lineHeight: dw(18) },
})
