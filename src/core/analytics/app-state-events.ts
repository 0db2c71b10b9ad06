import { watchAppState } from '@/platform/app-life/app-state'
import { trackEvent } from './track-event'

const isOpen = (state?: string) => state === 'active' || state === 'inactive'

/** Reports when the app leaves the screen and when it returns. */
export function reportAppState() {
  let last: string | undefined
  watchAppState(state => {
    if (last === 'background' && isOpen(state)) trackEvent('app', 'foreground')
    if (isOpen(last) && state === 'background') trackEvent('app', 'background')
    last = state
  })
}
