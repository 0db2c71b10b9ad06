import { useEffect, useRef } from 'react'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppSelector } from '@/core/store/hooks'
import { getRequireChaptersCount } from '@/features/habits/state/remote-parameters'
import { selectCurrentUserHabit } from '@/features/habits/state/selectors'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import type { CoachMessage } from '../../state/records'
import { useTodayIsStill } from '../../state/today-phase'

const { config, config_steps_n } = AE.COACH
const { full, compact } = AP.COACH.config.coach_view

/** Reports how far people get in the chapters that set up their habit. */
export function useAnalytics(message: CoachMessage | null, userHabitId: TodayItem['id']) {
  const userHabit = useAppSelector(state => selectCurrentUserHabit(state, { userHabitId }))
  const isSettings = Boolean(message?.isSettings)
  const shownStep = useTodayIsStill(isSettings) ? (message?.number ?? null) : null
  const coach_view = message?.isLarge ? full : compact
  /** The habit that is being set up. Swiping to another habit doesn't count as finishing. */
  const configuredHabitId = useRef<TodayItem['id']>(undefined)

  const trackSettings = useLatestCallback(() => {
    if (!userHabit || !message?.isCourse) return
    const { habit_id, is_custom: custom } = userHabit
    if (isSettings) trackEvent(AC.COACH, config.start, { habit_id, required_num: message.requiredNum, coach_view })
    else if (configuredHabitId.current === userHabitId)
      trackEvent(AC.COACH, config.done, { habit_id, custom, required_num: getRequireChaptersCount(userHabit) })
  })
  useEffect(() => {
    trackSettings()
    configuredHabitId.current = isSettings ? userHabitId : undefined
  }, [isSettings, userHabitId, trackSettings])

  const trackStep = useLatestCallback((step: number) => {
    if (!userHabit || !message?.isCourse) return
    trackEvent(AC.COACH, config_steps_n.show(step), {
      require: !message.canSkip,
      habit_id: userHabit.habit_id,
      coach_view,
      exercise_type: message.exerciseType,
      course_version: userHabit.base_course_version,
    })
  })
  useEffect(() => {
    if (shownStep !== null) trackStep(shownStep)
  }, [shownStep, trackStep])
}
