/*
 * Keeps the day of the month as state and reads it anew whenever `watchDay` calls back.
 */
import { useEffect, useState } from 'react'
import { watchDay } from '@/core/dates/watch-day'

export function useDayOfMonth() {
  const [day, setDay] = useState(() => new Date().getDate())
  useEffect(() => watchDay(() => setDay(new Date().getDate())), [])
  return day
}
