import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { startApp } from './browser.ts'

test('somebody signs in, checks off a habit and begins an entry by keyboard, and hears each new screen', async () => {
  await using app = await startApp()
  const { page, see, problems } = await app.newPhone()
  const { keyboard } = page
  const press = async (name: string, key = 'Enter') => {
    await goTo(page, name)
    await keyboard.press(key)
  }
  await press('Get Started!')
  await hear(page, 'To succeed, you need to work on it:')
  await press('Sign In')
  await hear(page, 'Sign in')
  await goTo(page, 'Email')
  await keyboard.type('cleo@example.com')
  await goTo(page, 'Password')
  await keyboard.type('demo-password')
  await keyboard.press('Enter')
  await hear(page, 'Today')

  await press('Take a walk')
  await hear(page, 'Take a walk')
  await press('Take a walk', ' ')
  await see('1/1 done')
  await press('Edit')
  const menu = page.getByRole('dialog', { name: 'What do you want to do with task Take a walk?' })
  await menu.waitFor()
  await press('Cancel')
  await menu.waitFor({ state: 'detached' })
  await keyboard.press('Escape')
  await page.locator('[aria-label="Take a walk, done"]:focus').waitFor()
  await page.getByRole('heading', { name: 'Today' }).focus() // the card has a button "Journal" too

  await press('Journal')
  await hear(page, 'Journal')
  await press('Add')
  await hear(page, 'What would you like to write about?')
  await press('Let’s start!')
  await hear(page, 'What mood matches your day?')
  await press('Pretty good', ' ')
  await press('Next')
  await hear(page, 'What made you feel pretty good?')
  assert.deepEqual(problems, [])
})

/** Presses Tab until the control has the focus. */
async function goTo(page: Page, name: string) {
  const hasFocus = () =>
    page.evaluate(name => {
      const { ariaLabel, innerText } = document.activeElement as HTMLElement
      const isHidden = document.activeElement?.closest('[aria-hidden=true]') // still coming in
      return !isHidden && (ariaLabel ?? innerText).startsWith(name)
    }, name)
  for (let i = 0; i < 100; i++) {
    await page.keyboard.press('Tab')
    if (await hasFocus()) return
    await page.waitForTimeout(50)
  }
  assert.fail(`The Tab key does not lead to "${name}".`)
}

/** Waits until screen readers read the heading, after which the page is named too. */
const hear = (page: Page, heading: string) =>
  page.waitForFunction(name => {
    const { title, activeElement } = document
    const text = activeElement?.matches('h1') && activeElement.textContent?.replace('\n', ' ')
    return text === name && title.startsWith(name)
  }, heading)
