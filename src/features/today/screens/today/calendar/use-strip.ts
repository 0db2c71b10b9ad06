import { useEffect, useLayoutEffect, useRef, useState, type RefObject } from 'react'
import { formatDate, today } from '@/core/dates/date'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { inBackground } from '@/features/habits/state/background'
import { fetchCalendarProgress } from '@/features/habits/state/calendar-actions'
import { getActiveDay } from '@/features/habits/state/calendar-selectors'
import { selectDateCreationFirstHabit } from '@/features/habits/state/selectors'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { lastDayOf, moveToToday, openStrip, restOn, type Strip } from './strip'

/** Which weeks the strip holds, and the progress of their days. */
export function useStrip(list: RefObject<SnapListHandle | null>, showDay: (day: string) => void) {
  const dispatch = useAppDispatch()
  const firstDate = useAppSelector(selectDateCreationFirstHabit)
  const activeDay = useAppSelector(getActiveDay)
  const hasAccount = useAppSelector(state => Boolean(state.user.id))
  const firstDay = formatDate(firstDate)
  const [strip, setStrip] = useState(() => openStrip(today(), firstDay))

  const loadProgress = useLatestCallback((from: string, to: string) => {
    const now = today()
    if (hasAccount && from <= now) inBackground(dispatch(fetchCalendarProgress(from, to < now ? to : now)))
  })
  const loadWeeks = (weeks: string[]) => {
    if (weeks.length) loadProgress(weeks[0], lastDayOf(weeks[weeks.length - 1]))
  }
  const change = (next: Strip) => {
    if (next === strip) return
    setStrip(next)
    loadWeeks(next.weeks.filter(week => !strip.weeks.includes(week)))
  }

  useLayoutEffect(() => {
    if (strip.move) list.current?.scrollTo(strip.page, strip.move === 'glide')
  }, [list, strip])

  const followFirstDay = useLatestCallback((isMoved: boolean) => {
    const next = isMoved ? openStrip(today(), firstDay) : strip
    if (isMoved) setStrip(next)
    if (isMoved && activeDay < firstDay) showDay(firstDay)
    loadWeeks(next.weeks)
  })
  const lastFirstDay = useRef(firstDay)
  useEffect(() => {
    const isMoved = lastFirstDay.current !== firstDay
    lastFirstDay.current = firstDay
    followFirstDay(isMoved)
    // Also when only the record of the first habit was replaced: its days may count anew.
  }, [firstDate, firstDay, followFirstDay])

  return {
    strip,
    loadProgress,
    rest: useLatestCallback((page: number) => change(restOn(strip, page, firstDay))),
    goToToday: useLatestCallback(() => change(moveToToday(strip, today()))),
  }
}
