import { onPhones } from './phone.ts'
import { startAsGuest } from './start.ts'

onPhones(
  'a new person is led from the first habit to the free app',
  async phone => {
    const { press, see } = phone
    await startAsGuest(phone)
    await press('Tap to start')
    await see('The best practice for you to start is…')
    await press('Not sure I want to start with it')
    await see('You can always pick another habit later')
    await press('Back')
    await press("Let's Go!")
    await press('Next')
    await see('Which days suit you?')
    await press('Next')
    await see('And what time?')
    await press('Next')
    await press(/at home/)
    await press('Remind Me')
    await press('Complete Setup')

    await see('Now is the perfect time for action')
    phone.restart()
    await press("I've Done!")
    await see('Track your good deeds')
    await press('Track habit')
    await see(/^Click here to complete/)
    await press('Breathe for a minute, 10:00')
    await press('Let’s go!')
    await see('Small wins keep you motivated')
    await press('Ok')
    await see('Your efforts deserve appreciation')
    await press('Ok')
    await see('Your progress matters')
    await press('Ok')
    await press('I Can Do It!')
    await see('Hold here to pledge')
    await press('Close')
    for (const title of ['Your personal coach', 'Inspiring content', 'Most helpful content']) {
      await see(title)
      await press('Ok')
    }
    await see('Add a habit')
  },
  { firstSessionFlow: ['setup', 'act', 'track', 'milestone', 'goal', 'promise', 'coach'] },
)
