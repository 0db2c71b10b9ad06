import assert from 'node:assert/strict'
import { onPhones } from './phone.ts'
import { signIn, startAsGuest } from './start.ts'

onPhones('somebody looks at the profile, changes the name, switches sounds off and signs out', async phone => {
  const { press, see, type } = phone
  await signIn(phone)
  await press('Profile')
  await see('27 done')
  await press('Edit name')
  await type('Edit name', 'Anna')
  await press('Done')
  await see('Anna')
  await press('Settings')
  await press('Sounds')
  await press('Sign Out')
  await see('Start!')
})

onPhones('a guest finds the way to an account of his own', async phone => {
  const { press, see } = phone
  await startAsGuest(phone)
  await press('Profile')
  await press('Close')
  await press('Settings')
  await press('Log in')
  await see('Forgot your password?')
})

onPhones('somebody writes to the support', async phone => {
  const { press, see, type, tester } = phone
  await signIn(phone)
  await press('Profile')
  await press('Settings')
  await press('Help & Support')
  await type('Who are you:', 'Ann')
  await type('Your Email:', 'ann@')
  await see('Please check your e-mail')
  await type('Your Email:', 'ann@example.com')
  await press(/Select category/)
  await press('Bug')
  await type('Subject:', 'Reminders')
  await type('How can we help you?', 'They come too late.')
  await press('Submit')
  await press('Got It')
  await see('Sign Out')
  const [{ subject, comment }] = await tester('tickets')
  assert.deepEqual([subject, comment.body], ['[Tarvo] Reminders', 'They come too late.'])
})
