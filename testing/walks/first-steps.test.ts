import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp } from './browser.ts'

test('a new phone gets a guest account and keeps it over a reload', async () => {
  await using app = await startApp()
  const { page, press, see, problems } = await app.newPhone()
  await press('Start!')
  await see('Today')
  await page.reload()
  await see('Today')
  assert.equal(await page.getByText('Start!').count(), 0)
  assert.deepEqual(problems, [])
})
