import { useEffect, useRef, useState } from 'react'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Whether the promise of a press is pending, for at most `limit` milliseconds (0: no limit). Ignores its result. */
export function usePendingPress(limit: number, onChange?: ((isPending: boolean) => void) | null) {
  const [isPending, setIsPending] = useState(false)
  const report = useLatestCallback((value: boolean) => {
    onChange?.(value)
    setIsPending(value)
  })
  const forget = useRef(() => {})
  useEffect(() => () => forget.current(), [])

  const waitFor = (work: PromiseLike<unknown>) => {
    forget.current()
    let isOver = false
    const end = () => {
      if (isOver) return
      forget.current()
      report(false)
    }
    const timer = limit > 0 ? setTimeout(end, limit) : undefined
    forget.current = () => {
      isOver = true
      clearTimeout(timer)
    }
    report(true)
    work.then(end, end)
  }
  return [isPending, waitFor] as const
}
