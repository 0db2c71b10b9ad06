import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

const MORNING = [/^Drink a glass/, /^Open the window/, /^Stretch/, /^Brush your teeth/, /^Step into/]

onPhones('three habits are checked off, all together and one by one, and the goal is celebrated', async phone => {
  const { press, see } = phone
  const check = async (names: (string | RegExp)[], count: string) => {
    for (const name of names) await press(name)
    await see(count)
  }
  await signIn(phone)
  await press('All habits')
  await see('Add') // the last card of this layout
  await press(/^Drink water/)
  await check(['Drink water, 09:00', 'Drink water, 18:00'], '2/2 done')
  await press('Close')
  await press(/^Fresh start/)
  await check(MORNING, '1/1 done')
  await press('Close')
  // After the fifth check an iPhone asks for stars.
  if (phone.system === 'ios') await press('Cancel')
  await press('One habit')
  await press(/^Breathe for a minute/)
  await check([/^Breathe for a minute/], 'Now you can add new habits and routines')
  await press('Let’s go!')
  await see("Here's an idea for your next step")
  await press('Close')
  await see('1/1 done')
  await press('Close')
  await see('Discover')
})

onPhones('the coach asks about a missed day, and offers a chapter and a story', async phone => {
  const { press, see } = phone
  await signIn(phone)
  await press('Coach')
  await see('Ann, your thoughts matter!')
  await press('Start')
  await see('Ooops!')
  await press(/^Yes/)
  await press('Close')
  await press('Yes')
  await press('Coach')
  await see('Ann, do you remember your intention?')
  await press('Sure!')
  await press('A story for you')
  await see('Share')
  await press('Close')
  await press(/^Drink water/)
  await see('Coach · Setting sail · 3/4')
  await press(/^(Go!|Start|I’m Ready!)$/)
  await see('What is it for?')
})
