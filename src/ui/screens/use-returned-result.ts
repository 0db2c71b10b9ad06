import { useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import type { ScreenResult } from '@/core/navigation/route-params'
import type { RouteName } from '@/core/navigation/routes'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/**
 * A screen that closes writes its result into the route parameters of the screen below, where it stays. Call the
 * returned function on focus: it returns the parameters if they are new, and null if they were handled before.
 */
export function useReturnedResult<Params extends object>() {
  const params = useRoute().params as Params | undefined
  const handled = useRef<Params | undefined | null>(null)
  return useLatestCallback((): Partial<Params> | null => {
    if (params === handled.current) return null
    handled.current = params
    return params ?? {}
  })
}

export type NavigateWithPromise = (
  routeName: RouteName,
  params: object,
) => Promise<ScreenResult<{ value?: string }> | null>

/** Opens another screen and waits until the person is back. Resolves to its result, or to null if it wasn't finished. */
export function useNavigateWithPromise(): NavigateWithPromise {
  const navigation = useNavigation()
  const takeResult = useReturnedResult<{ result: ScreenResult }>()
  const comeBack = useRef<() => void>(undefined)
  useEffect(() => navigation.addListener('focus', () => comeBack.current?.()), [navigation])

  return useCallback(
    async (routeName, params) => {
      // There may still be the result of an earlier screen.
      takeResult()
      await new Promise<void>(resolve => {
        comeBack.current = resolve
        navigationService.navigate<string>(routeName, { ...params })
      })
      const result = takeResult()?.result
      return result?.route === routeName && result.finished ? result : null
    },
    [takeResult],
  )
}
