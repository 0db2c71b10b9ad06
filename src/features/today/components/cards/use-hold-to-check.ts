import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { AP } from '@/core/analytics/names'
import { useAppDispatch } from '@/core/store/hooks'
import { selectDailyHabitProgress } from '@/features/courses/state/daily-selectors'
import type { DailyHabitTime } from '@/features/courses/state/records'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { HAPTICS } from '@/ui/buttons/haptics'
import { useHaptic } from '@/ui/buttons/use-haptic'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { ignoreClickOfTouch } from '@/ui/lists/ignore-click'
import { checkOffAndTrack } from '../check-off'

/** What a long press checks off: a slot of a habit, or a job in a slot of a routine. */
type NextUnit = { slotId: number; jobId?: number }

/** Finds the first open slot; for a routine, the first open job in it. */
export function findNextUnit(times: DailyHabitTime[] | null): NextUnit | null {
  const slot = times?.find(time => !time.is_completed)
  if (!slot) return null
  if (!slot.jobs) return { slotId: slot.id }
  const job = slot.jobs.find(({ is_completed }) => !is_completed)
  return job ? { slotId: slot.id, jobId: job.user_habit_job_id } : null
}

type Options = {
  userHabit: TodayHabit
  day: {
    /** "YYYY-MM-DD" */
    activeDay: string
    times: DailyHabitTime[] | null
    progress: number
    /** The progress after one more check. */
    nextProgress: number
  }
  /** Shown instead of the day's progress. */
  fixedProgress: number | null
  isModeMany: boolean
  /** In the tutorial the ring fills and empties again, but nothing is checked off. */
  isPractice: boolean
  /** Runs from 0 to 1 after a check. */
  pulse: Animated.Value
  onEnd: (isFull: boolean) => void
}

const { longtap_all, longtap_one } = AP.COUNTER.habit_check.source

const FILL_MS = 1200
const RETURN_MS = 600
const PULSE_MS = 1500

/** Animates the ring: it shows the day's progress, and fills up to the next check during a long press. */
export function useHoldToCheck(options: Options) {
  const { userHabit, fixedProgress, isModeMany, pulse } = options
  const source = isModeMany ? longtap_all : longtap_one
  const hasHook = Boolean(userHabit.habit_hook_text)
  const shownProgress = fixedProgress ?? options.day.progress
  const dispatch = useAppDispatch()
  const { getState } = useStore<AppState>()
  const vibrate = useHaptic()
  const controller = useAnimationController()
  const [ring] = useState(() => new Animated.Value(shownProgress))

  useEffect(() => {
    void controller.start(timing(ring, { toValue: shownProgress }), 'base_progress')
  }, [controller, ring, shownProgress])

  const hold = useLatestCallback(async () => {
    const { day, isPractice, onEnd } = options
    const { activeDay, times, nextProgress } = day
    const unit = isPractice ? null : findNextUnit(times)
    // Taken at the start, because midnight may pass during the press.
    const tappedAt = new Date()
    const duration = FILL_MS * Math.sqrt(nextProgress - shownProgress)
    const { finished } = await controller.start(timing(ring, { toValue: nextProgress, duration }))
    // The card changes under the finger, which would then press what it has become.
    if (finished) ignoreClickOfTouch()
    if (finished && unit) {
      if (nextProgress === 1) vibrate(HAPTICS.IMPACT_HEAVY)
      void playPulse()
      void dispatch(
        checkOffAndTrack({ ...unit, userHabit, day: activeDay, tappedAt, source, hasHook, isCompleted: true }),
      )
    }
    onEnd(finished)
    // After a check the progress is already updated, so the ring stays; otherwise it returns to the former progress.
    const rest = fixedProgress ?? selectDailyHabitProgress(getState(), { userHabitId: userHabit.id })
    void controller.start(timing(ring, { toValue: rest, duration: RETURN_MS }), 'back')
  })

  // Drives vector animations, which the native driver does not support.
  const playPulse = async () => {
    controller.stop('outside_progress')
    pulse.setValue(0)
    const run = timing(pulse, { toValue: 1, duration: PULSE_MS, useNativeDriver: false })
    const { finished } = await controller.start(run, 'outside_progress')
    // If it was stopped, the next pulse has already started.
    if (finished) pulse.setValue(0)
  }

  return { ring, hold, release: () => controller.stop() }
}
