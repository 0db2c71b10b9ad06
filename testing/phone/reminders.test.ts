import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('a tapped reminder opens its habit', async phone => {
  await signIn(phone)
  await phone.openNotification(/next action is to Breathe for a minute/)
  await phone.see('Trigger')

  // A new start opens Today, not the same habit again.
  phone.restart()
  await phone.press('Profile')
  await phone.see('Settings')
})

onPhones('a tapped reminder to write leaves the entry alone that is open', async phone => {
  const { press, see } = phone
  await signIn(phone)
  await press('Journal')
  await press(/^Call a friend, /)
  // The sheet of the entry must not cover what the reminder opens.
  await phone.openNotification(/^Time to reflect/)
  await see('How did your habit make you feel?')
  await press('Back')
  await press(/^Call a friend, /)
  await press('Menu')
  await press('Edit')
  await phone.openNotification(/^Time to reflect/)
  await see('Breathe for a minute')
  await press('Back')
  await see('Call a friend')
})

onPhones('reminders open above a habit that is being changed, and lead back to it', async phone => {
  const { press, see } = phone
  await signIn(phone)
  await phone.openNotification(/next action is to Breathe for a minute/)
  await press('Edit')
  await press('Edit')
  await press('Monday')
  await see('Mon')
  await phone.openNotification(/^Time to reflect/)
  await see('How did your habit make you feel?')
  await press('Back')
  await phone.openNotification(/next action is to Breathe for a minute/)
  await press('Edit')
  await press('Edit')
  await see('Guide')
  await press('Cancel')
  await see('Trigger')
  await phone.back()
  await see('Mon')
  await press('Save')
  await see('Take a break from your habit')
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
