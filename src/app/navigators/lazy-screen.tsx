import { useEffect, useState, type ComponentType } from 'react'
import { View } from 'react-native'
import { whenIdle } from '@/platform/app-life/idle'
import { UnavailableScreen } from './UnavailableScreen'

type Screen = ComponentType<any>
type Loader = () => Promise<Screen>

/** Most screens are there sooner, and a spinner that shows for a moment only flickers. */
const UNNOTICED = 500
const RETRY_PAUSE = 2000

const waiting: (() => Promise<unknown>)[] = []

/** For code that the first screen can do without. */
export const fetchLater = (load: () => Promise<unknown>) => void waiting.push(load)

/**
 * A screen whose code is fetched when it is first opened, so that the app starts with the few that it shows first.
 * Once fetched it is drawn at once, without the empty moment of a suspended screen. The code of rare ones is not fetched
 * ahead.
 */
export function lazyScreen(load: Loader, { isRare = false } = {}): Screen {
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
  if (!isRare) fetchLater(fetchOnce)

  return function LazyScreen(props: object) {
    const [Ready, setReady] = useState(() => loaded)
    const [isSlow, setIsSlow] = useState(false)
    const [hasFailed, setHasFailed] = useState(false)
    const [attempt, setAttempt] = useState(1)

    useEffect(() => {
      if (Ready) return
      let isOpen = true
      let retry: ReturnType<typeof setTimeout>
      const slow = setTimeout(() => setIsSlow(true), UNNOTICED)
      const fail = () => {
        if (!isOpen) return
        setHasFailed(true)
        // Only a browser can fail here, without a connection. Once that is back, nobody has to ask for the screen.
        retry = setTimeout(load, RETRY_PAUSE)
      }
      const load = () => void fetchOnce().then(screen => isOpen && setReady(() => screen), fail)
      load()
      return () => {
        isOpen = false
        clearTimeout(slow)
        clearTimeout(retry)
      }
    }, [Ready, attempt])

    const tryAgain = () => {
      setHasFailed(false)
      setAttempt(attempt + 1)
    }
    if (Ready) return <Ready {...props} />
    if (hasFailed) return <UnavailableScreen onTryAgain={tryAgain} />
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
