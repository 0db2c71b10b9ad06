/*
 * Counts the starts of the app in storage and shares the result through `sessionInfo`, which
 * `trackEvent` reads for its session parameters. `startSession` fills `sessionInfo` before it
 * reports anything, because events sent earlier would carry the text "null". A count of 0 also
 * founds the cohort, whose first day later starts use to work out the retention day.
 */
import { parseDate, addDays, daysBetween, startOfWeek, today } from '@/core/dates/date'
import { storage } from '@/platform/storage/storage'
import { userProps } from './device/user-props'
import { tellTrackers } from './hub'
import { sessionInfo } from './session-info'
import { trackEvent } from './track-event'

const NUMBER_KEY = '@PRNA/SESSION_NUMBER'
const COHORT_KEY = '@PRNA/COHORT_DATE'
const DAY_MS = 86_400_000
const MONDAY = 1

/** Counts this start of the app and reports it. Never rejects. */
export async function startSession() {
  try {
    const [number, cohortDate] = await Promise.all([countSession(), readCohortDate()])
    sessionInfo.number = number
    if (cohortDate) sessionInfo.retentionDay = getRetentionDay(cohortDate)
    tellTrackers('setUserProperty', 'session_number', (number ?? 0) + 1)
    // Awaited so that "session_first" and the cohort properties go out before "session_started".
    if (number === 0) await startCohort()
    trackEvent('session', 'started')
    storage.setItem(NUMBER_KEY, JSON.stringify(number)).catch(() => undefined)
  } catch {
    // A device without working storage counts no sessions.
  }
}

async function countSession() {
  try {
    const stored = await storage.getItem(NUMBER_KEY)
    if (stored === null) return 0
    const number: unknown = JSON.parse(stored)
    // A stored 4 gives 5. A stored null comes from a start that could not read its number;
    // counting goes on from 1 then, so that no second cohort is founded.
    return typeof number === 'number' ? number + 1 : number === null ? 1 : null
  } catch {
    return null
  }
}

async function readCohortDate() {
  const [stored, properties] = await Promise.all([storage.getItem(COHORT_KEY).catch(() => null), userProps.fetch()])
  // Without a stored day the user properties may still know it; an empty result leaves the
  // retention day null.
  return stored || String(properties.cohort_date ?? '')
}

/** Counts whole periods of 24 hours, so it is one day less after the clocks have gone forward. */
const getRetentionDay = (cohortDate: string) =>
  Math.floor((parseDate(today()).getTime() - parseDate(cohortDate).getTime()) / DAY_MS) || 0

async function startCohort() {
  const cohort = getCohortInfo(today())
  sessionInfo.retentionDay = 0
  trackEvent('session', 'first', cohort)
  for (const [name, value] of Object.entries(cohort)) {
    if (value) tellTrackers('setUserProperty', name, String(value))
  }
  await storage.setItem(COHORT_KEY, cohort.cohort_date).catch(() => undefined)
}

/** The week is that of ISO 8601; the month counts from 0. */
export function getCohortInfo(day: string) {
  const date = parseDate(day)
  // A week belongs to the year of its Thursday: for 2024-12-30 that is 2025-01-02, day 2, hence
  // week 1.
  const thursday = addDays(startOfWeek(day, MONDAY), 3)
  const dayOfYear = (of: string) => daysBetween(`${of.slice(0, 4)}-01-01`, of) + 1
  return {
    cohort_day: dayOfYear(day),
    cohort_week: Math.ceil(dayOfYear(thursday) / 7),
    cohort_month: date.getMonth(),
    cohort_year: date.getFullYear(),
    cohort_date: day,
  }
}
