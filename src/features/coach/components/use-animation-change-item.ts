import { useState } from 'react'
import { Easing, type EasingFunction } from 'react-native'
import { useRunTiming } from './use-run-timing'

type Options<Item> = {
  duration?: number
  easing?: EasingFunction
  /** Whether the new item may replace the shown one without a fade. */
  equals?: (shown: Item, requested: Item) => boolean
  /** Items that don't exist stay hidden. */
  isExist?: (item: Item) => boolean
  /** Called after a fade; `visible` is true after a fade-in. */
  onFinish?: (end: { finished: boolean; visible: boolean; item: Item }) => void
}

type Fade<Item> = {
  shown: Item
  /** 0 or 1 after a complete fade; in between after an interrupted one. */
  value: number
  target: 0 | 1
}

const isSame = <Item>(one: Item, other: Item) => one === other
const isSet = (item: unknown) => Boolean(item)

/** Fades the shown item out before another one replaces it. Render `item` with the opacity `animValue`. */
export function useAnimationChangeItem<Item>(requested: Item, options: Options<Item> = {}) {
  const { duration = 300, easing = Easing.ease, equals = isSame, isExist = isSet, onFinish } = options
  const [inProgress, setInProgress] = useState(false)
  const [fade, setFade] = useState((): Fade<Item> => {
    const start = isExist(requested) ? 1 : 0
    return { shown: requested, value: start, target: start }
  })
  const next = getNext(fade, requested, equals(fade.shown, requested), isExist(fade.shown))
  if (next !== fade) setFade(next)

  const animValue = useRunTiming(
    fade.target,
    { duration, easing },
    {
      onStart: () => setInProgress(true),
      onFinish: ({ finished, value }) => {
        setInProgress(false)
        setFade(current => ({ ...current, value }))
        onFinish?.({ finished, visible: value === 1, item: requested })
      },
    },
  )
  return { animValue, inProgress, item: fade.shown }
}

function getNext<Item>(fade: Fade<Item>, requested: Item, isEqual: boolean, exists: boolean): Fade<Item> {
  const { shown, value, target } = fade
  const isWanted = isEqual && exists
  if (value === 1 && target === 1) {
    if (!isEqual) return { ...fade, target: 0 }
    if (shown !== requested) return { ...fade, shown: requested }
    return exists ? fade : { ...fade, target: 0 }
  }
  if (value === 0 && target === 0) {
    if (shown !== requested) return { ...fade, shown: requested }
    return exists ? { ...fade, target: 1 } : fade
  }
  // A running fade-out is reversed if the shown item is requested again.
  if (value === 1 && isWanted) return { ...fade, value: 0, target: 1 }
  if (value === 0 && !isWanted) return { ...fade, value: 1, target: 0 }
  return fade
}
