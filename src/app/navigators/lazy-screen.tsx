import React, { type ComponentType } from 'react'
import { View } from 'react-native'

type Screen = ComponentType<any>
type Loader = () => Promise<Screen>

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

  const Suspended = React.lazy(() => fetchOnce().then(screen => ({ default: screen })))
  return function LazyScreen(props: object) {
    const [Ready] = React.useState(() => loaded)
    if (Ready) return <Ready {...props} />
    return (
      <React.Suspense fallback={<View style={{ flex: 1 }} />}>
        <Suspended {...props} />
      </React.Suspense>
    )
  }
}

/** Fetches the other screens one after another while the person looks at the first one. */
export async function prefetchScreens() {
  for (const load of waiting.splice(0)) await load().catch(() => undefined)
}
