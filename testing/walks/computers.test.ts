import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp } from './browser.ts'
import { signIn } from './sign-in.ts'

test('scrollbars take no width from the statistics and the map', async () => {
  await using app = await startApp()
  const phone = await app.newPhone({ isMobile: false })
  const findNarrowed = () =>
    [...document.querySelectorAll<HTMLElement>('#root *')]
      .filter(({ offsetWidth, clientWidth, scrollHeight, clientHeight }) => {
        return clientWidth && offsetWidth - clientWidth > 8 && scrollHeight > clientHeight
      })
      .map(({ innerText }) => innerText.slice(0, 50))
  await signIn(phone, 'ann@example.com')
  await phone.press('Track habit')
  await phone.press('Statistics')
  await phone.see('Current streak')
  assert.deepEqual(await phone.page.evaluate(findNarrowed), [])
  await phone.press(/Your Voyage Map/)
  await phone.see('Finding a rhythm')
  assert.deepEqual(await phone.page.evaluate(findNarrowed), [])
})

test('on a large screen the app keeps the size of a phone, however wide its window becomes', async () => {
  await using app = await startApp()
  const narrow = { width: 360, height: 700 }
  const { page } = await app.newPhone({ isMobile: false, viewport: narrow, screen: { width: 1280, height: 900 } })
  const frame = page.locator('iframe')
  assert.deepEqual(await frame.boundingBox(), { x: 0, y: 0, ...narrow })
  await page.setViewportSize({ width: 1190, height: 900 })
  assert.deepEqual(await frame.boundingBox(), { x: 400, y: 28, width: 390, height: 844 })
})
