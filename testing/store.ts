import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit'
import type { AppDispatch, AppState } from '@/app/store/state'
import { appReducer } from '@/core/app-status/slice'
import { connectBackend } from '@/core/backend/connection'
import { navigationReducer } from '@/core/navigation/slice'
import { remoteConfigReducer } from '@/core/remote-config/slice'
import { settingsReducer } from '@/core/settings/slice'
import { authReducer } from '@/features/account/state/auth-slice'
import { userReducer } from '@/features/account/state/user-slice'
import { coachReducer } from '@/features/coach/state/slice'
import { coursesReducer } from '@/features/courses/state/slice'
import { insightReducer } from '@/features/discover/state/insight-slice'
import { storiesReducer } from '@/features/discover/state/stories-slice'
import { tooltipsReducer } from '@/features/discover/state/tooltips-slice'
import { calendarReducer } from '@/features/habits/state/calendar-slice'
import { habitsReducer } from '@/features/habits/state/slice'
import { journalDraftsReducer } from '@/features/journal/state/drafts-slice'
import { journalReducer } from '@/features/journal/state/slice'
import { onboardingReducer } from '@/features/onboarding/state/slice'
import { firstSessionFlowStore } from '@/features/onboarding/state/first-session-flow-store'
import { firstSessionReducer } from '@/features/onboarding/state/first-session-slice'
import { messagingReducer } from '@/features/reminders/state/slice'
import { quizReducer } from '@/features/quiz/state/slice'
import { rateUsReducer } from '@/features/ratings/state/slice'
import { statsReducer } from '@/features/statistics/state/slice'

const reducers = {
  app: appReducer,
  auth: authReducer,
  calendar: calendarReducer,
  coach: coachReducer,
  courses: coursesReducer,
  firstSession: firstSessionReducer,
  [firstSessionFlowStore.name]: firstSessionFlowStore.reducer,
  habits: habitsReducer,
  insight: insightReducer,
  journal: journalReducer,
  journalDrafts: journalDraftsReducer,
  messaging: messagingReducer,
  navigation: navigationReducer,
  onboarding: onboardingReducer,
  quiz: quizReducer,
  rateUs: rateUsReducer,
  remoteConfig: remoteConfigReducer,
  settings: settingsReducer,
  stats: statsReducer,
  stories: storiesReducer,
  tooltips: tooltipsReducer,
  user: userReducer,
}

/** The default state: signed in, all introductions seen. */
const signedIn = {
  user: { name: 'Ann', accessToken: 'token' },
  onboarding: { isCompleted: true },
  'firstSession[FLOW]': { isStarted: true, isFinished: true },
}

type Given = { [Slice in keyof AppState]?: Partial<AppState[Slice]> }

/** A store with the real reducers. `given` overrides fields of their initial states. */
export function createTestStore(given: Given = {}) {
  const all: Record<string, Reducer> = { ...(reducers as object) }
  const fields = { ...signedIn, ...given } as Record<string, object>
  // Slices without a reducer here never change.
  for (const name of Object.keys(fields)) all[name] ??= (state = {}) => state
  const start = { type: 'START' }
  const preloadedState = Object.fromEntries(
    Object.entries(all).map(([name, reducer]) => [name, { ...reducer(undefined, start), ...fields[name] }]),
  )
  const store = configureStore({
    reducer: combineReducers(all),
    preloadedState,
    middleware: getDefault => getDefault({ serializableCheck: false, immutableCheck: false }),
  })
  const getState = store.getState as unknown as () => AppState
  const dispatch = store.dispatch as unknown as AppDispatch
  connectBackend({ getState, dispatch, showError: () => {}, onSessionLost: () => {} })
  return { ...store, getState, dispatch }
}

export type TestRequest = { method: string; path: string; query: Record<string, string>; body: any }

/**
 * Replaces the network. `answers` are keyed like "GET courses/module". A request fails when its answer throws, and gets
 * a 404 when it has none. Returns the list of requests that were made.
 */
export function answerRequests(answers: Partial<Record<string, (request: TestRequest) => unknown>>) {
  const requests: TestRequest[] = []
  global.fetch = jest.fn(async (address: string, { method = 'GET', body }: RequestInit = {}) => {
    const [path, query] = String(address).split('/app/api/v1/')[1].split('?')
    const sent = typeof body === 'string' ? JSON.parse(body) : undefined
    const request = { method, path, query: Object.fromEntries(new URLSearchParams(query)), body: sent }
    requests.push(request)
    const answer = answers[`${method} ${path}`]
    const text = answer ? JSON.stringify(await answer(request)) : '{"error":"No such request"}'
    return { ok: !!answer, status: answer ? 200 : 404, text: async () => text }
  }) as unknown as typeof fetch
  return requests
}
