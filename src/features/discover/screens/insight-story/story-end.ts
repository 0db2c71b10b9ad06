/*
 * Decides which button, if any, ends a super story. The transit chooses between a linked insight,
 * titled by its type, and the story's own button, which must first pass a check of its action
 * against the habit.
 */
import { t } from '@/core/texts'
import { ACTIONS_BUTTONS as ACTIONS } from '@/features/courses/state/button-constants'
import { INSIGHT_TYPES, TRANSIT_TYPES } from '../../state/constants'
import type { SuperStoryItem } from '../../state/records'

/**
 * Holds text keys. An insight of another type finds no key here and therefore gets no button.
 */
const INSIGHT_TITLES: Partial<Record<string, string>> = {
  [INSIGHT_TYPES.ARTICLE]: 'STORIES.BTN_ARTICLE',
  [INSIGHT_TYPES.REFLECTION_QUESTION]: 'STORIES.BTN_REFLECTION_QUESTION',
}

const WITHOUT_HABIT: string[] = [ACTIONS.TRACKING_TUTORIAL, ACTIONS.LONGTAP_TUTORIAL]
const FOR_HABIT: string[] = [
  ACTIONS.OPEN_JOURNEY,
  ACTIONS.ADD_MOTIVATION,
  ACTIONS.EDIT_HABIT,
  ACTIONS.OPEN_HABIT_STATS,
  ACTIONS.HABIT_REMINDER,
]

function canRun({ action, reflection_type }: NonNullable<SuperStoryItem['button']>, hasHabit: boolean) {
  if (!action) return false
  // A reflection needs the habit just when its type is 'habit'.
  if (action === ACTIONS.ADD_REFLECTION) return hasHabit || reflection_type !== 'habit'
  return WITHOUT_HABIT.includes(action) || (hasHabit && FOR_HABIT.includes(action))
}

/** The button on the last slide of a super story. Null if it needs a habit that was deleted. */
export function getStoryEnd({ transit, linked_insight, button }: SuperStoryItem, hasHabit: boolean) {
  if (transit === TRANSIT_TYPES.LINKED_INSIGHT) {
    const key = linked_insight && INSIGHT_TITLES[linked_insight.type]
    return key ? { title: t<string>(key), isInsight: true } : null
  }
  // An action in neither list also gives null.
  return button && canRun(button, hasHabit) ? { title: button.name ?? '', isInsight: false } : null
}
