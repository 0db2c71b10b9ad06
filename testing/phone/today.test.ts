import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('the habits of a day are shown all together, and one by one', async phone => {
  const { press, see } = phone
  await signIn(phone)
  await press('All habits')
  await see('Breathe for a minute')
  await press('One habit')
  await press('All habits')
})
