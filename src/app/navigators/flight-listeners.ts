import { endFlight } from '@/ui/shared-elements/flight-layer'
import { fetchLater } from './lazy-screen'

let flights: typeof import('./flights') | undefined
fetchLater(async () => {
  flights = await import('./flights')
})

type Route = Parameters<typeof import('./flights').startSharedElements>[0]

/** For a stack whose screens share parts. Until the code for that is there, cards come and go without them. */
export const listenForFlights = ({ route }: { route: Route }) => ({
  transitionStart: ({ data }: { data: { closing: boolean } }) => flights?.startSharedElements(route, data.closing),
  transitionEnd: () => endFlight(route.key),
})
