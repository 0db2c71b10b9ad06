import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp, swipe } from './browser.ts'
import { signIn } from './sign-in.ts'

test('a reader swipes from item to item and comes back to the last one; a refused change goes back', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press, see, problems } = phone
  await signIn(phone, 'ann@example.com')
  await page.getByRole('tab', { name: 'Discover' }).tap()
  // Today has a small card of the same name.
  await page.getByRole('button', { name: 'Small steps that go far' }).last().tap()
  await see('Use Swipe')
  await page.waitForTimeout(600) // the card grows into the page
  await swipe(phone, page.getByText(/^Most plans for a better life/), -250)
  await swipe(phone, page.getByText(/^If you really want to understand/), -250)
  await see(/^The lift is on its way/)
  await press('Close')
  const card = page.getByRole('button', { name: 'Move while you wait' })
  await card.waitFor()
  await page.waitForTimeout(600) // the viewer leaves
  const box = (await card.boundingBox())!
  assert.ok(box.x >= 0 && box.x < 200 && box.y > 0 && box.y < 500)

  const save = card.locator('..').getByRole('button', { name: 'Save' })
  await save.tap()
  await page.reload()
  await page.getByRole('tab', { name: 'Discover' }).tap()
  await press('Saved insights')
  await see('How far you’ve come') // a saved story: only what is saved is there
  await see('Move while you wait')
  assert.deepEqual(problems, [])

  await app.tester('rule', { path: 'bookmarks/insight', status: 500 })
  await page.getByRole('button', { name: 'Remove from saved' }).first().tap()
  await see('Your changes were not saved. Please try again.')
})
