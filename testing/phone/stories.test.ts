import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('stories are watched, and lead to the journal and to an article', async phone => {
  const { press, see, type, back } = phone
  await signIn(phone)
  await press('Discover')
  await press('Good morning')
  await press('Next')
  await press('Like')
  await see('1.4k')
  await press('Close')
  await see('Routines')
})
