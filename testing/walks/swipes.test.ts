import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp, swipe } from './browser.ts'
import { beginAsGuest } from './sign-in.ts'

test('a row goes on by one page at a swipe, and pulled beyond its beginning it does not leave the app', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  await beginAsGuest(phone)
  await phone.see('Tap to start')
  await phone.page.waitForTimeout(1000) // the screen comes in
  const today = phone.page.getByLabel(/^Today,/)
  const place = async () => Math.round((await today.boundingBox())!.x)
  const start = await place()

  await swipe(phone, today, 250)
  await swipe(phone, today, 250)
  assert.equal(await place(), start)
  await swipe(phone, today, -250)
  assert.equal(await place(), start - 375)
  assert.deepEqual(phone.problems, [])
})
