import { useCallback, useEffect, useRef, useState } from 'react'
import { Animated, type View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { getHasMoreThenOneHabit } from '@/features/habits/state/getters'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { afterTransitions } from '@/platform/app-life/transitions'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { isInSight, measureWithin, type Place } from './places'

type Id = TodayItem['id']
/** Takes the round part of a card, in the grid or in the row of big cards. */
export type RefNode = (id: Id, view: View | null, isMany: boolean) => void
export type Flight = { id: Id; from: Place; to: Place }

const DURATION = 300

/** Changes between the one big card and the grid: each card flies from its old place to its new one. */
export function useTransition(isWanted: boolean, setDisabledChangeMode: (isDisabled: boolean) => void) {
  const isMany = useAppSelector(getHasMoreThenOneHabit) && isWanted
  const [isSettledMany, setIsSettledMany] = useState(isMany)
  const [flights, setFlights] = useState<Flight[]>([])
  const [animValuePosition] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  const layer = useRef<View>(null)
  const cards = useRef({ big: new Map<Id, View>(), many: new Map<Id, View>() }).current
  const tellDisabled = useLatestCallback(setDisabledChangeMode)

  // Whoever changes the mind on the way sees the old layout again at once.
  const isTransition = isMany !== isSettledMany

  useEffect(() => {
    if (!isTransition) return
    let isWantedStill = true
    const fly = async () => {
      const [from, to] = isMany ? [cards.big, cards.many] : [cards.many, cards.big]
      const found = await findFlights(layer.current, from, to)
      if (!isWantedStill) return
      setFlights(found)
      await controller.start(timing(animValuePosition, { toValue: 1, duration: DURATION }))
      if (isWantedStill) setIsSettledMany(isMany)
    }
    tellDisabled(true)
    const cancel = afterTransitions(() => void fly())
    return () => {
      isWantedStill = false
      cancel()
      controller.stop()
      animValuePosition.setValue(0)
      setFlights([])
      tellDisabled(false)
    }
  }, [isTransition, isMany, cards, controller, animValuePosition, tellDisabled])

  const handleRefNode = useCallback<RefNode>(
    (id, view, isInGrid) => {
      const known = isInGrid ? cards.many : cards.big
      if (view) known.set(id, view)
      else known.delete(id)
    },
    [cards],
  )
  return { isMany, isTransition, animValuePosition, flights, layer, handleRefNode }
}

/** Only cards that both layouts have drawn can fly. */
async function findFlights(layer: View | null, from: Map<Id, View>, to: Map<Id, View>): Promise<Flight[]> {
  const ids = [...from.keys()].filter(id => to.has(id))
  if (!layer || !ids.length) return []
  const places = await measureWithin(layer, [...ids.map(id => from.get(id)!), ...ids.map(id => to.get(id)!)])
  return ids.map((id, i) => ({ id, from: places[i], to: places[i + ids.length] })).filter(isInSight)
}
