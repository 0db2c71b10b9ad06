import { watchAppState } from '@/platform/app-life/app-state'

const untilMidnight = () => {
  const now = new Date()
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1).getTime() - now.getTime()
}

/**
 * Calls back when a new day has begun: at midnight, or when the app returns to the foreground, as timers may be
 * suspended.
 */
export function watchDay(onNewDay: () => void): () => void {
  let day = new Date().toDateString()
  let timer: ReturnType<typeof setTimeout>
  const check = () => {
    clearTimeout(timer)
    timer = setTimeout(check, untilMidnight())
    const next = new Date().toDateString()
    if (next === day) return
    day = next
    onNewDay()
  }
  const stop = watchAppState(state => state === 'active' && check())
  return () => {
    stop()
    clearTimeout(timer)
  }
}
