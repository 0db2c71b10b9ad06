import { isInAudience } from './audience'
import type { Audience } from './config'

const person = {
  idfo: 'ab12',
  events: { habit_check: 1 },
  properties: {
    app_version: '1.5.0',
    os_version: 'Android 13',
    habits: 5,
    gender: 'Female',
    name: null,
    build: '2.0.0-beta.2',
  },
}

const segment = (option: string, condition: string, type = '', ...value: unknown[]): Audience => ({
  segments: [{ option, condition, type, value }],
})
const event = (name: string, condition: string, count?: number): Audience => ({
  performed_events: [{ name, condition, count }],
})

test.each<[string, Audience, boolean]>([
  ['nobody is excluded', {}, true],
  ['null is a value that is set', segment('name', 'set'), true],
  ['absent', segment('city', 'not_set'), true],
  ['an absent value fits no comparison', segment('city', '!=', 'string', 'Rome'), false],
  ['only the first operand counts for "<"', segment('app_version', '<', 'version', '2.0.0', '1.0.0'), true],
  ['one different version is enough for "!="', segment('app_version', '!=', 'version', '1.5.0', '1.0.0'), true],
  ['the same version written differently', segment('app_version', '=', 'version', 'v1.5'), true],
  ['1.10 comes after 1.5', segment('app_version', '>=', 'version', '1.10.0'), false],
  ['a version inside a text', segment('os_version', '>=', 'version', '13'), true],
  ['a beta comes before its release', segment('build', '<', 'version', '2.0.0'), true],
  ['beta.10 comes after beta.2', segment('build', '<', 'version', '2.0.0-beta.10'), true],
  ['a number is no text', segment('habits', '=', 'numeric', '5'), false],
  ['numbers', segment('habits', '>', 'numeric', 4), true],
  ['letters in any case', segment('gender', '=', 'string', 'male', 'FEMALE'), true],
  ['a part of the text', segment('gender', 'not_contains', 'string', 'male'), false],
  ['a rule that cannot be read excludes nobody', segment('habits', '=', 'string', 'five'), true],
  ['an unknown comparison', segment('gender', 'like', 'string', 'female'), false],
  ['an event that never happened fits no count', event('app_share', '<', 3), false],
  ['an event that happened', event('habit_check', 'not_set'), false],
  ['a count', event('habit_check', '<', 3), true],
  ['another installation', { idfo: { condition: '=', value: 'cd34' } }, false],
  ['one rule of several fails', { ...event('habit_check', '=', 1), ...segment('habits', '<', 'numeric', 5) }, false],
])('%s', (_, audience, fits) => {
  expect(isInAudience(audience, person)).toBe(fits)
})
