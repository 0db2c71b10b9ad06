import { Animated } from 'react-native'
import { play } from '../film.web'
import type { Curve } from './card-look.web'

export type CardWay = { films: Animation[]; end: Promise<unknown> }

/** The browser moves the card and its shade; `gesture` goes along with them for whoever follows it. */
export function startWay(
  elements: (HTMLElement | null)[],
  pictures: Keyframe[][],
  gesture: Animated.Value,
  to: Curve & { toValue: number },
): CardWay {
  const films = pictures.flatMap((frames, part) => {
    const element = elements[part]
    return element ? play(element, frames, to.duration) : []
  })
  const time = Animated.timing(gesture, { ...to, useNativeDriver: false, isInteraction: false })
  const end = new Promise<unknown>(resolve => time.start(resolve))
  return { films, end: Promise.allSettled([end, ...films.map(film => film.finished)]) }
}
