import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('somebody signs in, and is still signed in when the app is opened again', async phone => {
  await signIn(phone)
  phone.restart()
  await phone.see('Discover')
  await phone.see('Breathe for a minute')
})
