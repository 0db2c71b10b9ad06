import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { reducers } from '@/app/store/slices'
import type { AppDispatch, AppState } from '@/app/store/state'
import { connectBackend } from '@/core/backend/connection'

/** The default state: signed in, all introductions seen. */
const signedIn = {
  user: { name: 'Ann', accessToken: 'token' },
  onboarding: { isCompleted: true },
  'firstSession[FLOW]': { isStarted: true, isFinished: true },
}

type Given = { [Slice in keyof AppState]?: Partial<AppState[Slice]> }

/** A store with the real reducers. `given` overrides fields of their initial states. */
export function createTestStore(given: Given = {}) {
  const fields: Given = { ...signedIn, ...given }
  const preloadedState = Object.fromEntries(
    Object.entries(reducers).map(([name, reducer]) => [
      name,
      { ...reducer(undefined, { type: 'START' }), ...fields[name as keyof AppState] },
    ]),
  )
  const store = configureStore({
    reducer: combineReducers(reducers),
    preloadedState,
    middleware: getDefault => getDefault({ serializableCheck: false, immutableCheck: false }),
  })
  const getState = store.getState as unknown as () => AppState
  const dispatch = store.dispatch as unknown as AppDispatch
  connectBackend({ getState, dispatch, showError: () => {}, onSessionLost: () => {} })
  return { ...store, getState, dispatch }
}

export type TestRequest = { method: string; path: string; query: Record<string, string>; body: any }

/** An answer that returns it is refused as our server does it. */
export class Refusal {
  body: string
  constructor(
    public status: number,
    code?: number,
  ) {
    this.body = JSON.stringify({ name: 'Refused', data: { code } })
  }
}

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
    const value = await answer?.(request)
    if (value instanceof Refusal) return { ok: false, status: value.status, text: async () => value.body }
    const text = answer ? JSON.stringify(value) : '{"error":"No such request"}'
    return { ok: !!answer, status: answer ? 200 : 404, text: async () => text }
  }) as unknown as typeof fetch
  return requests
}
