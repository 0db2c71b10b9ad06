/*
 * Turns what happens in the wizard into analytics events. For a step, the position selects a group
 * of events, the action selects one of that group, and the step's data is reduced to a length, a
 * count or a mood name. A save has its own function, which sends one event for edits and up to
 * three for new entries.
 */
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEventCounter } from '@/core/analytics/event-counter'
import { trackEvent } from '@/core/analytics/track-event'
import type { ReflectionDraft } from '@/features/journal/state/drafts'
import { ABOUT_DAY, getAboutHabit } from '@/features/journal/state/event-sources'
import { getMoodText, type Mood } from '@/features/journal/state/moods'
import type { Position, StepData } from '@/features/journal/state/wizard'

export type StepAction = 'open' | 'back' | 'close' | 'skip' | 'success'

/**
 * Questions share their step names, so the number tells them apart: 'ANSWER' with
 * `currentQuestion` 0 gives 'reply_1', and with 1 or any later number 'reply_2'.
 */
const groupOf = ({ currentStep, currentQuestion }: Position) => {
  const isFirst = currentQuestion === 0
  const groups = {
    MOOD: 'mood',
    SPHERE: 'sphere',
    QUESTION: isFirst ? 'question_1' : 'question_2',
    ANSWER: isFirst ? 'reply_1' : 'reply_2',
    TITLE: 'title_question',
    ENTER_TITLE: 'title_reply',
    FINISH: 'save',
  } as const
  return groups[currentStep]
}

/** Reports how much was written or chosen, never the content. */
function describe(data?: StepData) {
  // An empty string is falsy and ends here as well, while a string of blanks goes on and reports a
  // `char_num` of 0.
  if (!data || (Array.isArray(data) && !data.length)) return null
  if (typeof data === 'string') return { char_num: data.trim().length }
  if (Array.isArray(data)) return { count: data.length }
  // Whatever is left is taken for a mood, so a new kind of step data needs its own branch above.
  return { mood_type: getMoodText(data as Mood).toLowerCase() }
}

export function trackReflectionSettingsEvent(position: Position, action: StepAction, data?: StepData) {
  // The cast admits that a group may lack an event for an action. Such a pair gives undefined and
  // sends nothing.
  const event = (AE.REFLECTION[groupOf(position)] as Partial<Record<StepAction, string>>)[action]
  if (event) trackEvent(AC.REFLECTION, event, describe(data))
}

type Saved = {
  draft: ReflectionDraft
  isEdit: boolean
  /** The entry was written in the wizard for the day. */
  isDayWizard: boolean
  isFromToday: boolean
}

export function trackSaveEvents({ draft, isEdit, isDayWizard, isFromToday }: Saved) {
  const { user_habit_id, habit_id, category_id, is_custom, missed_habit } = draft
  const { day, habit } = AP.REFLECTION.start.success.reflection_type
  const custom = Boolean(is_custom)
  const aboutHabit = getAboutHabit(draft)

  const event = isEdit ? AE.REFLECTION.view.edit_success : AE.REFLECTION.save.success
  trackEvent(AC.REFLECTION, event, user_habit_id || custom ? aboutHabit : ABOUT_DAY)
  // Edits stop here, so changing an entry doesn't raise the counter again.
  if (isEdit) return
  if (isFromToday) trackEvent(AC.TODAY, AE.TODAY.reflection.add_success, isDayWizard ? ABOUT_DAY : aboutHabit)
  // In the day wizard both ids are sent as null unless the entry is custom. With a `category_id`
  // of 4, a plain day entry reports null and a custom one 4, and both keep the day as their type.
  const isAboutHabit = !isDayWizard || custom
  void trackEventCounter(AC.COUNTER.reflection, AE.COUNTER.add, {
    reflection_type: isDayWizard ? day : missed_habit ? 'missed' : habit,
    habit_id: isAboutHabit ? (habit_id ?? null) : null,
    category_id: isAboutHabit ? (category_id ?? null) : null,
    custom,
  })
}
