import { addDays, today } from '@/core/dates/date'
import { getDay } from '@/features/courses/state/slice'
import { APP_INFO } from '@/platform/device/app-info'
import type { DeviceStorage } from '@/platform/storage/types'
import type { AppState } from './state'

const KEY = 'lastLook'
const WRITE_PAUSE = 1000
const WEEK = 7

/** What Today shows and no slice keeps: at each start the server sends it anew, but later than the screen can be there. */
const FIELDS: { [Key in keyof AppState]?: (keyof AppState[Key])[] } = {
  courses: ['modules'],
  insight: ['carousel', 'habitsCarousel'],
  stories: ['superStories'],
}

type Look = {
  /** Another version may want other records, and another account has others. */
  owner: string
  day: string
  slices: Record<string, Record<string, unknown>>
}
type Store = { getState: () => AppState; subscribe: (listener: () => void) => unknown }

const ownerOf = ({ user }: AppState) => `${APP_INFO.version} ${APP_INFO.build} ${user.id}`

function takeLook(state: AppState, habits: unknown): Look {
  const day = today()
  const fields = Object.entries(FIELDS).map(([slice, names]) => {
    const values = state[slice as keyof AppState] as unknown as Record<string, unknown>
    return [slice, Object.fromEntries((names as string[]).map(name => [name, values[name]]))]
  })
  const slices: Look['slices'] = Object.fromEntries(fields)
  slices.courses.dailyHabits = { [day]: habits }
  const lastWeek = Object.entries(state.calendar.progress).filter(([date]) => date > addDays(day, -WEEK))
  slices.calendar = { progress: Object.fromEntries(lastWeek) }
  return { owner: ownerOf(state), day, slices }
}

/** Lays over the state what Today showed last, so that the person can begin while the news is still on its way. */
export function restoreLastLook(state: AppState, text: string | null): AppState {
  try {
    const look = JSON.parse(text ?? 'null') as Look | null
    if (look?.owner !== ownerOf(state)) return state
    // Yesterday's ticks are of no use today; the rest is.
    if (look.day !== today()) look.slices.courses.dailyHabits = {}
    const entries = Object.entries(look.slices).map(([name, fields]) => {
      const slice = state[name as keyof AppState] as unknown as Record<string, unknown>
      const isOurs = Object.keys(fields).every(field => kindOf(fields[field]) === kindOf(slice[field]))
      return [name, isOurs ? { ...slice, ...fields } : slice]
    })
    return { ...state, ...Object.fromEntries(entries) }
  } catch {
    return state
  }
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value)

export const readLastLook = (storage: DeviceStorage) => storage.getItem(KEY).catch(() => null)

/** Writes a moment after a change. The answer writes at once, for the moment in which the app may be closed. */
export function keepLastLook(storage: DeviceStorage, store: Store) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let written: string | null | undefined

  const write = async () => {
    clearTimeout(timer)
    timer = undefined
    const state = store.getState()
    const habits = getDay(state, today())
    const isSignedIn = state.user.accessToken !== null
    // Until the day is loaded, the former look is the best there is.
    if (isSignedIn && !habits) return
    const text = isSignedIn ? JSON.stringify(takeLook(state, habits)) : null
    if (text === written) return
    written = text
    // Without it the next start takes a moment longer.
    await (text ? storage.setItem(KEY, text) : storage.removeItem(KEY)).catch(() => undefined)
  }
  store.subscribe(() => {
    timer ??= setTimeout(write, WRITE_PAUSE)
  })
  return write
}
