import { useCallback, useEffect, useRef, useState } from 'react'

type Wait = { cancel: () => void }

/** Whether the promise of a press is pending, for at most `limit` milliseconds (0: no limit). Ignores its result. */
export function usePendingPress(limit: number, onChange?: ((isPending: boolean) => void) | null) {
  const [isPending, setIsPending] = useState(false)
  const running = useRef<Wait | null>(null)
  const newest = useRef(onChange)
  useEffect(() => {
    newest.current = onChange
  })
  useEffect(() => () => running.current?.cancel(), [])

  const waitFor = useCallback(
    (work: PromiseLike<unknown>) => {
      const report = (value: boolean) => {
        newest.current?.(value)
        setIsPending(value)
      }
      const end = () => {
        if (running.current !== wait) return
        wait.cancel()
        report(false)
      }
      const timer = limit > 0 ? setTimeout(end, limit) : undefined
      const wait: Wait = {
        cancel: () => {
          clearTimeout(timer)
          running.current = null
        },
      }
      running.current = wait
      report(true)
      work.then(end, end)
    },
    [limit],
  )
  return [isPending, waitFor] as const
}
