import { useEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppSelector } from '@/core/store/hooks'
import { getRequireChaptersCount } from '@/features/habits/state/remote-parameters'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { getOfferedChapter } from '../../state/offered-chapter'
import type { CoachMessage } from '../../state/records'
import { useTodayIsStill } from '../../state/today-phase'

const { config, config_steps_n } = AE.COACH
const { full, compact } = AP.COACH.config.coach_view

/** Reports how far people get in the chapters that set up their habit. */
export function useAnalytics(message: CoachMessage | null, userHabitId: TodayItem['id']) {
  const { getState } = useStore<AppState>()
  const readOffer = (state: AppState) =>
    message?.type === 'chapter' ? getOfferedChapter(state, message.userHabitId) : null
  const step = useAppSelector(state => {
    const offer = readOffer(state)
    return offer?.isSettings ? offer.chapter.chapter_number : null
  })
  const isSettings = step !== null
  const shownStep = useTodayIsStill(isSettings) ? step : null
  const coach_view = message?.isLarge ? full : compact
  /** The habit that is being set up. Swiping to another habit doesn't count as finishing. */
  const configuredHabitId = useRef<TodayItem['id']>(undefined)

  const trackSettings = useLatestCallback(() => {
    const userHabit = readOffer(getState())?.userHabit
    if (!userHabit) return
    const { habit_id, is_custom: custom } = userHabit
    const required_num = getRequireChaptersCount(userHabit)
    if (isSettings) trackEvent(AC.COACH, config.start, { habit_id, required_num, coach_view })
    else if (configuredHabitId.current === userHabitId)
      trackEvent(AC.COACH, config.done, { habit_id, custom, required_num })
  })
  useEffect(() => {
    trackSettings()
    configuredHabitId.current = isSettings ? userHabitId : undefined
  }, [isSettings, userHabitId, trackSettings])

  const trackStep = useLatestCallback((number: number) => {
    const offer = readOffer(getState())
    if (!offer) return
    trackEvent(AC.COACH, config_steps_n.show(number), {
      require: !offer.canSkip,
      habit_id: offer.userHabit.habit_id,
      coach_view,
      exercise_type: offer.chapter.type,
      course_version: offer.userHabit.base_course_version,
    })
  })
  useEffect(() => {
    if (shownStep !== null) trackStep(shownStep)
  }, [shownStep, trackStep])
}
