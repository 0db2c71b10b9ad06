import { DAYS_NAMES_LIST, type Weekday } from '@/core/dates/constants'
import { toggleDay } from './days-week'

it.each<[Weekday[], Weekday, Weekday[]]>([
  [[...DAYS_NAMES_LIST], 'monday', ['monday']],
  [['monday'], 'sunday', ['monday', 'sunday']],
  [['monday', 'sunday'], 'monday', ['sunday']],
  [['wednesday'], 'wednesday', ['wednesday']],
])('%j and a press on %s give %j', (selected, day, after) => {
  expect(toggleDay(selected, day)).toEqual(after)
})
