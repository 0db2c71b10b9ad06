import { useEffect, useLayoutEffect, useRef, useState, type RefObject } from 'react'
import type { AppThunk } from '@/app/store/state'
import { getIsConnected } from '@/core/app-status/selectors'
import { addDays, formatDate, today } from '@/core/dates/date'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { fetchCalendarProgress } from '@/features/habits/state/calendar-actions'
import { getActiveDay } from '@/features/habits/state/calendar-selectors'
import { selectDateCreationFirstHabit } from '@/features/habits/state/selectors'
import { whenCalm } from '@/platform/app-life/idle'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { lastDayOf, openStrip, extendToToday, extendAround, weekOf, type Strip } from './strip'

/** Read on demand instead of selected, so that another day doesn't re-render the whole list. */
const readActiveDay = (): AppThunk<string> => (_, getState) => getActiveDay(getState())

/** The weeks of the calendar, its scroll position, and loading the progress of its days. */
export function useStrip(
  list: RefObject<SnapListHandle | null>,
  showDay: (day: string) => void,
  onJump: (week: string) => void,
) {
  const dispatch = useAppDispatch()
  const firstDate = useAppSelector(selectDateCreationFirstHabit)
  const hasAccount = useAppSelector(state => Boolean(state.user.id))
  const isConnected = useAppSelector(getIsConnected)
  const firstDay = formatDate(firstDate)
  const [opened] = useState(() => openStrip(today(), firstDay))
  const strip = useRef(opened)
  const [weeks, setWeeks] = useState(opened.weeks)

  /** First and last day of failed requests. The next request includes them, at the latest when the connection is back. */
  const missed = useRef<string[]>([])
  const loadProgress = useLatestCallback((from: string, to: string) => {
    const now = today()
    if (!hasAccount || from > now) return
    const days = [from, to < now ? to : now, ...missed.current].sort()
    const ends = [days[0], days[days.length - 1]]
    missed.current = []
    dispatch(fetchCalendarProgress(ends[0], ends[1])).catch(() => missed.current.push(...ends))
  })
  useEffect(() => {
    if (isConnected && missed.current.length) loadProgress(today(), today())
  }, [isConnected, loadProgress])
  const change = (next: Strip) => {
    const { loaded } = strip.current
    strip.current = next
    if (next.loaded < loaded) loadProgress(next.loaded, addDays(loaded, -1))
    setWeeks(next.weeks)
  }

  /** A scroll to today that waits until the new weeks are rendered. */
  const pendingScroll = useRef<{ isAnimated: boolean } | null>(null)
  const scrollToWeek = useLatestCallback((isAnimated: boolean = true) => {
    const page = strip.current.weeks.indexOf(weekOf(today()))
    if (strip.current.weeks !== weeks) return void (pendingScroll.current = { isAnimated })
    list.current?.scrollTo(page, isAnimated)
    // The list may already be at this offset, and then it reports no scrolling.
    if (!isAnimated) onJump(weeks[page])
  })
  useLayoutEffect(() => {
    const { current } = pendingScroll
    pendingScroll.current = null
    if (current) scrollToWeek(current.isAnimated)
  }, [weeks, scrollToWeek])

  const followFirstDay = useLatestCallback((isMoved: boolean) => {
    if (isMoved) {
      strip.current = openStrip(today(), firstDay)
      setWeeks(strip.current.weeks)
      scrollToWeek(false)
      if (dispatch(readActiveDay()) < firstDay) showDay(firstDay)
    }
    // Let stored data render first.
    void whenCalm().then(() => loadProgress(strip.current.loaded, lastDayOf(weekOf(today()))))
  })
  const lastFirstDay = useRef(firstDay)
  useEffect(() => {
    const isMoved = lastFirstDay.current !== firstDay
    lastFirstDay.current = firstDay
    followFirstDay(isMoved)
    // `firstDate` is a new object when the first habit's record was replaced; its progress may have changed.
  }, [firstDate, firstDay, followFirstDay])

  return {
    weeks,
    startPage: opened.weeks.indexOf(weekOf(today())),
    loadProgress,
    rest: useLatestCallback((page: number) => change(extendAround(strip.current, page))),
    goToToday: useLatestCallback((isAnimated: boolean = true) => {
      change(extendToToday(strip.current, today()))
      scrollToWeek(isAnimated)
    }),
  }
}
