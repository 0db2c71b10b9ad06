import type { Phone } from './phone.ts'

/** From the first screen of a new phone to Today, with a guest account. */
export async function startAsGuest({ press, see }: Phone) {
  await press('Get Started!')
  await press('Start!')
  await see('Discover')
}

/** From the first screen of a new phone to Today. Ann has habits, routines and a past. */
export async function signIn({ press, see, type }: Phone, email = 'ann@example.com') {
  await press('Get Started!')
  await press('Sign In')
  await see('Forgot your password?')
  await type('Email', email)
  await type('Password', 'demo-password')
  await press('Sign In')
  await see('Discover')
}
