/*
 * Shows the store as a tree after replacing private texts, and renders again on every store
 * change. JsonComponent hides secrets by key on top of that.
 */
import type { AppState } from '@/app/store/state'
import { HIDDEN } from '@/core/backend/hide-secrets'
import { useAppSelector } from '@/core/store/hooks'
import { JsonComponent } from './JsonComponent'

/** The whole store. */
export function State() {
  const state = useAppSelector(whole => whole)
  return <JsonComponent data={withoutPrivateTexts(state)} />
}

/** Hides texts from the journal and answers in courses, because screenshots of this screen end up in bug reports. */
export const withoutPrivateTexts = (state: AppState) => ({
  ...state,
  journal: {
    ...state.journal,
    reflections: hideTexts(state.journal.reflections),
    spheres: hideTexts(state.journal.spheres),
  },
  journalDrafts: hideTexts(state.journalDrafts),
  courses: { ...state.courses, habitsCourseInfo: hideTexts(state.courses.habitsCourseInfo) },
})

const SHOWN_KEYS = ['type', 'date', 'didStarted']

/**
 * Copies the value and replaces its non-empty strings, except directly under a shown key: { type:
 * 'a', title: 'b' } keeps only 'a'. Array items get no key, so their strings are hidden even under
 * "type". Numbers and booleans stay.
 */
function hideTexts(value: unknown, key = ''): unknown {
  if (typeof value === 'string') return value && !SHOWN_KEYS.includes(key) ? HIDDEN : value
  if (Array.isArray(value)) return value.map(item => hideTexts(item))
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, hideTexts(field, name)]))
}
