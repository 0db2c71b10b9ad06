import { useLayoutEffect, type ReactNode } from 'react'
import { beginTransition } from '@/platform/app-life/transitions'

type Event = 'transitionStart' | 'transitionEnd'
type Props = {
  navigation: { addListener: (event: Event, listener: () => void) => () => void }
  children: ReactNode
}

/** Lets others wait until the screen has arrived, or has gone. */
export function CountedScreen({ navigation, children }: Props) {
  useLayoutEffect(() => {
    let end: (() => void) | undefined
    const stopListening = [
      navigation.addListener('transitionStart', () => {
        end?.()
        end = beginTransition(); console.warn('TS', performance.now()|0)
      }),
      navigation.addListener('transitionEnd', () => { console.warn('TE', performance.now()|0); end?.() }),
    ]
    return () => {
      stopListening.forEach(stop => stop())
      end?.()
    }
  }, [navigation])
  return children
}
