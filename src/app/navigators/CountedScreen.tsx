import { useLayoutEffect, type ReactNode } from 'react'
import { beginTransition } from '@/platform/app-life/transitions'

type Event = 'transitionStart' | 'transitionEnd'
type Props = {
  navigation: { isFocused: () => boolean; addListener: (event: Event, listener: () => void) => () => void }
  children: ReactNode
}

/** Counts the screen's transitions as running, so that other code can wait until they have ended. */
export function CountedScreen({ navigation, children }: Props) {
  useLayoutEffect(() => {
    // Opening always starts a transition, but the navigator emits its event only after the screen's first effects.
    let end = navigation.isFocused() ? beginTransition() : () => {}
    const stopListening = [
      navigation.addListener('transitionStart', () => {
        const endFormer = end
        // The next one begins first: in between, no transition would be running, and all that waits would start.
        end = beginTransition()
        endFormer()
      }),
      navigation.addListener('transitionEnd', () => end()),
    ]
    return () => {
      stopListening.forEach(stop => stop())
      end()
    }
  }, [navigation])
  return children
}
