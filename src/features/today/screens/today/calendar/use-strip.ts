import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { View } from 'react-native'
import { getIsConnected } from '@/core/app-status/selectors'
import { addDays, formatDate, today } from '@/core/dates/date'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { fetchCalendarProgress } from '@/features/habits/state/calendar-actions'
import { getActiveDay } from '@/features/habits/state/calendar-selectors'
import { selectDateCreationFirstHabit } from '@/features/habits/state/selectors'
import { whenCalm } from '@/platform/app-life/idle'
import { whileLaidOut } from '@/platform/frame/covered-screen'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { lastDayOf, openStrip, extendTo, extendAround, weekOf, type Strip } from './strip'

/** The weeks of the calendar, its scroll position, and loading the progress of its days. */
export function useStrip(showDay: (day: string) => void) {
  const dispatch = useAppDispatch()
  const activeDay = useAppSelector(getActiveDay)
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

  const view = useRef<View>(null)
  const list = useRef<SnapListHandle>(null)
  const [weekInView, setWeekInView] = useState(() => weekOf(today()))
  /** Set to scroll there as soon as the weeks are rendered. */
  const [target, setTarget] = useState({ week: weekInView, isAnimated: false })
  useLayoutEffect(() => {
    const page = strip.current.weeks.indexOf(target.week)
    whileLaidOut(view.current, () => list.current?.scrollTo(page, target.isAnimated))
  }, [target])
  const goToDay = useLatestCallback((day: string, isAnimated: boolean = false) => {
    const week = weekOf(day)
    change(extendTo(strip.current, week))
    setWeekInView(week)
    setTarget({ week, isAnimated })
  })

  // The day may have been chosen elsewhere: in the sheet of a habit, by a tapped reminder, at midnight.
  const followActiveDay = useLatestCallback((day: string) => {
    if (weekOf(day) !== weekInView) goToDay(day)
  })
  useEffect(() => followActiveDay(activeDay), [activeDay, followActiveDay])

  const followFirstDay = useLatestCallback((isMoved: boolean) => {
    if (isMoved) {
      strip.current = openStrip(today(), firstDay)
      goToDay(activeDay)
      if (activeDay < firstDay) showDay(firstDay)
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
    view,
    list,
    weeks,
    weekInView,
    startPage: opened.weeks.indexOf(weekOf(today())),
    loadProgress,
    goToDay,
    rest: useLatestCallback((page: number) => {
      setWeekInView(weeks[page])
      change(extendAround(strip.current, page))
    }),
  }
}
