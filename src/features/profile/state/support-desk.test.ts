/*
 * Follows a ticket from its facts to the request that leaves the app. The same ticket is posted
 * three times: before the desk is started, after the start with a fetch that succeeds, and with
 * one that answers ok: false. The first and last must reject.
 */
import { postTicket, startSupportDesk } from './support-desk'
import { transformDeviceInfoToCustomValues } from './support-ticket'

it('sends a ticket with the tags by which the desk sorts it, and tells when it was refused', async () => {
  // Two of these four facts become fields: idfa is empty, and colour has no field id.
  const custom_fields = transformDeviceInfoToCustomValues({
    app_name: 'Tarvo',
    tracker: 'web',
    idfa: '',
    colour: 'red',
  })
  const requester = { name: 'Ann', email: 'ann@example.com' }
  const ticket = { subject: 'Hi', mail: requester.email, comment: { body: 'Hello' }, requester, custom_fields }
  // No service is set until startSupportDesk has run.
  await expect(postTicket({ ticket })).rejects.toThrow()

  const fetch = jest.fn(async (_address: string, _message: RequestInit) => ({ ok: true }))
  globalThis.fetch = fetch as never
  await startSupportDesk({ authToken: 'desk-token' })
  await postTicket({ ticket })
  const [address, { headers, body }] = fetch.mock.calls[0]
  // Browsers use our back end as a proxy, which has the key.
  expect(address).toMatch(/\/relay\/api\/v2\/tickets$/)
  expect(headers).not.toHaveProperty('Authorization')
  expect(JSON.parse(String(body)).ticket).toMatchObject({
    custom_fields: [
      { id: 5634451044882, value: ['tarvo'] },
      { id: 5209549477522, value: 'web' },
    ],
    tags: ['tarvo', 'tracker.web'],
  })

  fetch.mockResolvedValue({ ok: false })
  await expect(postTicket({ ticket })).rejects.toThrow()
})
