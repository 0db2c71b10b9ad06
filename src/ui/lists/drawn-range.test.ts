import { approach, rangeAt, seenAt } from './drawn-range'

const place = { offset: 190, length: 300, size: 100, count: 20 }

it('knows what is in sight, and which of it whole', () => {
  expect(rangeAt(place)).toEqual({ first: 1, last: 4 })
  expect(rangeAt(place, 1)).toEqual({ first: 0, last: 7 })
  expect(seenAt(place, 100)).toEqual([2, 3])
  expect(seenAt({ ...place, offset: 1900 }, 50)).toEqual([19])
})

it('draws the nearest items first and leaves out those far away', () => {
  const wanted = { first: 5, last: 15 }
  const seen = { first: 10, last: 10 }
  const drawn = [{ first: 10, last: 10 }]
  while (drawn.at(-1)!.last < 15 || drawn.at(-1)!.first > 5) drawn.push(approach(drawn.at(-1)!, wanted, seen, 2))
  expect(drawn.map(({ first, last }) => [first, last])).toEqual([
    [10, 10],
    [9, 11],
    [8, 12],
    [7, 13],
    [6, 14],
    [5, 15],
  ])
  expect(approach({ first: 0, last: 15 }, wanted, seen, 2)).toEqual(wanted)
})
