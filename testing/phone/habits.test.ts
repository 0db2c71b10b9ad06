import { onPhones } from './phone.ts'
import { startWithHabit } from './start.ts'

onPhones('a habit from the catalogue is set up with the coach, then checked off', async phone => {
  const { press, see } = phone
  await startWithHabit(phone, 'Take a walk')
  await press('Add a habit')
  await press(/Single habit/)
  await press('View Drink water')
  await press('Start')
  await see('A time and a place')
  await press('Continue')
  for (const title of ['When and where?', 'Which days suit you?', 'And what time?']) {
    await see(title)
    await press('Next')
  }
  await press(/at home/)
  await press('Remind Me')
  await see('Your plan is set!')
  await press('Next')
  await see('Smaller than you think')
  await press('Close')
  // The next chapter can wait, and makes room for the habit.
  await see('Small enough to begin')
  await press('Skip')
  await see('Coach · Setting sail · 2/4')
  await press('Track habit')
  await see('0/1')
  await press(/^Drink water/)
  await see('1/1 done')
})

onPhones("a habit of one's own gets a name and an icon, and is deleted from the grid", async phone => {
  const { press, see, type } = phone
  await startWithHabit(phone, 'Take a walk')
  await press('Add a habit')
  await press(/Single habit/)
  await press('Add')
  await type(/^What habit/, 'Water the plants')
  await press('Next')
  await press('3')
  await press('Done')
  await see('Water the plants')
  await see('Discover')

  // With one habit left there is no grid, and the coach is back.
  await press('All habits')
  await see('Add')
  await press(/^Water the plants/)
  await press('Edit')
  await press('Delete')
  await press('Delete Habit')
  await press('Coach')
})
