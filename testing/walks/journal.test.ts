import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp } from './browser.ts'
import { signIn } from './sign-in.ts'

test('an entry whose saving fails outlives even the app, is saved once, and comes into view', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press, see } = phone
  await signIn(phone, 'ann@example.com')
  const startWriting = async () => {
    await press('Journal')
    await page.getByRole('tab', { name: 'Daily reflection' }).tap()
    await page.getByRole('button', { name: /^Plum cake, Daily/ }).scrollIntoViewIfNeeded()
    await page.getByRole('button', { name: 'Add', exact: true }).tap()
    await press('Let’s start!')
  }
  await startWriting()
  await page.getByRole('radio', { name: 'Pretty good' }).tap()
  await press('Next')
  await see('What made you feel pretty good?')
  await press('Next')
  await press('Add detail')
  await page.getByRole('textbox').fill('Ruth came by with plum cake.')
  await press('Close')
  await press('Cancel')
  await press('Done')
  await press('Ignore')
  await press('Skip')

  await app.tester('rule', { path: 'diaries/add-to-user', status: 500 })
  await press('Save my story')
  await see('Your entry was not saved. Please try again.')
  await page.reload()
  await startWriting()
  await press('Go on')
  await press('Save my story')

  const entry = page.getByRole('button', { name: /^Daily reflection, / }).first()
  await entry.waitFor()
  assert.ok((await entry.boundingBox())!.y > 0)
  await entry.tap()
  await see('Ruth came by with plum cake.')
  assert.equal(await page.getByText('Ruth came by with plum cake.').count(), 1)
})
