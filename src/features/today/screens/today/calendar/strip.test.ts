/*
 * Checks the strip's pure functions against a fixed today: which weeks a strip lists, how far back
 * its progress counts as loaded, and how scrolling or a late day extends it. Each function returns
 * a strip, so one test carries the result of each scroll into the next.
 */
import { openStrip, extendTo, extendAround, type Strip } from './strip'

// A Thursday; its week begins on the 7th.
const TODAY = '2026-06-11'

test.each([
  ['long ago', '2026-04-18', ['2026-04-12', '2026-06-21', 11], '2026-05-24'],
  ['this week', '2026-06-09', ['2026-06-07', '2026-06-21', 3], '2026-06-07'],
  ['in the future of a clock that was set back', '2026-07-01', ['2026-06-07', '2026-06-21', 3], '2026-06-07'],
])('a first habit %s: which weeks there are, and which are loaded', (_, firstDay, ends, loaded) => {
  const strip = openStrip(TODAY, firstDay)
  expect([strip.weeks[0], strip.weeks.at(-1), strip.weeks.length]).toEqual(ends)
  expect(strip.loaded).toBe(loaded)
})

test('whoever goes back loads two weeks at a time, up to the first habit; whoever goes on finds more', () => {
  let strip = openStrip(TODAY, '2026-04-18')
  const scrollToWeek = (week: string): Partial<Strip> => (strip = extendAround(strip, strip.weeks.indexOf(week)))
  const loaded = ['2026-05-31', '2026-05-24', '2026-05-17', '2026-05-03', '2026-04-12'].map(
    week => scrollToWeek(week).loaded,
  )
  // May 31st is next to the loaded 24th, so loading moves two weeks back to the 10th. The 24th is
  // then two weeks from that edge and changes nothing.
  expect(loaded).toEqual(['2026-05-10', '2026-05-10', '2026-04-26', '2026-04-12', '2026-04-12'])
  // Page 3 is January 18th, long before the loaded May 24th, so the two weeks are counted back
  // from the page.
  expect(extendAround(openStrip(TODAY, '2026-01-01'), 3).loaded).toBe('2026-01-04')
  expect(scrollToWeek('2026-06-14').weeks?.at(-1)).toBe('2026-06-21')
  expect(scrollToWeek('2026-06-21').weeks?.at(-1)).toBe('2026-07-05')
})

test('an app that stayed open for five weeks still finds today', () => {
  const strip = openStrip(TODAY, TODAY)
  expect(extendTo(strip, '2026-07-12').weeks.slice(-3)).toEqual(['2026-07-12', '2026-07-19', '2026-07-26'])
  expect(extendTo(strip, '2026-06-07')).toBe(strip)
})
