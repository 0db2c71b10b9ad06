/*
 * Counts one event past its last milestone and checks the names that reach a registered tracker.
 */
import { trackEventCounter } from './event-counter'
import { registerTracker } from './hub'

test('the first, second, third, fifth and tenth time get an event of their own', async () => {
  const names: string[] = []
  registerTracker('test', {
    trackEvent: (category, event, { source }) => names.push(`${category}_${event}${source ? ` ${source}` : ''}`),
  })
  // Eleven rounds show that counts such as 4 and 11 add nothing.
  for (let i = 0; i < 11; i++) await trackEventCounter('habit', 'check', { source: 'modal' })
  await trackEventCounter('routine', 'check')
  // Ratings get no milestone, so no "rate_us_5_1" follows.
  await trackEventCounter('rate_us', '5')
  const milestones = names.filter(name => name !== 'habit_check modal')
  expect(milestones).toEqual([
    ...[1, 2, 3, 5, 10].map(count => `habit_check_${count}`),
    'routine_check',
    'routine_check_1',
    'rate_us_5',
  ])
  // 11 plain checks and 8 other names make 19.
  expect(names).toHaveLength(11 + milestones.length)
})
