import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('somebody with an account signs in', async phone => {
  await signIn(phone)
  await phone.see(/^Today/)
})
