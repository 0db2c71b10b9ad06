import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp } from './browser.ts'
import { beginAsGuest } from './sign-in.ts'

test('a lost connection is told, and what was missed comes when it is back', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press, see, problems } = phone
  await beginAsGuest(phone)
  await see('Discover')
  await page.reload()
  await see('Discover')

  const setOffline = (isOffline: boolean) => page.context().setOffline(isOffline)
  await setOffline(true)
  await see('Connection lost')
  await press('Profile') // its code is not there yet
  await setOffline(false)
  await see('Secure your data')
  await page.goBack()
  await see('Discover')

  await setOffline(true)
  await see('Connection lost')
  await setOffline(false)
  await page.getByText('Connection lost').waitFor({ state: 'hidden' })
  assert.deepEqual(
    problems.filter(problem => !problem.includes('ERR_INTERNET_DISCONNECTED')),
    [],
  )
})
