import { moveToToday, openStrip, restOn } from './strip'

// A Thursday; its week begins on the 7th.
const TODAY = '2026-06-11'
const LONG_AGO = '2026-05-02'

test('it opens on today, with the weeks that a first habit of that age has', () => {
  expect(openStrip(TODAY, LONG_AGO)).toMatchObject({
    weeks: ['2026-05-24', '2026-05-31', '2026-06-07', '2026-06-14', '2026-06-21'],
    page: 2,
  })
  expect(openStrip(TODAY, '2026-06-09')).toMatchObject({ weeks: ['2026-06-07', '2026-06-14', '2026-06-21'], page: 0 })
  // The clock was set back.
  expect(openStrip(TODAY, '2026-07-01')).toMatchObject({ weeks: ['2026-06-07', '2026-06-14', '2026-06-21'], page: 0 })
})

test('it grows at its ends, back to the week of the first habit, and keeps the week in view', () => {
  let strip = openStrip(TODAY, LONG_AGO)
  const seen = [1, 2, 1, 0].map(page => {
    strip = restOn(strip, page, LONG_AGO)
    return [strip.weeks[strip.page], strip.weeks[0], strip.move]
  })
  expect(seen).toEqual([
    ['2026-05-31', '2026-05-10', 'jump'],
    ['2026-05-24', '2026-05-10', undefined],
    ['2026-05-17', '2026-04-26', 'jump'],
    ['2026-04-26', '2026-04-26', undefined],
  ])
  const last = strip.weeks.length - 1
  strip = restOn(strip, last, LONG_AGO)
  expect([strip.weeks[strip.page], strip.weeks.at(-1)]).toEqual(['2026-06-21', '2026-07-05'])
})

test('an app that stayed open for five weeks still finds today', () => {
  const strip = moveToToday(openStrip(TODAY, LONG_AGO), '2026-07-16')
  expect([strip.weeks[strip.page], strip.weeks.at(-1), strip.move]).toEqual(['2026-07-12', '2026-07-26', 'glide'])
})
