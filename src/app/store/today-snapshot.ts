import { addDays, today } from '@/core/dates/date'
import { kindOf } from '@/core/store/persistence'
import { getDay } from '@/features/courses/state/slice'
import { putTextsBack, takeTextsOut } from '@/features/discover/state/shared-texts'
import { APP_INFO } from '@/platform/device/app-info'
import type { DeviceStorage } from '@/platform/storage/types'
import type { AppState, AppStore } from './state'

const WRITE_PAUSE = 1000
const WEEK = 7

const lastWeekOf = <Value>(days: Record<string, Value>) =>
  Object.fromEntries(Object.entries(days).filter(([day]) => day > addDays(today(), -WEEK) && day <= today()))

/**
 * What Today shows but `slices.ts` does not persist. The server sends it at each start; until then Today is rendered
 * from this snapshot.
 */
const SNAPSHOTS = {
  courses: (state: AppState) => ({
    modules: state.courses.modules,
    // The coach asks about missed days.
    dailyHabits: lastWeekOf(state.courses.dailyHabits),
  }),
  calendar: ({ calendar }: AppState) => ({ progress: lastWeekOf(calendar.progress) }),
  insight: ({ insight: { carousel, habitsCarousel } }: AppState) => ({ carousel, ...takeTextsOut(habitsCarousel) }),
  stories: ({ stories: { superStories } }: AppState) => ({ superStories }),
}
type SliceName = keyof typeof SNAPSHOTS
const SLICES = Object.keys(SNAPSHOTS) as SliceName[]
/** Each slice has a record of its own: a check changes only the short ones, and the content is long. */
const keyOf = (name: SliceName) => `lastLook/${name}`

/** A snapshot is valid only for the version of the app and the account that wrote it. */
const ownerOf = ({ user }: AppState) => `${APP_INFO.version} ${APP_INFO.build} ${user.id}`

export const readTodaySnapshot = (storage: DeviceStorage) => storage.getMany(SLICES.map(keyOf)).catch(() => [])

/** Adds the snapshot to the state, so that Today can be used while the server's data is still loading. */
export function restoreTodaySnapshot(state: AppState, texts: (string | null)[]): AppState {
  const restored = SLICES.map((name, i) => [name, { ...state[name], ...readFields(texts[i], state, name) }])
  return { ...state, ...Object.fromEntries(restored) }
}

function readFields(text: string | null | undefined, state: AppState, name: SliceName) {
  try {
    const { owner, fields: kept } = JSON.parse(text ?? '{}')
    if (owner !== ownerOf(state)) return null
    const fields = name === 'insight' ? putTextsBack(kept) : kept
    const slice = state[name] as unknown as Record<string, unknown>
    return Object.keys(fields).every(field => kindOf(fields[field]) === kindOf(slice[field])) ? fields : null
  } catch {
    return null
  }
}

const isSamePerson = (one: AppState['user'], other: AppState['user']) =>
  one.id === other.id && one.accessToken === other.accessToken

/**
 * Writes the snapshot a moment after each change. Returns a function that writes at once, for when the app may be
 * closed.
 */
export function persistTodaySnapshot(storage: DeviceStorage, store: AppStore) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let written: AppState | undefined

  const write = async () => {
    clearTimeout(timer)
    timer = undefined
    const state = store.getState()
    const isSignedIn = state.user.accessToken !== null
    // Until the day is loaded, the former snapshot is the best there is.
    if (isSignedIn && !getDay(state, today())) return
    const isSame = (name: SliceName) => state[name] === written?.[name] && isSamePerson(state.user, written.user)
    const changed = SLICES.filter(name => !isSame(name))
    written = state
    if (!changed.length) return
    const textOf = (name: SliceName) => JSON.stringify({ owner: ownerOf(state), fields: SNAPSHOTS[name](state) })
    const texts = () => Object.fromEntries(changed.map(name => [keyOf(name), textOf(name)]))
    // If this fails, the next start only takes a moment longer.
    await (isSignedIn ? storage.setMany(texts()) : storage.removeMany(SLICES.map(keyOf))).catch(() => undefined)
  }
  store.subscribe(() => {
    // The first change is the restored snapshot itself, which needs no writing.
    written ??= store.getState()
    timer ??= setTimeout(write, WRITE_PAUSE)
  })
  return write
}
