import type { NavigationProp } from '@react-navigation/native'
import { startTransition, useEffect, useState } from 'react'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { getActiveDay } from '@/features/habits/state/calendar-selectors'
import { selectIsGoalCompleted } from '@/features/habits/state/goal-selectors'

type Navigation = Pick<NavigationProp<Record<string, object>>, 'addListener' | 'isFocused'>

const look = (state: AppState) => ({ day: getActiveDay(state), isGoalOpen: !selectIsGoalCompleted(state) })

/**
 * How far the sheet has come. It comes in parts, so that it sets off at once: first its head, which is seen first, then
 * the days. Mostly it was made ready before; it then follows Today until it is opened, and from there on stays with the
 * day and the badge that it began with.
 */
export function useOpening(navigation: Navigation) {
  const { getState, subscribe } = useStore<AppState>()
  const [beginning, setBeginning] = useState(() => look(getState()))
  const [isOpened, setIsOpened] = useState(() => navigation.isFocused())
  const [isComing, setIsComing] = useState(false)
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    if (isOpened) return
    const follow = () =>
      setBeginning(before => {
        const now = look(getState())
        return now.day === before.day && now.isGoalOpen === before.isGoalOpen ? before : now
      })
    const stops = [
      subscribe(() => startTransition(follow)),
      navigation.addListener('focus', () => {
        follow()
        setIsOpened(true)
      }),
    ]
    return () => stops.forEach(stop => stop())
  }, [isOpened, navigation, getState, subscribe])
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsComing(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  useEffect(
    () => navigation.addListener('transitionEnd' as 'focus', () => startTransition(() => setIsReady(true))),
    [navigation],
  )
  return { beginning, isOpened, isComing, isReady }
}
