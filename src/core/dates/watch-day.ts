import { watchAppState } from '@/platform/app-life/app-state'

const untilMidnight = () => {
  const now = new Date()
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1).getTime() - now.getTime()
}

/** Tells when a new day has begun: at midnight, or when the app comes back to the front, as timers may sleep with the phone. */
export function watchDay(tell: () => void): () => void {
  let day = new Date().toDateString()
  let timer: ReturnType<typeof setTimeout>
  const look = () => {
    clearTimeout(timer)
    timer = setTimeout(look, untilMidnight())
    const next = new Date().toDateString()
    if (next === day) return
    day = next
    tell()
  }
  const stop = watchAppState(state => state === 'active' && look())
  return () => {
    stop()
    clearTimeout(timer)
  }
}
