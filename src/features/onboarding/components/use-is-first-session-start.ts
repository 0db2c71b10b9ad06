import { useEffect, useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getIsFirstSessionStart } from '../state/first-session-selectors'

/** Today changes only after the next screen has covered it. */
const COVERING_MS = 300

/** Whether Today invites to the guided first session. */
export function useIsFirstSessionStart() {
  const isStart = useAppSelector(getIsFirstSessionStart)
  const [isStillShown, setIsStillShown] = useState(false)
  useEffect(() => {
    if (isStart) return setIsStillShown(true)
    const timer = setTimeout(setIsStillShown, COVERING_MS, false)
    return () => clearTimeout(timer)
  }, [isStart])
  return isStart || isStillShown
}
