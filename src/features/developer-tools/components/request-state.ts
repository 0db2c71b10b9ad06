/*
 * Derives the duration, status text and colours of a logged request. A request counts as finished
 * once it has an `endTime`; until then `useDuration` re-renders its component on a timer.
 */
import { useEffect, useState } from 'react'
import type { RequestLogEntry } from '@/core/app-status/slice'
import { parseDate } from '@/core/dates/date'
import { COLORS } from '@/ui/theme/colors'

/**
 * Both values are in milliseconds.
 */
const REFRESH = 250
const SLOW = 1000

/** How long a request took, or has taken so far. */
export function useDuration({ startDateTime, endTime }: RequestLogEntry): number {
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    if (endTime) return
    const timer = setInterval(() => setNow(Date.now()), REFRESH)
    return () => clearInterval(timer)
  }, [endTime])
  // A finished request ignores `now`, so its duration stays fixed.
  return (endTime ? parseDate(endTime).getTime() : now) - parseDate(startDateTime).getTime()
}

/**
 * Exactly 1000 is not yet slow; 1001 is.
 */
export const getDurationColor = (duration: number) => (duration > SLOW ? { color: COLORS.BROWNISH_ORANGE } : null)

export const getStatusText = ({ status, endTime }: RequestLogEntry) =>
  `Status: ${status ?? (endTime ? 'no answer' : 'In process')}`

/**
 * Any finished request without status 200 turns red, including 201 or no status at all; an open
 * one keeps the default colour.
 */
export const getStatusColor = ({ status, endTime }: RequestLogEntry) =>
  endTime && status !== 200 ? { color: COLORS.RED } : null
