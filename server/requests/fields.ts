/*
 * Zod schemas which the request handlers combine into their own bodies and queries. Narrower
 * schemas build on wider ones, so a changed limit reaches all that derive from it. Those for
 * queries start from text and turn it into numbers or booleans.
 */
import * as z from 'zod'
import { LIMITS } from '../limits.ts'
import { toDate, toDay, WEEKDAYS } from '../rules/days.ts'

/** Schemas for fields of requests. Invalid values are refused, never corrected. */

export const shortText = z.string().max(LIMITS.shortTextLength)
export const text = z.string().max(4000)
export const longText = z.string().max(20_000)
export const id = z.int().positive()
/**
 * Trimmed and lowercased during parsing, so handlers see one spelling of an address however it was
 * typed.
 */
export const email = text.trim().toLowerCase()
export const newEmail = email.regex(/^\S+@\S+$/, 'is no e-mail address')
export const password = text.min(8)

export const shortList = <Item extends z.ZodType>(item: Item) => z.array(item).max(LIMITS.listItems)

/** Stored without further validation, so at least its length is limited. */
export const record = z
  .record(z.string(), z.unknown())
  .refine(fields => JSON.stringify(fields).length <= 20_000, 'is too long')

/**
 * The way to a day number and back must give the same date, which a day such as 2026-02-30 cannot
 * do. The slice lets datetimes share this check.
 */
const isRealDate = (date: string) => toDay(date) >= toDay('0001-01-01') && toDate(toDay(date)) === date.slice(0, 10)

export const date = z
  .string()
  .regex(/^\d{4}-\d\d-\d\d$/)
  .refine(isRealDate, 'is no date')
export const datetime = z
  .string()
  .regex(/^\d{4}-\d\d-\d\d ([01]\d|2[0-3]):[0-5]\d:[0-5]\d$/)
  .refine(isRealDate, 'is no date')
export const time = z.string().regex(/^([01]\d|2[0-3]):[0-5]\d$/)
/** Hours ahead of UTC. */
export const timeZone = z.int().min(-12).max(14)
export const weekday = z.enum(WEEKDAYS)

/** Values in a query are always texts. */
export const queryNumber = z
  .string()
  .regex(/^\d{1,15}$/)
  .transform(Number)
/**
 * Zero passes as a queryNumber but is refused by id. With 15 digits at most, the number is still
 * exact.
 */
export const queryId = queryNumber.pipe(id)
export const queryBoolean = z.enum(['true', 'false']).transform(value => value === 'true')

/**
 * Both ends count as days. With maxDays 7, the 1st to the 7th differ by 6 and pass; the 1st to the
 * 8th differ by 7 and are refused. Handlers receive day numbers, not texts.
 */
export const dateRange = (maxDays: number) =>
  z
    .object({ start_date: date.transform(toDay), end_date: date.transform(toDay) })
    .refine(({ start_date, end_date }) => start_date <= end_date, 'is no range of days')
    .refine(({ start_date, end_date }) => end_date - start_date < maxDays, `has more than ${maxDays} days`)
