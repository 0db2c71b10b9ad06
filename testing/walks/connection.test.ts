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

test('a start that lost a script goes on by itself', async () => {
  await using app = await startApp()
  const { page, see } = await app.newPhone()
  await see('Get Started!')
  const scripts = /\/index-[^/]*\.js$/
  await page.route(scripts, route => route.abort())
  await page.goto(`${app.url}/?again`) // a reload would wait longer
  await see('No connection')
  await page.unroute(scripts)
  await see('Get Started!')
})

test('a page from before an update becomes the new one on Today', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press, see } = phone
  const removed = /\/SecureYourDataScreen-[^/]*\.js$/
  await beginAsGuest(phone)
  await see('Discover')
  await page.route(removed, route => route.fulfill({ status: 404 }))
  await page.reload()
  await press('Profile')
  await see('This could not be loaded.')
  const reloaded = page.waitForEvent('domcontentloaded')
  await page.goBack()
  await reloaded
  await page.unroute(removed)
  await see('Discover')
  await press('Profile')
  await see('Secure your data')
})
