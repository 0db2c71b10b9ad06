/*
 * Plays four openings of the catalogue in a row, each fed with the opening time and badges that
 * the previous one returned.
 */
import { aCatalogueHabit } from '../../../../testing/habits'
import { openList, type NewBadges } from './new-badges'
import type { CatalogueHabit } from './records'

test('an item that joined the catalogue since the last opening is new until the third day begins', () => {
  const old = aCatalogueHabit(1)
  const undated = { ...aCatalogueHabit(3), created_at: undefined }
  // A UTC date just after the first opening in local time.
  const added = { ...aCatalogueHabit(2), created_at: new Date(2026, 2, 2, 9, 30).toISOString().slice(0, 19) }
  let last: string | null = null
  let badges: NewBadges = {}
  const open = (now: Date, ...items: CatalogueHabit[]) => {
    const list = openList(now, last, badges, { 1: items })
    last = list.opening
    return (badges = list.badges)
  }
  expect(open(new Date(2026, 2, 2, 9), old)).toEqual({})
  // The undated item gets no badge. The added one gets 2 March plus three days, and at 01:00 on 5
  // March that end has passed.
  expect(open(new Date(2026, 2, 2, 10), old, undated, added)).toEqual({ 2: '2026-03-05' })
  expect(open(new Date(2026, 2, 4, 23), old, added)).toEqual({ 2: '2026-03-05' })
  expect(open(new Date(2026, 2, 5, 1), old, added)).toEqual({})
})
