import { startTransition, useEffect, useState } from 'react'

export type WeekInView = ReturnType<typeof createWeekInView>

/** Which week the strip rests on. A change reaches the two weeks concerned without drawing the list again. */
export function createWeekInView(week: string) {
  const listeners = new Set<() => void>()
  return {
    is: (other: string) => other === week,
    change(next: string) {
      week = next
      listeners.forEach(listener => listener())
    },
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}

/** Keyboards and screen readers pass over the weeks beside the window. */
export function useIsInView(view: WeekInView, week: string) {
  const [isInView, setIsInView] = useState(() => view.is(week))
  useEffect(() => {
    const update = () => startTransition(() => setIsInView(view.is(week)))
    update()
    return view.subscribe(update)
  }, [view, week])
  return isInView
}
