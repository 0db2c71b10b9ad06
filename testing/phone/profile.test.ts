import assert from 'node:assert/strict'
import { onPhones } from './phone.ts'
import { signIn, startAsGuest, startWithHabit } from './start.ts'

onPhones('somebody looks at the profile, changes the name, switches sounds off and signs out', async phone => {
  const { press, see, type } = phone
  await signIn(phone)
  await press('Profile')
  await see('27 done')
  await press('Edit name')
  await press('Back')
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

onPhones('somebody deletes the account', async phone => {
  const { press, see, type } = phone
  await signIn(phone)
  await press('Profile')
  await press('Settings')
  await press('Delete account')
  await type('Write here', 'DELETE')
  await press('Delete')
  await see('Start!')
})

onPhones('a guest deletes the account, and the next installation finds nothing of it', async phone => {
  const { press, see, type } = phone
  await startWithHabit(phone, 'Drink water')
  await press('Profile')
  await press('Close')
  await press('Settings')
  await press('Delete account')
  await type('Write here', 'DELETE')
  await press('Delete')
  await see('Start!')
  phone.reinstall()
  await startAsGuest(phone)
  await see('Tap to start')
})

onPhones('somebody writes to the support', async phone => {
  const { press, see, type, tester } = phone
  await signIn(phone)
  await press('Profile')
  await press('Settings')
  await press('Help & Support')
  await type('Who are you:', 'Ann')
  await type('Your Email:', 'ann@')
  phone.closeKeyboard()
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

onPhones('a developer opens the hidden screen and looks into everything', async phone => {
  const { press, see, type, back, tester } = phone
  await signIn(phone)
  await press('Profile')
  await press('Settings')
  await see('Help & Support')
  for (let taps = 0; taps < 6; taps++) await phone.pressHidden('hidden-door')
  await see('BACK DOOR SETTINGS')
  const look = async (section: string, sight: string | RegExp) => {
    await press(section)
    await see(sight)
    await press(section)
  }
  await look('Adjust', /SDK Version/)
  await look('Actions', 'CLEAR IMAGE CACHE')
  await look('Flows', 'Reset First Session Flow')
  await look('Remote config', 'zendeskTokenId')
  await look('Notifications', /Breathe for a minute/)
  await look('System Notifications', /Breathe for a minute/)
  await look('State', /remoteConfig/)
  await look('App Info', 'Set STAGE')

  await press('Preview feed')
  await type('ID', '1001')
  phone.closeKeyboard()
  await press('Small steps that go far')
  await see('Use Swipe')
  await press('Close') // the lesson
  await back()
  await press('Preview feed')
  await press('Preview course')
  await type('ID module', '13')
  phone.closeKeyboard()
  await press(/ID: 132$/)
  await see('Better together')
  await back()
  await press('Preview course')

  await press('Requests')
  await press('Enable logs')
  await back()
  await tester('rule', { path: 'stats/profile', status: 500 })
  await back()
  await press(/^stats\/profile/)
  await see('BACK DOOR SETTINGS')
})
