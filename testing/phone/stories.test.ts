import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('a story is watched and leads to its article', async phone => {
  const { press, see, back } = phone
  await signIn(phone)
  await press('Discover')
  await press('No hurry')
  await press('Next')
  await press('Like')
  await see('613')
  await press('Read on')
  await see('Make friends with bedtime')
  await see('Use Swipe')
  await press('Close') // the lesson
  await back()
  await press('Close')
  await see('Routines')
})
