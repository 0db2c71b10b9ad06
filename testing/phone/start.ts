import type { Phone } from './phone.ts'

/** From the first screen of a new phone to Today, with a guest account. */
export async function startAsGuest({ press, see }: Phone) {
  await press('Get Started!')
  await press('Start!')
  await see('Discover')
}

/** The same with a first habit. */
export async function startWithHabit(phone: Phone, name: 'Drink water' | 'Take a walk') {
  const { press, see } = phone
  await startAsGuest(phone)
  await press('Tap to start')
  await press('Not sure I want to start with it')
  await press(new RegExp(name))
  await see('Track habit')
}

/** From the first screen of a new phone to the filled-in form. The test account Ann has habits and a history. */
export async function openSignIn({ press, see, type }: Phone, email = 'ann@example.com') {
  await press('Get Started!')
  await press('Sign In')
  await see('Forgot your password?')
  await type('Email', email)
  await type('Password', 'demo-password')
}

export async function signIn(phone: Phone, email?: string) {
  await openSignIn(phone, email)
  await phone.press('Sign In')
  await phone.see('Discover')
}
