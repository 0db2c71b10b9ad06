import type { AppAction, AppState } from '@/app/store/state'
import { formatDate, parseDate } from '@/core/dates/date'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import type { ReflectionDraft } from './drafts'
import { MOODS_BY_VALUE } from './moods'
import type { WizardState } from './wizard'

type KeptWizard = Omit<WizardState, 'draft'> & {
  draft: Omit<ReflectionDraft, 'date' | 'mood'> & { date: string; mood?: number }
}

/**
 * Drafts of entries, persisted while the person types, so that closing the app loses nothing. They have their own slice
 * because they are persisted so often.
 */
export type JournalDraftsState = {
  wizards: Partial<Record<string, KeptWizard>>
  /** Answers to questions from Discover. */
  answers: Partial<Record<string, string>>
}

const initialJournalDraftsState: JournalDraftsState = { wizards: {}, answers: {} }

const KEEP = 'JOURNAL_DRAFTS/KEEP'
const FORGET = 'JOURNAL_DRAFTS/FORGET'
const KEEP_ANSWER = 'JOURNAL_DRAFTS/KEEP_ANSWER'

export function journalDraftsReducer(
  state = initialJournalDraftsState,
  { type, payload }: AppAction,
): JournalDraftsState {
  switch (type) {
    case KEEP: {
      const { key, wizard } = payload as { key: string; wizard: KeptWizard }
      return { ...state, wizards: { ...state.wizards, [key]: wizard } }
    }
    case FORGET: {
      const { [payload as string]: forgotten, ...wizards } = state.wizards
      return forgotten ? { ...state, wizards } : state
    }
    case KEEP_ANSWER: {
      const { key, text } = payload as { key: string; text: string }
      const { [key]: _before, ...answers } = state.answers
      return { ...state, answers: text ? { ...answers, [key]: text } : answers }
    }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

/** One draft per subject for new entries, and one per edited entry. */
export const getDraftKey = ({ id, user_habit_id }: Pick<ReflectionDraft, 'id' | 'user_habit_id'>, isEdit = false) =>
  isEdit ? `entry/${id}` : user_habit_id ? `habit/${user_habit_id}` : 'day'

export function keepWizard(key: string, { draft, ...place }: WizardState) {
  const { date, mood, ...fields } = draft
  const wizard: KeptWizard = { ...place, draft: { ...fields, date: formatDate(date), mood: mood?.value } }
  return { type: KEEP, payload: { key, wizard } }
}
export const forgetWizard = (key: string) => ({ type: FORGET, payload: key })

export const getKeptWizard = ({ journalDrafts }: AppState, key: string) => journalDrafts.wizards[key]

export function readKeptWizard(kept?: KeptWizard): WizardState | null {
  if (!kept) return null
  const { date, mood, ...fields } = kept.draft
  return { ...kept, draft: { ...fields, date: parseDate(date), mood: MOODS_BY_VALUE[mood ?? 0] ?? null } }
}

/** An empty text deletes the draft. */
export const keepAnswer = (key: string, text = '') => ({ type: KEEP_ANSWER, payload: { key, text } })
export const getKeptAnswer = ({ journalDrafts }: AppState, key: string) => journalDrafts.answers[key]
