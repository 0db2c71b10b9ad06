import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState, AppThunk } from '@/app/store/state'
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

/** The account that a draft belongs to. */
export const getDraftOwner = ({ user }: AppState) => user.id

type DraftAction = ReturnType<(typeof slice.actions)[keyof typeof slice.actions]>

/**
 * Changes a draft of the account `owner`. When a session ends, a screen that still closes must not write into the drafts
 * of the next person.
 */
const changeFor =
  (owner: number | null, action: DraftAction): AppThunk =>
  (dispatch, getState) => {
    if (getDraftOwner(getState()) === owner) dispatch(action)
  }

export const forgetWizard = (owner: number | null, key: string) => changeFor(owner, slice.actions.FORGET(key))

/** One draft per subject for new entries, and one per edited entry. */
export const getDraftKey = ({ id, user_habit_id }: Pick<ReflectionDraft, 'id' | 'user_habit_id'>, isEdit = false) =>
  isEdit ? `entry/${id}` : user_habit_id ? `habit/${user_habit_id}` : 'day'

export function keepWizard(owner: number | null, key: string, { draft, ...place }: WizardState) {
  const { date, mood, ...fields } = draft
  const wizard: KeptWizard = { ...place, draft: { ...fields, date: formatDate(date), mood: mood?.value } }
  return changeFor(owner, slice.actions.KEEP({ key, wizard }))
}

export const getKeptWizard = ({ journalDrafts }: AppState, key: string) => journalDrafts.wizards[key]

export function readKeptWizard(kept?: KeptWizard): WizardState | null {
  if (!kept) return null
  const { date, mood, ...fields } = kept.draft
  return { ...kept, draft: { ...fields, date: parseDate(date), mood: MOODS_BY_VALUE[mood ?? 0] ?? null } }
}

/** An empty text deletes the draft. */
export const keepAnswer = (owner: number | null, key: string, text = '') =>
  changeFor(owner, slice.actions.KEEP_ANSWER({ key, text }))
export const getKeptAnswer = ({ journalDrafts }: AppState, key: string) => journalDrafts.answers[key]
