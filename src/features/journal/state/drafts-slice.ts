import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { formatDate, parseDate } from '@/core/dates/date'
import { prepareReducer } from '@/core/store/prepare-reducer'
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
type JournalDraftsState = {
  wizards: Partial<Record<string, KeptWizard>>
  /** Answers to questions from Discover. */
  answers: Partial<Record<string, string>>
}

const initialState: JournalDraftsState = { wizards: {}, answers: {} }

const slice = createSlice({
  name: 'JOURNAL_DRAFTS',
  initialState,
  reducers: {
    KEEP: (state, { payload: { key, wizard } }: PayloadAction<{ key: string; wizard: KeptWizard }>) => ({
      ...state,
      wizards: { ...state.wizards, [key]: wizard },
    }),
    FORGET: (state, { payload }: PayloadAction<string>) => {
      const { [payload]: forgotten, ...wizards } = state.wizards
      return forgotten ? { ...state, wizards } : state
    },
    KEEP_ANSWER: (state, { payload: { key, text } }: PayloadAction<{ key: string; text: string }>) => {
      const { [key]: _before, ...answers } = state.answers
      return { ...state, answers: text ? { ...answers, [key]: text } : answers }
    },
  },
})
export const journalDraftsReducer = prepareReducer(slice.reducer)
export const { FORGET: forgetWizard } = slice.actions

/** One draft per subject for new entries, and one per edited entry. */
export const getDraftKey = ({ id, user_habit_id }: Pick<ReflectionDraft, 'id' | 'user_habit_id'>, isEdit = false) =>
  isEdit ? `entry/${id}` : user_habit_id ? `habit/${user_habit_id}` : 'day'

export function keepWizard(key: string, { draft, ...place }: WizardState) {
  const { date, mood, ...fields } = draft
  const wizard: KeptWizard = { ...place, draft: { ...fields, date: formatDate(date), mood: mood?.value } }
  return slice.actions.KEEP({ key, wizard })
}

export const getKeptWizard = ({ journalDrafts }: AppState, key: string) => journalDrafts.wizards[key]

export function readKeptWizard(kept?: KeptWizard): WizardState | null {
  if (!kept) return null
  const { date, mood, ...fields } = kept.draft
  return { ...kept, draft: { ...fields, date: parseDate(date), mood: MOODS_BY_VALUE[mood ?? 0] ?? null } }
}

/** An empty text deletes the draft. */
export const keepAnswer = (key: string, text = '') => slice.actions.KEEP_ANSWER({ key, text })
export const getKeptAnswer = ({ journalDrafts }: AppState, key: string) => journalDrafts.answers[key]
