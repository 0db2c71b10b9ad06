import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('a tapped reminder opens its habit', async phone => {
  await signIn(phone)
  await phone.openNotification(/next action is to Breathe for a minute/)
  await phone.see('Trigger')
})
