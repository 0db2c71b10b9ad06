import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit'
import { createPersistence } from '@/core/store/persistence'
import { getSecret, removeSecret, setSecret } from '@/platform/storage/secrets'
import { storage } from '@/platform/storage/storage'
import { persistTodaySnapshot, readTodaySnapshot, restoreTodaySnapshot } from './today-snapshot'
import { storeMigrations } from './migrations'
import { persistedSlices, reducers, withoutPersonalData } from './slices'
import type { AppAction, AppState, AppStore } from './state'

const RESTORE = 'ROOT/RESTORE'
const CLEAR_PERSONAL_DATA = 'ROOT/CLEAR_PERSONAL_DATA'
const TOKEN = 'accessToken'
const WEB_ACCOUNT = 'uuidFromWeb'

const reduceSlices = combineReducers(reducers) as unknown as Reducer<AppState, AppAction, Partial<AppState>>

export const clearPersonalData = (keep?: (keyof AppState)[]) => ({ type: CLEAR_PERSONAL_DATA, payload: keep })

const rootReducer: Reducer<AppState, AppAction, Partial<AppState>> = (state, action) => {
  if (action.type === RESTORE) return action.payload as AppState
  if (action.type === CLEAR_PERSONAL_DATA && state)
    return withoutPersonalData(state as AppState, action.payload as never)
  return reduceSlices(state && storeMigrations(state as AppState, action), action)
}

type Store = AppStore & { replaceReducer: (reducer: typeof rootReducer) => void }

export const createStore = () =>
  configureStore({
    reducer: rootReducer as never,
    // During development they would search the whole state after each action.
    middleware: getDefault => getDefault({ serializableCheck: false, immutableCheck: false }),
  }) as unknown as Store

/** A save during development runs this file again. The app then goes on with its state and the new reducers. */
const kept = globalThis as { store?: Store; persistor?: { restored: Promise<void>; flush: () => Promise<unknown> } }
kept.store?.replaceReducer(rootReducer)

export const store = (kept.store ??= createStore())

const persistence = createPersistence(storage, persistedSlices)
const writeTodaySnapshot = persistTodaySnapshot(storage, store)

async function restore() {
  type Slices = Parameters<typeof persistence.restore>[0]
  const [state, accessToken, uuidFromWeb, todaySnapshot] = await Promise.all([
    persistence.restore(store.getState() as unknown as Slices),
    readSecret(TOKEN).then(token => token ?? moveOldToken()),
    readSecret(WEB_ACCOUNT),
    readTodaySnapshot(storage),
  ])
  const restored = { ...state, user: { ...state.user, accessToken, uuidFromWeb } } as unknown as AppState
  store.dispatch({ type: RESTORE, payload: restoreTodaySnapshot(restored, todaySnapshot) })
  persistence.start(store)
  keepSecret(TOKEN, accessToken)
  keepSecret(WEB_ACCOUNT, uuidFromWeb)
}

/** If the protected storage cannot be read, the app opens all the same and the person signs in again. */
const readSecret = (name: string) => getSecret(name).catch(() => null)

/** Earlier versions kept the token in the plain record of `user`. It moves to its own place once. */
async function moveOldToken(): Promise<string | null> {
  try {
    const { [TOKEN]: token, ...user } = JSON.parse((await storage.getItem('user')) ?? '{}')
    if (!token) return null
    await setSecret(TOKEN, token)
    await storage.setItem('user', JSON.stringify(user))
    return token
  } catch {
    return null
  }
}

let lastWrite: Promise<unknown> = Promise.resolve()

/** Both open an account, so neither lies in the plain record of `user`. */
function keepSecret(name: typeof TOKEN | typeof WEB_ACCOUNT, kept: string | null) {
  store.subscribe(() => {
    const secret = store.getState().user[name]
    if (secret === kept) return
    const former = kept
    kept = secret
    // One after the other: a token that is still being written must not be left behind by a sign-out.
    lastWrite = lastWrite
      .then(() => (secret ? setSecret(name, secret) : removeOwnSecret(name, former)))
      .catch(() => console.warn('The device did not take the session'))
  })
}

/** Somebody else may have signed in meanwhile in another tab of the browser: their token stays. */
async function removeOwnSecret(name: string, own: string | null) {
  if ((await getSecret(name)) === own) await removeSecret(name)
}

/** `restored` resolves once the store holds everything that was stored on the device. */
export const persistor = (kept.persistor ??= {
  restored: restore(),
  flush: () => Promise.all([persistence.flush(store), writeTodaySnapshot(), lastWrite]),
})
