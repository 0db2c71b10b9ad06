import { onPhones } from './phone.ts'
import { startAsGuest } from './start.ts'

/** Each of them comes with another title. */
const COURSE_REMINDER = /your chances|Expert info|habits and beyond|like a pro|missed something/

onPhones('the first chapters set up a new habit, ask for its reasons and give something to read', async phone => {
  const { press, see, type } = phone
  await startAsGuest(phone)
  await press('Add New')
  await press(/Single habit/)
  await press('View Drink water')
  await press('Start')
  await see('Track habit')
  await phone.openNotification(COURSE_REMINDER)

  const goOnFrom = async (title: string | RegExp) => {
    await see(title)
    await press('Next')
  }
  await goOnFrom('When and where?')
  await see('Which days suit you?')
  await press('Monday')
  await press('Next')
  await goOnFrom('And what time?')
  await see('Where will you drink water?')
  await press(/at home/)
  await see(/I'll drink water on Monday .* at home/)
  await press('Remind Me')
  await goOnFrom('Your plan is set!')

  await goOnFrom('Smaller than you think')
  await goOnFrom('My first small step')
  await goOnFrom('Just the right size!')

  await goOnFrom('What is it for?')
  await press('a clear head')
  await see('What may get in my way is')
  await press('other')
  await type('Type your idea', 'the cat')
  await press('Next')
  await see('My plan B')
  await type('If I’m short of time, I’ll', 'take a sip')
  await press('Next')
  await see('I’m doing this for a clear head. What may get in my way is the cat.')
  await goOnFrom('Good to know')
  await goOnFrom(/^Dear /)
  await press('Set a Reminder')
  await goOnFrom('Now you know why')

  await see('How does it feel?')
  await press('Later')
  await press('Read')
  await goOnFrom('How long does a habit take?')
  await see('A note for a lazy day')
})
