import { useRef } from 'react'
import type { TextInputParams, TextInputResult } from '@/core/navigation/route-params'
import { navigationService } from '@/core/navigation/navigation-service'

/**
 * Passes the text to `callback` first. If that returns something truthy, even a promise, it is responsible for
 * navigating. Otherwise the screen returns to `from` with the result.
 */
export function useTextResult(routeName: string, { from, callback }: TextInputParams) {
  const isLeaving = useRef(false)

  const goBack = (result: TextInputResult) => {
    if (from) navigationService.navigate<string>(from, { from: routeName, result })
    else navigationService.goBack()
  }

  /** Resolves to false if the text was not accepted, for example because saving it has failed. */
  async function finish(value: string): Promise<boolean> {
    const result = { finished: true, route: routeName, value }
    try {
      const answer = callback?.(result)
      if (!answer) goBack(result)
      return answer ? Boolean(await answer) : true
    } catch {
      return false
    }
  }

  async function leave() {
    if (isLeaving.current) return
    isLeaving.current = true
    const result = { finished: false, route: routeName }
    const isTakenOver = await Promise.resolve(callback?.(result)).catch(() => false)
    if (!isTakenOver) goBack(result)
    isLeaving.current = false
  }

  return { finish, leave }
}
