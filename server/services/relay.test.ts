import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startTestServer } from '../testing.ts'

test('our own page reaches the other services without a key, a foreign page does not', async () => {
  await using server = await startTestServer()
  const ask = async (path: string, site: string) =>
    (await fetch(server.url + path, { headers: { 'Sec-Fetch-Site': site } })).status
  assert.equal(await ask('/relay/api/v1.0/config', 'same-origin'), 200)
  assert.equal(await ask('/relay/api/v1.0/config', 'cross-site'), 403)
  assert.equal(await ask('/api/v1.0/config', 'same-origin'), 403)
  assert.equal(await ask('/relay/dev/outbox', 'same-origin'), 404)
})
