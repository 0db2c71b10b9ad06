/*
 * Checks over HTTP whom the relay lets through and that a long answer arrives whole. Each test
 * starts a server of its own, which is disposed of when the test ends.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startTestServer } from '../testing.ts'

test('our own page reaches the other services without a key, a foreign page does not', async () => {
  await using server = await startTestServer()
  const ask = async (path: string, headers: Record<string, string>) =>
    (await fetch(server.url + path, { headers })).status
  const own = { 'Sec-Fetch-Site': 'same-origin' }
  // The last two cases show that being the own page is not enough: without the relay the key is
  // missing, and the relay forwards only the paths it knows.
  const cases: [string, Record<string, string>, number][] = [
    ['/relay/api/v1.0/config', own, 200],
    ['/relay/api/v1.0/config', { 'Sec-Fetch-Site': 'cross-site' }, 403],
    // At an address without encryption browsers tell only the origin, and not even that for a GET to the own server.
    ['/relay/api/v1.0/config', { Origin: server.url }, 200],
    ['/relay/api/v1.0/config', {}, 200],
    ['/relay/api/v1.0/config', { Origin: 'http://example.com' }, 403],
    ['/api/v1.0/config', own, 403],
    ['/relay/dev/outbox', own, 404],
  ]
  for (const [path, headers, status] of cases) assert.equal(await ask(path, headers), status, JSON.stringify(headers))
})

test('a long answer of another service can be read', async () => {
  await using server = await startTestServer()
  // These 2000 numbers make about 16,600 characters of JSON, far above the 1000 bytes from which
  // responses are compressed.
  const change = { surveyConfig: { texts: Array.from({ length: 2000 }, (_, index) => index * 7919) } }
  const headers = { 'Content-Type': 'application/json' }
  await fetch(`${server.url}/dev/config`, { method: 'POST', headers, body: JSON.stringify(change) })
  // Without Sec-Fetch-Site and Origin the relay takes this for the own page.
  const answer = await fetch(`${server.url}/relay/api/v1.0/config`)
  assert.match(await answer.text(), /"surveyConfig"/)
})
