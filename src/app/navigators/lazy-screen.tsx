import { useEffect, useState, type ComponentType } from 'react'
import { View } from 'react-native'
import { restart } from '@/app/start/restart'
import { whenIdle } from '@/platform/app-life/idle'
import { isCodeOutdated } from '@/platform/app-life/import-code'
import { UnavailableScreen } from './UnavailableScreen'

type Screen = ComponentType<any>
type Options = {
  /** Few people open it, so it is not loaded ahead. */
  isRare?: boolean
}

/** Most screens load faster, and a spinner that is visible for a moment only flickers. */
const SPINNER_DELAY = 500
const RETRY_PAUSE = 2000

const waiting: (() => Promise<unknown>)[] = []

/** For code that the first screen does not need: `prefetchScreens` loads it. */
export const fetchLater = (load: () => Promise<unknown>) => void waiting.push(load)

/**
 * A screen, exported under `name`, whose code is loaded when it is first opened or before that by `prefetchScreens`.
 * Once loaded it renders at once, without the empty frame of `React.lazy`.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, Screen>>,
  name: Name,
  { isRare = false }: Options = {},
): Screen {
  let loaded: Screen | undefined
  let loading: Promise<Screen> | undefined
  const fetchOnce = () =>
    (loading ??= load().then(
      file => (loaded = file[name]),
      error => {
        loading = undefined
        throw error
      },
    ))
  if (!isRare) fetchLater(fetchOnce)

  return function LazyScreen(props: object) {
    const [Ready, setReady] = useState(() => loaded)
    const [isSlow, setIsSlow] = useState(false)
    const [failure, setFailure] = useState<Error | null>(null)
    const [attempt, setAttempt] = useState(1)

    useEffect(() => {
      if (Ready) return
      let isOpen = true
      let retry: ReturnType<typeof setTimeout>
      const slow = setTimeout(() => setIsSlow(true), SPINNER_DELAY)
      const fail = (error: Error) => {
        if (!isOpen) return
        setFailure(error)
        // This happens in browsers only, without a connection. Once that is back, the screen opens by itself. During
        // development it is mostly a mistake in the screen's code.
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
      if (isCodeOutdated()) return restart()
      setFailure(null)
      setAttempt(attempt + 1)
    }
    if (Ready) return <Ready {...props} />
    if (failure) return <UnavailableScreen error={__DEV__ ? failure : undefined} onTryAgain={tryAgain} />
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
