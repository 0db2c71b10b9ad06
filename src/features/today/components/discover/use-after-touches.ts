import { useEffect, useState } from 'react'
import { afterTouches } from '@/platform/app-life/touches'

/** Follows a value once no finger has moved anything for a moment: whoever swipes on does not look at it yet. */
export function useAfterTouches<Value>(value: Value, rest: number): Value {
  const [followed, setFollowed] = useState(value)
  useEffect(() => {
    if (followed !== value) return afterTouches(() => setFollowed(value), rest)
  }, [followed, value, rest])
  return followed
}
