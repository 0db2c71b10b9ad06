import { addDays, daysBetween, formatDate, parseDate, startOfWeek } from './dates/date'
import { formatLength, formatTime, getMomentFromSeconds, timeAddition, timeSubtraction } from './dates/time'
import { modifyRoutes, prepareRoute } from './navigation/prepare-route'
import { Localization, t } from './texts'
import { prepareSelectorAnswer, removeEmoji, withoutEmoji } from './texts/text-helpers'

jest.mock('@/platform/device/clock', () => ({ uses24HourClock: () => false }))

describe('days and times', () => {
  it('steps through the nights when the clocks change', () => {
    const days = Array.from({ length: 366 }, (_, i) => addDays('2026-01-01', i))
    expect(new Set(days).size).toBe(366)
    expect(daysBetween('2026-03-01', '2026-11-30')).toBe(274)
    expect(startOfWeek('2026-03-29')).toBe('2026-03-29')
    expect(startOfWeek('2026-03-29', 1)).toBe('2026-03-23')
  })

  it('writes every pattern', () => {
    const date = parseDate('2024-03-05 19:05:09:007')
    expect(formatDate(date, 'YYYY-MM-DD HH:mm:ss:SSS')).toBe('2024-03-05 19:05:09:007')
    expect(formatDate(date, 'DD MMMM YYYY, h:mm A')).toBe('05 March 2024, 7:05 PM')
  })

  it.each([
    ['00:15', '12:15 AM'],
    ['12:00', '12:00 PM'],
    ['19:05', '7:05 PM'],
    ['7:05 PM', '7:05 PM'],
  ])('shows %s as %s', (time, shown) => expect(formatTime(time)).toBe(shown))

  it('adds, subtracts and writes lengths', () => {
    expect(timeAddition('01:00', '23:30')).toBe('00:30')
    expect(timeSubtraction('00:05', '00:03')).toBe('23:58')
    expect([getMomentFromSeconds(65), formatLength(65), formatLength(3725)]).toEqual(['1:5', '1:05', '1:02:05'])
  })
})

describe('texts', () => {
  it.each([
    ['DATE_FMT.MONTHS.11', undefined, 'December'],
    ['SERVER_ERRORS.12', undefined, 'Wrong pair login/password.'],
    ['HABIT_CUSTOMIZATION.DESCRIPTION', { action: '$& $$ 5' }, "I'll $& $$ 5"],
    ['Got it. Next', undefined, 'Got it. Next'],
    ['TODAY', undefined, 'TODAY'],
    ['MODALS.NOT_THERE', undefined, 'Not there'],
  ])('finds %s', (key, values, text) => expect(t(key, values)).toBe(text))

  it('knows the feedback form once the app has started', () => {
    Localization.init()
    expect(t<string>('PEL_UI.FEEDBACK_FORM.BUTTON_TITLE')).toBe('Send')
  })

  it('prepares answers for the middle of a sentence', () => {
    expect(prepareSelectorAnswer('🙂  Walk daily')).toBe('walk daily')
    expect(removeEmoji('1 # 👩‍👩‍👧 🇩🇪 3️⃣ 👍🏽 ❤️ x')).toBe('1 #      x')
    expect(['☕️ a cup of tea', '🍕 ', null].map(withoutEmoji)).toEqual(['a cup of tea', '🍕', ''])
  })
})

describe('routes', () => {
  const p = { a: 1 }
  it('turns a tab into a route of the tab navigator, once', () => {
    const route = prepareRoute('TODAY_screen', p)
    expect(route).toEqual({
      name: 'BOTTOM_TAB_NAVIGATOR',
      params: { screen: 'TODAY', params: { screen: 'TODAY_screen', params: p } },
    })
    expect(prepareRoute(route.name, route.params)).toEqual(route)
  })

  const stack = (names: string) => [...names].map(name => ({ name, params: { old: 1 } }))
  it.each([
    ['takes screens out and lands on one that is open', 'TLSD', ['D', 'H', 'S'], 'L', 'TL'],
    ['keeps the top that is asked for', 'XY', ['X', 'Y'], 'Y', 'Y'],
    ['opens a screen again that lies deeper', 'ABC', ['B'], 'A', 'ACA'],
    ['closes a wizard', 'TSH', ['D', 'H', 'S'], '', 'T'],
  ])('%s', (_, before, removed, added, after) => {
    const routes = modifyRoutes(
      stack(before),
      removed,
      [...added].map(name => ({ name, params: p })),
    )
    expect(routes.map(route => route.name).join('')).toBe(after)
    if (added) expect(routes.at(-1)?.params).toMatchObject(p)
  })
})
