import { onPhones, type Phone } from './phone.ts'
import { openSignIn, signIn, startAsGuest, startWithHabit } from './start.ts'

onPhones('somebody signs in, and is still signed in when the app is opened again', async phone => {
  await signIn(phone)
  phone.restart()
  await phone.see('Discover')
  await phone.see('Breathe for a minute')
})

onPhones('a new phone that gets no habits says so, and shows them as soon as they come', async phone => {
  await openSignIn(phone)
  await phone.tester('rule', { path: 'habits/users-habits', status: 500, times: 3 })
  await phone.press('Sign In')
  await phone.see('Your habits could not be loaded.')
  await phone.see('Breathe for a minute')
})

onPhones('a guest who installs the app again finds the habits of before', async phone => {
  await startWithHabit(phone, 'Drink water')
  phone.reinstall()
  await phone.see('Drink water')
})

onPhones('a guest signs up', async phone => {
  const { press, see, type, system } = phone
  const typePasswords = async (first: string, second: string) => {
    await type('Password', first)
    await type('Confirm Password', second)
  }
  await startAsGuest(phone)
  await press('Profile')
  await press('Sign Up')
  await type('Email', `${system}@example.com`)
  await typePasswords('secret-12', 'secret-13')
  await press('Sign Up')
  await see('Passwords are not matching')
  await typePasswords('secret-12', 'secret-12')
  await press('Sign Up')
  await see('Discover')
})

onPhones('somebody who forgot the password chooses a new one', async phone => {
  const { press, see, type, tester } = phone
  await press('Get Started!')
  await press('Sign In')
  await press('Forgot your password?')
  await type("What's your email?", 'ann@example.com')
  await press('Request Code')
  await see('Verify Code')
  const [{ code }] = await tester('outbox')
  await type('Verify Code', code)
  await press('Confirm Code')
  await type('New password (min 8 symbols)', 'secret-34')
  await press('Save')
  await type('Email', 'ann@example.com')
  await type('Password', 'secret-34')
  await press('Sign In')
  await see('Discover')
})

const askForAccount = async (phone: Phone) => {
  await phone.press('Get Started!')
  await phone.press('Start!')
  await phone.press('Continue with email')
  await phone.see('Forgot your password?')
}
onPhones('the onboarding can end with an account', askForAccount, { authPlaceInOnboarding: 'after' })
