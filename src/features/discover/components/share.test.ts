/*
 * Tests `share` with spies in place of the share sheet and the event counter. The table checks
 * what is handed to the sheet and which source is counted; the last test covers cancelling and
 * failing.
 */
import * as counter from '@/core/analytics/event-counter'
import * as device from '@/platform/sharing/share'
import { share, type ShareType } from './share'

jest.mock('@/core/settings/invite-links', () => ({ APP_INVITE_LINK: 'https://invite' }))

const open = jest.spyOn(device, 'share')
const count = jest.spyOn(counter, 'trackEventCounter').mockResolvedValue()
// Clears only the recorded calls, so `calls[0]` belongs to the current case, while `count` keeps
// resolving.
beforeEach(() => [open, count].forEach(spy => spy.mockClear()))

// The text is picked at random, so a pattern has to fit every variant of its type. A dot doesn't
// match a line break, so the patterns of `APP` and `ROUTINE` also prove that no link follows the
// text.
it.each<[ShareType, object, RegExp, string | undefined, string | undefined]>([
  ['APP', { link: 'https://x' }, /^Join me in Tarvo.* 🌱$/, 'profile', 'https://x'],
  ['REFLECTION_QUESTION', {}, /💭\nhttps:\/\/invite$/, undefined, undefined],
  [
    'ARTICLE',
    { title: 'Sleep', url: 'https://pic' },
    /^Sleep\n\nI found this article.*\nhttps:\/\/invite$/,
    'insights',
    undefined,
  ],
  ['HABIT_STATISTIC', { title: 'Done!', appLink: 'https://own' }, /^Done!\n\n\nhttps:\/\/own$/, 'course', undefined],
  ['ROUTINE', { title: 'Not shown', appLink: '' }, /^(?!Not shown).*Tarvo.*$/, undefined, undefined],
])('shares %s with %j', async (type, options, text, source, link) => {
  open.mockResolvedValue('shared')
  const onEnd = jest.fn()
  await share(type, options, onEnd)
  const content = open.mock.calls[0][0]
  expect(content.text).toMatch(text)
  expect([content.link, content.image]).toEqual([link, 'url' in options ? options.url : undefined])
  expect(count.mock.calls).toEqual(source ? [['app', 'share', { source }]] : [])
  expect(onEnd).toHaveBeenCalledWith({ result: 'shared' })
})

it('counts nothing that was not shared', async () => {
  const onEnd = jest.fn()
  // The first call resolves and the second rejects, yet both have to reach `onEnd` as an error.
  open.mockResolvedValueOnce('cancelled').mockRejectedValueOnce('broken')
  await share('STORY', {}, onEnd)
  await share('STORY', {}, onEnd)
  expect(onEnd.mock.calls).toEqual([[{ error: 'cancelled' }], [{ error: 'broken' }]])
  expect(count).not.toHaveBeenCalled()
})
