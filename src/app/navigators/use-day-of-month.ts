import { useEffect, useState } from 'react'
import { watchAppState } from '@/platform/app-life/app-state'

const untilMidnight = () => {
  const now = new Date()
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1).getTime() - now.getTime()
}

/** Looks at the clock again at midnight and when the app comes back to the front, as timers may sleep with the phone. */
export function useDayOfMonth() {
  const [day, setDay] = useState(() => new Date().getDate())
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const look = () => {
      clearTimeout(timer)
      setDay(new Date().getDate())
      timer = setTimeout(look, untilMidnight())
    }
    const stop = watchAppState(state => state === 'active' && look())
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [])
  return day
}
