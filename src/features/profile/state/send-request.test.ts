/*
 * Runs the support request thunk on a test store, with the ticket call, the mail call and the
 * install id replaced by mocks. One test lets the desk accept the ticket and reads what was
 * posted. The other makes it refuse, reads the mail written instead, and then checks that a mail
 * nobody takes rejects the thunk.
 */
import { createTestStore } from '../../../../testing/store'
import { writeMail } from '@/platform/links/links'
import { sendZendesk } from './send-request'
import { postTicket } from './support-desk'

jest.mock('@/core/analytics/device/install-id', () => ({ getIDFO: async () => 'install-1' }))
jest.mock('@/platform/links/links', () => ({ writeMail: jest.fn() }))
jest.mock('./support-desk', () => ({ postTicket: jest.fn() }))
const post = jest.mocked(postTicket)
const mail = jest.mocked(writeMail)

/**
 * The empty name brings out the fallback 'User' in the ticket's requester.
 */
const request = { name: '', mail: 'ann@example.com', subject: 'Reminders', body: 'Too late.\nWhy?', category: null }

function setUp() {
  // The support address must not be empty here, or the mail step throws before it calls writeMail.
  const publisherSpecificParams = { termsUrl: '', privacyUrl: '', supportEmail: 'help@example.com' }
  const store = createTestStore({ user: { id: 7, uuidFromWeb: 'u-1' }, remoteConfig: { publisherSpecificParams } })
  return () => store.dispatch(sendZendesk(request))
}

it('files a ticket and writes no mail', async () => {
  await setUp()()
  expect(post.mock.calls[0][0].ticket).toMatchObject({
    subject: '[Tarvo] Reminders',
    comment: { body: request.body },
    requester: { name: 'User', email: 'ann@example.com' },
  })
  expect(mail).not.toHaveBeenCalled()
})

it('prepares a mail when the desk takes no ticket, and fails when no mail program has taken that', async () => {
  const send = setUp()
  // This refusal holds for both sends below, while each mockResolvedValueOnce answers a single
  // mail.
  post.mockRejectedValue(new Error('refused'))
  mail.mockResolvedValueOnce(true)
  await send()
  const [{ to, subject, body }] = mail.mock.calls[0]
  expect([to, subject]).toEqual(['help@example.com', '[Tarvo] №7 Reminders'])
  expect(body).toMatch(/^Too late.\nWhy\?\n\nApp name: Tarvo\nApp version: [\d.]+;\n/)
  expect(body).toMatch(/\nUser id:7;\nTracker: web;\nCustomer ID: install-1;\n$/)

  mail.mockResolvedValueOnce(false)
  await expect(send()).rejects.toThrow()
})
