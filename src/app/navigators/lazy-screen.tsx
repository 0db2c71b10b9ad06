import { useEffect, useState, type ComponentType } from 'react'
import { View } from 'react-native'
import { whenIdle } from '@/platform/app-life/idle'
import { UnavailableScreen } from './UnavailableScreen'

type Screen = ComponentType<any>
type Loader = () => Promise<Screen>

/** Most screens are there sooner, and a spinner that shows for a moment only flickers. */
const UNNOTICED = 500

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
    const [isSlow, setIsSlow] = useState(false)
    const [hasFailed, setHasFailed] = useState(false)

    useEffect(() => {
      if (Ready || hasFailed) return
      let isOpen = true
      const timer = setTimeout(() => setIsSlow(true), UNNOTICED)
      // Only a browser can fail here, without a connection.
      fetchOnce().then(
        screen => isOpen && setReady(() => screen),
        () => isOpen && setHasFailed(true),
      )
      return () => {
        isOpen = false
        clearTimeout(timer)
      }
    }, [Ready, hasFailed])

    if (Ready) return <Ready {...props} />
    if (hasFailed) return <UnavailableScreen onTryAgain={() => setHasFailed(false)} />
    return isSlow ? <UnavailableScreen /> : <View style={{ flex: 1 }} />
  }
}

/** Fetches the other screens one after another while the person looks at the first one. */
export async function prefetchScreens() {
  for (const load of waiting.splice(0)) {
    await load().catch(() => undefined)
    await whenIdle()
  }
}
