import { useEffect, useState } from 'react'
import { afterTouches } from '@/platform/app-life/touches'

/** Returns the value as of the last pause in touches, so that nothing is re-rendered during repeated swipes. */
export function useAfterTouches<Value>(value: Value, rest: number): Value {
  const [settled, setSettled] = useState(value)
  useEffect(() => {
    if (settled !== value) return afterTouches(() => setSettled(value), rest)
  }, [settled, value, rest])
  return settled
}
