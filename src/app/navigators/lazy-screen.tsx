import { useEffect, useState, type ComponentType } from 'react'
import { View } from 'react-native'

type Screen = ComponentType<any>
type Loader = () => Promise<Screen>

const RETRY_PAUSE = 2000

const waiting: (() => Promise<unknown>)[] = []

/** For code that the first screen can do without. */
export const fetchLater = (load: () => Promise<unknown>) => void waiting.push(load)

/**
 * A screen whose code is fetched when it is first opened, so that the app starts with the few that it shows first.
 * Once fetched it is drawn at once, without the empty moment of a suspended screen.
 */
export function lazyScreen(load: Loader): Screen {
  let loaded: Screen | undefined
  let loading: Promise<Screen> | undefined
  const fetchOnce: Loader = () =>
    (loading ??= load().then(
      screen => (loaded = screen),
      error => {
        loading = undefined
        throw error
      },
    ))
  fetchLater(fetchOnce)

  return function LazyScreen(props: object) {
    const [Ready, setReady] = useState(() => loaded)
    useEffect(() => {
      if (Ready) return
      let isOpen = true
      // Only a browser can fail here, without a connection. The screen then stays empty, and one can leave it.
      const fetchUntilThere = () =>
        void fetchOnce().then(
          screen => setReady(() => screen),
          () => setTimeout(() => isOpen && fetchUntilThere(), RETRY_PAUSE),
        )
      fetchUntilThere()
      return () => {
        isOpen = false
      }
    }, [Ready])
    return Ready ? <Ready {...props} /> : <View style={{ flex: 1 }} />
  }
}

/** Fetches the other screens one after another while the person looks at the first one. */
export async function prefetchScreens() {
  for (const load of waiting.splice(0)) await load().catch(() => undefined)
}
