import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('every setting of a habit is changed, saved and found again', async phone => {
  const { press, see, type } = phone
  const openEdit = async () => {
    await press('Edit')
    await press('Edit')
    await see('Guide')
  }
  await signIn(phone)
  await press('All habits')
  await see('Add') // the last card of this layout
  await press(/^Drink water/)
  await openEdit()

  await press('Monday')
  await see('Mon')
  await press(/^(18:00|6:00 PM)$/)
  await press('Delete')
  await press('Add habit time')
  await press('Next')
  await press('Set a Reminder')
  await press('Add habit place')
  await press('🌿 outdoors')
  await press('other')
  await type('Type your idea', 'on the roof')
  await press('Next')
  await see('on the roof')
  await press('Save')
  await see('On the roof')
  await press('Add steps')
  await press('Save')
  await see('1 minute')
  await press('Add journal reminder')
  await press('Set a Reminder')
  await press('Reinforcement')
  await press('Add habit-hook')
  await press('🍳 breakfast')
  await press('Save')
  await press('Add habit-hook reminder')
  await press('Save')
  await see('15 minutes in advance')

  await press('Save')
  await see('Take a break from your habit')
  await openEdit()
  for (const text of ['Mon', /^(09:55|9:55 AM)$/, 'On the roof', '1 minute', /^(21:00|9:00 PM)$/, '🍳 breakfast'])
    await see(text)
})

onPhones('a reward is chosen in a chapter, and changed on a screen of its own', async phone => {
  const { press, see } = phone
  await signIn(phone)
  await press(/^Breathe for a minute/)
  await press('Edit')
  await press('Edit')
  await press('Reinforcement')
  await press('☕️ a cup of delicious tea')
  await see('Where’s the treat?')
  await press('Next')
  await press('🥝 a fruit')
  await see('You’ve earned it!')
  await press('Next')
  await press('🥝 a fruit')
  await see('Choose a reward for your habit:')
})
