import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp } from './browser.ts'
import { signIn } from './sign-in.ts'
import { TIPS } from './tips.ts'

test('a second quick press does not start the habit whose page is still opening', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press } = phone
  await signIn(phone, 'cleo@example.com')
  // A press while the tip appears would be lost.
  await page.getByText(TIPS).first().waitFor()
  await press('Add a habit')
  await press(/^Single habit/)

  await page.evaluate(watchStart)
  await press('View Drink water')
  const start = page.getByRole('button', { name: 'Start', exact: true })
  await start.waitFor()
  assert.equal(await page.evaluate(() => window.didTakePresses), false)
  await start.tap()
  await start.waitFor({ state: 'detached' })
})

declare global {
  interface Window {
    didTakePresses?: boolean
  }
}

/** Runs in the page. Notes whether the button could be pressed at the very moment when it was added. */
function watchStart() {
  new MutationObserver((_, observer) => {
    const start = document.querySelector('[aria-label="Start"]')
    if (!start) return
    observer.disconnect()
    const { x, y, width, height } = start.getBoundingClientRect()
    window.didTakePresses = start.contains(document.elementFromPoint(x + width / 2, y + height / 2))
  }).observe(document.body, { childList: true, subtree: true })
}
