import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp } from './browser.ts'
import { beginAsGuest, fillIn, openSignIn } from './sign-in.ts'

const WEB_ACCOUNT = '5f0c2a44-8a51-4d5e-9b0e-3a1d7c2e9f10'

type App = Awaited<ReturnType<typeof startApp>>

const readResetCode = async ({ url }: App) => {
  const [latest] = (await (await fetch(`${url}/dev/outbox`)).json()) as { code: string }[]
  return latest!.code
}

test('a guest signs up, and gets in on another phone with a new password', async () => {
  await using app = await startApp()
  const guest = await app.newPhone()
  await guest.page.goto(`${app.url}/?uuid=${WEB_ACCOUNT}`)
  await guest.see('Discover')
  assert.doesNotMatch(guest.page.url(), /uuid/)
  await guest.press('Profile')
  await guest.see('Secure your data')
  await guest.press('Sign Up')
  const submit = () => guest.page.getByRole('button', { name: 'Sign Up' }).last().tap()
  await fillIn(guest, { Email: 'Web@example.com ', Password: 'secret-12', 'Confirm Password': 'secret-13' })
  await submit()
  await guest.see('Passwords are not matching')
  await fillIn(guest, { Email: 'ann@example.com', Password: 'secret-12', 'Confirm Password': 'secret-12' })
  await submit()
  await guest.see('This user already exists. You can sign in instead.')
  await fillIn(guest, { Email: 'Web@example.com ' })
  await submit()
  await guest.see('Discover')
  await guest.page.reload()
  await guest.see('Discover')
  await guest.press('Profile')
  await guest.press('Settings')
  await guest.see('Privacy Policy')
  await guest.page.getByRole('button', { name: 'Back', exact: true }).last().tap()
  await guest.see('Invite Friends')

  const other = await app.newPhone()
  await openSignIn(other)
  await other.press('Forgot your password?')
  await fillIn(other, { "What's your email?": 'web@example.com' })
  await other.press('Request Code')
  await other.see('Verify Code')
  await fillIn(other, { 'Verify Code': '123456' })
  const code = other.page.getByLabel('Verify Code')
  await code.tap()
  await code.press('Backspace')
  assert.equal(await code.inputValue(), '12345')
  await fillIn(other, { 'Verify Code': await readResetCode(app) })
  await other.press('Confirm Code')
  await fillIn(other, { 'New password (min 8 symbols)': 'secret-34' })
  await other.press('Save')
  await fillIn(other, { Email: 'web@example.com', Password: 'secret-12' })
  await other.page.getByRole('button', { name: 'Sign In' }).last().tap()
  await other.see('Wrong pair login/password.')
  await fillIn(other, { Password: 'secret-34' })
  await other.page.getByRole('button', { name: 'Sign In' }).last().tap()
  await other.see('Discover')
})

test('a link of the website asks before it signs somebody out', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  // Whoever has habits may be shown a tip first.
  await beginAsGuest(phone)
  await phone.see('Discover')
  const openLink = () => phone.page.goto(`${app.url}/?uuid=${WEB_ACCOUNT}`)
  const token = () => phone.page.evaluate(() => localStorage.getItem('@secret/accessToken'))
  const before = await token()

  await openLink()
  await phone.see('Open another account?')
  await phone.press('Cancel')
  await phone.page.reload()
  await phone.see('Discover')
  assert.equal(await token(), before)

  await openLink()
  await phone.press('Open')
  await phone.page.waitForFunction(old => localStorage.getItem('@secret/accessToken') !== old, before)
  await phone.see('Discover')
  assert.deepEqual(phone.problems, [])
})
