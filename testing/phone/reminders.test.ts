import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('a tapped reminder opens its habit', async phone => {
  await signIn(phone)
  await phone.openNotification(/next action is to Breathe for a minute/)
  await phone.see('Trigger')
})

onPhones('reminders are switched on, and their time is changed', async phone => {
  const { press, see } = phone
  await signIn(phone)
  await press('Profile')
  await press('Settings')
  await press('Notifications')
  await press('Daily reflection')
  await press('Edit')
  await press('Edit, Back to course')
  await press('Save')
  await press('Done')
  await phone.back()
  await see('Sounds')
})
