/*
 * Shows one slot of a routine as a block with a progress ring and a checkable row for each job.
 * The slot's daily records are paired with the routine's jobs, and the ring, the count and the
 * rows are all built from these pairs. A tap reaches handleTap at once, but send dispatches it
 * only after the row's debounce. The ring therefore follows the records in the props, not the
 * boxes, and can lag behind them for a moment.
 */
import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getVisibleTrackHabitTutorial } from '@/features/coach/state/selectors'
import { setVisibleTrackHabitTutorialAC } from '@/features/coach/state/slice'
import type { DailyHabitTime } from '@/features/courses/state/records'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { CircularProgress } from '@/ui/pictures/CircularProgress'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { useMilestoneData } from '../../components/use-milestone-data'
import { checkOffAndTrack } from '../../components/check-off'
import { CheckItemComponent } from './CheckItemComponent'
import { keyOfJob, pairJobs } from './routine-jobs'

type Props = {
  routine: UserHabitMerged
  item: DailyHabitTime
  /** "YYYY-MM-DD": checks count for this day. */
  day: string
  canTrack?: boolean
  /**
   * Asks for the tutorial in this slot; it is passed on to the first open job only.
   */
  showTutorial?: boolean
  /** Whether the job was the last one tapped in the list. The key is created by `keyOfJob`. */
  isLastTapped: (key: string) => boolean
  /**
   * Sent along as `source` with each check.
   */
  sourceCounter: string
  /**
   * Called on every tap, before the change has been sent.
   */
  onCheck?: (slotId: number, jobId: number, isCompleted: boolean) => void
}

/** A slot of a routine, with its jobs to be checked off. */
export const CheckRoutineItemComponent = memo(function CheckRoutineItemComponent(props: Props) {
  const { routine, item, day, canTrack = true, sourceCounter } = props
  const dispatch = useAppDispatch()
  const isTutorialShown = useAppSelector(getVisibleTrackHabitTutorial)
  // One milestone serves the whole routine, so all rows get the same number, and isLastTapped
  // settles which of them celebrates it.
  const { milestone } = useMilestoneData(routine.id, 0)
  // Recomputed when one of the two arrays is replaced. A change made inside an array would go
  // unnoticed.
  const pairs = useMemo(() => pairJobs(item.jobs, routine.jobs), [item.jobs, routine.jobs])
  // With 2 of 3 records completed the text is 2/3 and the ring is filled to about 66.7. Without
  // pairs the fill is set to 0, which avoids a division by zero.
  const done = pairs.filter(({ daily }) => daily.is_completed).length
  // For done, open, open this is 1, so the second row gets the tutorial. Once all are done it is
  // -1, which matches no row.
  const firstOpen = pairs.findIndex(({ daily }) => !daily.is_completed)
  // A hook text becomes the title and gets a label above it. Without one the label is left out and
  // a general title stands in.
  const hook = routine.habit_hook_text

  // Each slot draws on the same routine.jobs, so a job id alone could mean a row in two slots. The
  // slot's id in the key tells them apart.
  const isLastTapped = useLatestCallback((jobId: number) => props.isLastTapped(keyOfJob(item.id, jobId)))
  const handleTap = useLatestCallback((jobId: number, isCompleted: boolean) => {
    if (isTutorialShown) dispatch(setVisibleTrackHabitTutorialAC(false))
    props.onCheck?.(item.id, jobId, isCompleted)
  })
  // The result must be returned, because the row hands it to its tutorial to learn whether the
  // check was saved. `day` goes along beside tappedAt, since the day shown may differ from the day
  // of the tap.
  const send = useLatestCallback((jobId: number, isCompleted: boolean, tappedAt: Date) => {
    const check = { slotId: item.id, jobId, isCompleted, tappedAt, day, source: sourceCounter, hasHook: Boolean(hook) }
    return dispatch(checkOffAndTrack({ userHabit: routine, ...check }))
  })

  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <CircularProgress
          size={RING}
          width={dw(4)}
          fill={pairs.length ? (done / pairs.length) * 100 : 0}
          tintColor={COLORS.SEA}
          backgroundColor={COLORS.WHITE}
        >
          <TextComponent style={styles.count}>{`${done}/${pairs.length}`}</TextComponent>
        </CircularProgress>
        <View style={styles.texts}>
          {hook ? <TextComponent style={styles.label}>{t('TODAY.TRACK_HABIT_MODAL.HABIT_HOOK')}</TextComponent> : null}
          <TextComponent style={styles.title}>{hook || t('TODAY.TRACK_HABIT_MODAL.JOBS_TO_DO')}</TextComponent>
        </View>
      </View>
      {pairs.map(({ daily, job }, index) =>
        job ? (
          <CheckItemComponent
            key={job.id}
            id={job.id}
            title={job.title}
            description={job.description}
            iconActive={job.icon_active}
            iconInactive={job.icon_inactive}
            isCompleted={daily.is_completed}
            milestone={milestone}
            canTrack={canTrack}
            isLastTapped={isLastTapped}
            showTutorial={props.showTutorial && index === firstOpen}
            onCheck={handleTap}
            onCheckDebounce={send}
            style={styles.job}
            styleTitle={styles.jobTitle}
          />
        ) : null,
      )}
    </View>
  )
})

const RING = dw(40, true)

const styles = StyleSheet.create({
  block: { marginBottom: dw(10), padding: dw(10), borderRadius: dw(15), backgroundColor: COLORS.DUCK_EGG_BLUE },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: dw(2), paddingBottom: dw(2) },
  count: { fontSize: dw(12) },
  texts: { flex: 1, marginLeft: dw(12) },
  label: { fontSize: dw(12), lineHeight: dw(17) },
  title: { ...FONT_STYLE.SEMI_BOLD, lineHeight: dw(20) },
  job: { marginTop: dw(8) },
  jobTitle: { fontSize: dw(15), lineHeight: dw(21) },
})
