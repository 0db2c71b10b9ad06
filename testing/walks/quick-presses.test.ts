import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp } from './browser.ts'
import { signIn } from './sign-in.ts'

test('a second quick press does not start the habit whose page is still opening', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press, see } = phone
  await signIn(phone, 'cleo@example.com')
  await see('Take a walk') // the habits are loaded, and Today stands still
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

test('a second quick press closes neither the menu that has just opened nor the screen below', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press, see } = phone
  const pressTwice = async (name: string) => {
    const button = page.getByRole('button', { name, exact: true }).last()
    await button.tap({ trial: true }) // waits until the button takes presses
    const { x, y } = (await button.boundingBox())!
    for (let i = 0; i < 2; i++) await page.touchscreen.tap(x + 5, y + 5)
  }
  let saves = 0
  page.on('request', request => void (request.url().includes('users-habits/edit') && saves++))
  await signIn(phone, 'cleo@example.com')
  await press(/^Take a walk/)
  await see('Trigger')
  await pressTwice('Edit')
  await page.getByText('Edit', { exact: true }).tap()
  await press('Add habit place')
  await page.getByText('at the gym').tap()
  await pressTwice('Save')
  await see('Add habit place')
  await press('Save')
  await see('Trigger')
  assert.equal(saves, 1)
})
