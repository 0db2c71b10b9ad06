import { composeAsync } from 'expo-mail-composer'
import { Linking } from 'react-native'

jest.mock('expo-mail-composer', () => ({
  isAvailableAsync: async () => true,
  composeAsync: jest.fn(),
  MailComposerStatus: { CANCELLED: 'cancelled' },
}))
jest.mock('expo-web-browser', () => ({}))
const { writeMail }: typeof import('./links') = jest.requireActual('./links.ts')

it.each([
  ['was sent', async () => ({ status: 'sent' }), true, 0],
  ['was cancelled', async () => ({ status: 'cancelled' }), false, 0],
  ['could not be shown', () => Promise.reject(new Error('No window')), true, 1],
])('opens a link only if the mail could not be shown: it %s', async (_, compose, expected, links) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true)
  jest.mocked(composeAsync).mockImplementation(compose as typeof composeAsync)
  expect(await writeMail({ to: 'help@example.com', subject: 'Hi', body: 'Hello' })).toBe(expected)
  expect(open).toHaveBeenCalledTimes(links)
})
