import { useLayoutEffect, type ReactNode } from 'react'
import { beginTransition } from '@/platform/app-life/transitions'

type Event = 'transitionStart' | 'transitionEnd'
type Props = {
  navigation: { isFocused: () => boolean; addListener: (event: Event, listener: () => void) => () => void }
  children: ReactNode
}

/** Lets others wait until the screen has arrived, or has gone. */
export function CountedScreen({ navigation, children }: Props) {
  useLayoutEffect(() => {
    // An opened screen always comes in, but the navigator says so only after the screen has begun to work.
    let end = navigation.isFocused() ? beginTransition() : () => {}
    const stopListening = [
      navigation.addListener('transitionStart', () => {
        end()
        end = beginTransition()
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
