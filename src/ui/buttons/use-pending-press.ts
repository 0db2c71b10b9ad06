import { useState } from 'react'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Whether the promise of a press is pending, for at most `limit` milliseconds (0: no limit). Ignores its result. */
export function usePendingPress(limit: number, onChange?: ((isPending: boolean) => void) | null) {
  const [isPending, setIsPending] = useState(false)
  const report = useLatestCallback((value: boolean) => {
    onChange?.(value)
    setIsPending(value)
  })

  const waitFor = async (work: PromiseLike<unknown>) => {
    report(true)
    let timer: ReturnType<typeof setTimeout> | undefined
    const timeOut = new Promise<void>(resolve => {
      if (limit > 0) timer = setTimeout(resolve, limit)
    })
    await Promise.race([work, timeOut]).catch(() => undefined)
    clearTimeout(timer)
    report(false)
  }
  return [isPending, waitFor] as const
}
