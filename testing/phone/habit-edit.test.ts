import { onPhones, type Phone } from './phone.ts'
import { signIn } from './start.ts'

async function openEdit(phone: Phone) {
  await signIn(phone)
  await phone.press(/^Breathe for a minute/)
  await phone.press('Edit')
  await phone.press('Edit')
  await phone.see('Habit frequency')
}

onPhones('each setting of a habit has its screen', async phone => {
  const { press, see, back } = phone
  await openEdit(phone)
  const settings = {
    'Add habit place': 'Choose a location',
    '1 minute': 'Set small steps for your goal:',
    '🦷 brushing teeth': 'I will do my habit after…',
    'Add habit-hook reminder': 'How much in advance would you like to get a reminder?',
  }
  for (const [setting, title] of Object.entries(settings)) {
    await press(setting)
    await see(title)
    await back()
    await see('Habit frequency')
  }
  const times = { '08:00': 'Choose a convenient time', '20:30': 'Want me to remind you about the habit journal?' }
  for (const [time, title] of Object.entries(times)) {
    await press(time)
    await press('Edit time')
    await see(title)
    await back()
    await see('Habit frequency')
  }
})

onPhones('a changed habit is saved', async phone => {
  const { press, see } = phone
  await openEdit(phone)
  await press('Add habit place')
  await press('☀️ on the balcony')
  await press('Save')
  await see('🛋 in the living room')
  await press('Save')
  await see('Trigger')
})

onPhones('the reward is chosen in a chapter', async phone => {
  const { press, see } = phone
  await openEdit(phone)
  await press('☕️ a cup of delicious tea')
  await see('Where’s the treat?')
  await press('Next')
  await press('🥝 a fruit')
  await see('You’ve earned it!')
  await press('Next')
  await see('🥝 a fruit')
})
