import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

onPhones('Discover shows the feed, and what is saved', async phone => {
  const { press, see } = phone
  await signIn(phone)
  await press('Discover')
  await see('Small steps that go far')
  await press('Saved insights')
  await see('How far you’ve come')
  await press('Lark, tortoise or owl?')
  await see('Find out which part of the day is yours')
  await press('Close') // the lesson
  await press('Close')
  await see('Habits')
})

onPhones('an article, a podcast and a film open and lead back; a question is answered', async phone => {
  const { press, see, type } = phone
  await signIn(phone)
  await press('Discover')
  await press('Small steps that go far')
  await see('Use Swipe')
  await see(/^Most plans for a better life/)
  await press('Close') // the lesson
  await press('Close')
  await press('A minute by the sea')
  await press('Play')
  await press('Close')
  await press('Rest your eyes on the sea')
  await press('Close')
  await press('A reason to smile')
  await type('What made you smile today?', 'A snail')
  await press('Done')
  await see(/^You’re making great progress/)
})
