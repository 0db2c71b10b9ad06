/*
 * Draws the check boxes of one habit on one day. The day's slots come from the store, are put in
 * order and become one row each, of a routine or of a plain habit. The date decides whether rows
 * can be ticked, and the first open row of today may carry the coach's tip. A row reports its tap
 * through onCheck, which fills a shared ref, and can ask through isLastTapped whether it was the
 * last one.
 */
import { memo, useCallback, useMemo, useRef } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { useCurrentDay } from '@/core/dates/use-current-day'
import { getBackdatingTrackingLock } from '@/core/remote-config/selectors'
import { EMPTY_ARR } from '@/core/store/empty'
import { useAppSelector } from '@/core/store/hooks'
import { getVisibleTrackHabitTutorial } from '@/features/coach/state/selectors'
import { getDailyHabitItem } from '@/features/courses/state/daily-selectors'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { getOrderTimes } from '@/features/habits/state/time-slots'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dh, dw } from '@/ui/theme/dimensions'
import { CheckHabitItemComponent } from './CheckHabitItemComponent'
import { CheckRoutineItemComponent } from './CheckRoutineItemComponent'
import { keyOfJob } from './routine-jobs'
import { useScrolled } from './use-scrolled'
import { useLoadedDay } from './use-shown-day'

type Props = {
  userHabit: UserHabitMerged
  /** "YYYY-MM-DD" */
  date: string
  /** The sheet has opened and shows this day. */
  isReady?: boolean
  /** A badge covers the end of the list. */
  hasBadge?: boolean
  sourceCounter: string
  /** Called when the list leaves its top, and when it returns there. */
  onScrolled: (isScrolled: boolean) => void
}

/** The list of a habit's slots, or a routine's jobs, on one day. */
export const TasksListComponent = memo(function TasksListComponent(props: Props) {
  const { userHabit, date, isReady = false, hasBadge = false, sourceCounter } = props
  const slots = useAppSelector(state => getDailyHabitItem(state, { date, userHabitId: userHabit.id })?.times)
  // An empty list alone doesn't say whether the day is free or still on its way, so the picture
  // for an empty day waits for this flag.
  const isLoaded = useLoadedDay(date)
  const today = useCurrentDay()
  const isLocked = useAppSelector(getBackdatingTrackingLock)
  const isTutorialShown = useAppSelector(getVisibleTrackHabitTutorial)
  // A ref, so that a tap only re-renders its own row.
  const lastTapped = useRef<number | string | null>(null)
  // The slots are missing until the day is in the store; the empty array then gives a list without
  // rows.
  const rows = useMemo(() => getOrderTimes(slots ?? EMPTY_ARR), [slots])

  const isToday = date === today
  // Dates written "YYYY-MM-DD" sort as text in the order of time. With today at 2026-03-06,
  // 2026-03-05 can be ticked unless the lock is on, and 2026-03-07 can't be in either case.
  const canTrack = isToday || (date < today && !isLocked)
  // findIndex gives -1 when every slot is done or there is none, and Math.max turns that into 0.
  // With [done, open] the tip goes to row 1, with [done, done] to row 0.
  const firstOpen = Math.max(
    0,
    rows.findIndex(slot => !slot.is_completed),
  )
  const handleScroll = useScrolled(isReady, props.onScrolled)
  // Reads the ref when it is called, not when the list renders, so a row gets the current answer
  // although the function itself stays the same.
  const isLastTapped = useCallback((key: number | string) => lastTapped.current === key, [])
  const rememberSlot = useLatestCallback((slotId: number) => {
    lastTapped.current = slotId
  })
  // A routine has several boxes per slot, so the slot's id alone would not tell them apart. Both
  // kinds of key can share the ref because one list holds rows of one kind only.
  const rememberJob = useLatestCallback((slotId: number, jobId: number) => {
    lastTapped.current = keyOfJob(slotId, jobId)
  })

  const renderSlot = (item: (typeof rows)[number], index: number) => {
    // Neighbouring days are rendered too, but with isReady false, so the tip can't appear on a day
    // that is out of view.
    const showTutorial = isReady && isToday && isTutorialShown && index === firstOpen
    const common = { item, day: date, canTrack, showTutorial, sourceCounter, isLastTapped }
    return userHabitIsRoutine(userHabit) ? (
      <CheckRoutineItemComponent key={item.id} {...common} routine={userHabit} onCheck={rememberJob} />
    ) : (
      <CheckHabitItemComponent
        key={item.id}
        {...common}
        habit={userHabit}
        canShowHabitHookBlock={index === 0}
        onCheck={rememberSlot}
      />
    )
  }
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={handleScroll}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: hasBadge ? dh(102) : dh(25) }]}
    >
      {rows.map(renderSlot)}
      {isLoaded && !rows.length ? <EmptyTrackListComponent /> : null}
    </ScrollView>
  )
})

/** A day without anything to check off. */
const EmptyTrackListComponent = () => (
  <View style={styles.empty}>
    <Image source={require('./empty.webp')} style={styles.picture} />
  </View>
)

const styles = StyleSheet.create({
  // For browsers only: horizontal swipes change the day.
  list: { flex: 1, touchAction: 'pan-y' } as object,
  content: { flexGrow: 1, paddingTop: dw(5), paddingHorizontal: dw(15) },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: dw(125), height: dw(155), resizeMode: 'contain' },
})
