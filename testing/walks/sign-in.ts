import type { Phone } from './browser.ts'

export const fillIn = async ({ page }: Phone, fields: Record<string, string>) => {
  for (const [name, text] of Object.entries(fields)) await page.getByLabel(name, { exact: true }).fill(text)
}

/** Passes the greeting of a fresh installation with a guest account. */
export async function beginAsGuest({ press }: Phone) {
  await press('Get Started!')
  await press('Start!')
}

/** From the first screen of a fresh installation to the form. */
export async function openSignIn({ page, see }: Phone) {
  const begin = page.getByText('Get Started!')
  const link = page.getByText('Sign In', { exact: true }).first()
  await begin.or(link).first().waitFor()
  if (await begin.isVisible()) await begin.tap()
  await link.tap()
  await see('Forgot your password?')
}

export async function signIn(phone: Phone, Email: string, Password = 'demo-password') {
  await openSignIn(phone)
  await fillIn(phone, { Email, Password })
  await phone.page.getByRole('button', { name: 'Sign In' }).last().tap()
  await phone.see('Discover')
}
