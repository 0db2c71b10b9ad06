import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('Discover shows the feed, and what is saved', async phone => {
  const { press, see } = phone
  await signIn(phone)
  await press('Discover')
  await see('Small steps that go far')
  await press('Saved insights')
  await see('How far you’ve come')
})
