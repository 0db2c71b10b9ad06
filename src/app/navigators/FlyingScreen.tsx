import { useLayoutEffect, type ReactNode } from 'react'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { Focused } from '@/ui/lists/use-no-keys-while-covered'
import { endFlight } from '@/ui/shared-elements/flight-layer'
import { SharedScreen } from '@/ui/shared-elements/SharedScreen'
import type { startSharedElements } from './flights'
import { fetchLater } from './lazy-screen'

let flights: typeof import('./flights') | undefined
fetchLater(async () => {
  flights = await import('./flights')
})

type Listener = (event: { data: { closing: boolean } }) => void
type Props = {
  navigation: { addListener: (event: 'transitionStart' | 'transitionEnd', listener: Listener) => () => void } & Focused
  route: Parameters<typeof startSharedElements>[0]
  children: ReactNode
}

/** Runs the shared-element transitions of a screen. Until their code is loaded, only the card itself is animated. */
export function FlyingScreen({ navigation, route, children }: Props) {
  const start = useLatestCallback<Parameters<Listener>, void>(({ data }) =>
    flights?.startSharedElements(route, data.closing),
  )
  // `screenListeners` of the navigator are not called for a screen that closes.
  useLayoutEffect(() => {
    const stopListening = [
      navigation.addListener('transitionStart', start),
      navigation.addListener('transitionEnd', () => endFlight(route.key)),
    ]
    return () => stopListening.forEach(stop => stop())
  }, [navigation, route.key, start])
  return (
    <SharedScreen route={route} navigation={navigation}>
      {children}
    </SharedScreen>
  )
}
