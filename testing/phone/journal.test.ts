import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('somebody writes about the day and finds it in the journal', async phone => {
  const { press, see, type } = phone
  await signIn(phone)
  await press('Journal')
  await press('Add')
  await press('Let’s start!')
  await press('Super awesome')
  await press('Next')
  await press('Work')
  await press('Next')
  await press('Add detail')
  await type(/^Remind your future self/, 'The fern has a new leaf')
  await press('Done')
  await press('Ignore')
  await press('Write a title')
  await type(/good title/, 'A good day')
  await press('Done')
  await press('Save my story')
  await see('Instant Journal')
  await press(/^A good day/)
  await see('The fern has a new leaf')
})
