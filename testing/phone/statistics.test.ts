import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('the statistics of a habit lead to the map of its course', async phone => {
  const { press, see, back } = phone
  await signIn(phone)
  await press(/^Breathe for a minute/)
  await press('Statistics')
  await press('Your Voyage Map')
  await press('Make a plan')
  await see('When and where?')
  await press('Close')
  await see('Setting sail')
  await back()
  await see('Share my result')
})
