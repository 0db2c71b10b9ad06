/*
 * Reports the opening of the map and the presses on its chapters to analytics. Both functions add
 * the same habit parameters, so the two events can be compared by habit and course version.
 */
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { UserHabitMerged } from '@/features/habits/state/records'
import type { JourneyChapter, JourneyModule } from '../../state/records'

const TRIGGERS = AP.JOURNEY.course.open.trigger
const STATES = AP.JOURNEY.course.open.chapter_state

/**
 * Without a habit the three values are undefined and the event is still sent.
 */
const habitParams = (habit: UserHabitMerged | null) => ({
  habit_id: habit?.habit_id,
  custom: habit?.is_custom,
  course_version: habit?.base_course_version,
})

export function trackOpen(habit: UserHabitMerged | null, source: string | undefined, isFirst: boolean) {
  trackEvent(AC.JOURNEY, AE.JOURNEY.open, { source, first_open: isFirst, ...habitParams(habit) })
}

type ChapterPress = {
  habit: UserHabitMerged | null
  module: JourneyModule
  chapter: JourneyChapter
  trigger: keyof typeof TRIGGERS
  state: keyof typeof STATES
}

/**
 * `trigger` and `state` are keys of the two tables above, and what is sent are the values found
 * there. A new kind of press therefore needs an entry in those tables first.
 */
export function trackChapterPress({ habit, module, chapter, trigger, state }: ChapterPress) {
  trackEvent(AC.JOURNEY, AE.JOURNEY.course.open, {
    trigger: TRIGGERS[trigger],
    chapter_state: STATES[state],
    chapter_number: chapter.chapter_number,
    chapter_id: chapter.id,
    module_number: module.module_number,
    module_id: module.id,
    ...habitParams(habit),
  })
}
