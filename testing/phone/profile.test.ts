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
