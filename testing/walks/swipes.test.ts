import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp, type Phone } from './browser.ts'
import { beginAsGuest } from './sign-in.ts'

/** A finger draws over the page, at the height of what is named. */
async function swipe({ page }: Phone, name: RegExp, way: number) {
  const box = await page.getByLabel(name).boundingBox()
  assert.ok(box)
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: box.y + 10 }] })
  const start = 187 - way / 2
  await touch('touchStart', start)
  for (let step = 1; step <= 15; step++) {
    await page.waitForTimeout(16)
    await touch('touchMove', start + (step / 15) * way)
  }
  await touch('touchEnd')
  await page.waitForTimeout(700)
}

test('a row goes on by one page at a swipe, and pulled beyond its beginning it does not leave the app', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  await beginAsGuest(phone)
  await phone.see('Add New')
  await phone.page.waitForTimeout(1000) // the screen comes in
  const today = phone.page.getByLabel(/^Today,/)
  const place = async () => Math.round((await today.boundingBox())!.x)
  const start = await place()

  await swipe(phone, /^Today,/, 250)
  await swipe(phone, /^Today,/, 250)
  assert.equal(await place(), start)
  await swipe(phone, /^Today,/, -250)
  assert.equal(await place(), start - 375)
  assert.deepEqual(phone.problems, [])
})
