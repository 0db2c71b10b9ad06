import { useCallback, useEffect, useRef, useState } from 'react'
import { Animated, type View } from 'react-native'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { afterTransitions } from '@/platform/app-life/transitions'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { WINDOW } from '@/ui/theme/dimensions'

type Id = TodayItem['id']
/** Registers the round part of a card, in the grid or in the carousel of big cards. */
export type RefNode = (id: Id, view: View | null, isMany: boolean) => void
type Place = { x: number; y: number; width: number; height: number }
export type Flight = { id: Id; from: Place; to: Place }

const DURATION = 300

/** Animates the change between the big cards and the grid: each card moves from its old to its new position. */
export function useTransition(isMany: boolean, setDisabledChangeMode: (isDisabled: boolean) => void) {
  const [isSettledMany, setIsSettledMany] = useState(isMany)
  const [flights, setFlights] = useState<Flight[]>([])
  const [animValuePosition] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  const layer = useRef<View>(null)
  const cards = useRef({ big: new Map<Id, View>(), many: new Map<Id, View>() }).current
  const setDisabled = useLatestCallback(setDisabledChangeMode)

  // Switching back during the transition shows the old layout at once.
  const isTransition = isMany !== isSettledMany

  useEffect(() => {
    if (!isTransition) return
    let isCurrent = true
    const fly = async () => {
      const [from, to] = isMany ? [cards.big, cards.many] : [cards.many, cards.big]
      const found = await findFlights(layer.current, from, to)
      if (!isCurrent) return
      setFlights(found)
      await controller.start(timing(animValuePosition, { toValue: 1, duration: DURATION }))
      if (isCurrent) setIsSettledMany(isMany)
    }
    setDisabled(true)
    const cancel = afterTransitions(() => void fly())
    return () => {
      isCurrent = false
      cancel()
      controller.stop()
      animValuePosition.setValue(0)
      setFlights([])
      setDisabled(false)
    }
  }, [isTransition, isMany, cards, controller, animValuePosition, setDisabled])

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

/** Only cards that are rendered in both layouts are animated, and only those that are visible in one of them. */
async function findFlights(layer: View | null, from: Map<Id, View>, to: Map<Id, View>): Promise<Flight[]> {
  if (!layer) return []
  const origin = await measure(layer)
  const measureWithin = async (view: View) => {
    const { x, y, ...size } = await measure(view)
    return { ...size, x: x - origin.x, y: y - origin.y }
  }
  const ids = [...from.keys()].filter(id => to.has(id))
  const flights = ids.map(async id => {
    const [start, end] = await Promise.all([from.get(id)!, to.get(id)!].map(measureWithin))
    return { id, from: start, to: end }
  })
  return (await Promise.all(flights)).filter(flight => isInSight(flight.from) || isInSight(flight.to))
}

const measure = (view: View) =>
  new Promise<Place>(resolve => view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })))

const isInSight = ({ x, width }: Place) => x + width > 0 && x < WINDOW.width
