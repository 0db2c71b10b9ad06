import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('the statistics of a habit lead to its map, its journal and its sheet', async phone => {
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
  for (const text of [/% on your way$/, 'Explorer', 'Wed', 'Share my result']) await see(text)
  await press('Habit journals')
  await see('Passed')
  await back()
  await press('Total habit checks')
  await see('0/1')
})

onPhones('a motivation picture gets other words', async phone => {
  const { press, see, type } = phone
  await signIn(phone)
  await press(/^Breathe for a minute/)
  await press('Statistics')
  await press('Whole picture')
  await press('Menu')
  await press('Edit motivation')
  await press('Edit Image')
  await press('Picture 3')
  await press('Edit Text')
  await type('Type your affirmation here', 'One breath at a time')
  await press('Done')
  await press('Next')
  await press('Not now')
  await see('One breath at a time')
})
