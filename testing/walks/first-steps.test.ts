import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp } from './browser.ts'
import { beginAsGuest } from './sign-in.ts'

test('a new phone gets a guest account and keeps it over a reload', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, see, problems } = phone
  await beginAsGuest(phone)
  await see('Today')
  await page.reload()
  await see('Today')
  assert.equal(await page.getByText('Get Started!').count(), 0)
  assert.deepEqual(problems, [])
})
