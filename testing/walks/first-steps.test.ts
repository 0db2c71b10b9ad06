import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp } from './browser.ts'

/** What each step says, and what is pressed on it. */
const STEPS: [string, ...(string | RegExp)[]][] = [
  ["What's your name?", 'Skip'],
  ['How do you identify?', 'Other'],
  ['What year were you born?', 'Continue'],
  ['We believe in you!', "Let's Do It!"],
  ["I'd like to better my...", 'Mental health'],
  ['How would you describe your mental health?', /^Fine/],
  ['What would you like to improve at the moment?', 'Focus', 'Continue'],
  ['What could help you keep your spirit up?', 'Visible progress', 'Continue'],
  ["You're on your way to", 'Get My Plan'],
  ['You are all set to start developing new habits', "Let's Do It!"],
]

test('the beginning goes on where it was left, whenever the page is loaded anew', async () => {
  await using app = await startApp({
    onboardingHiddenScreens: ['LANDING', 'NOTIFICATION'],
    skipOnbQuestions: true,
    magicDurationLoad: 1,
  })
  const { page, press, see, problems } = await app.newPhone()
  await press('Get Started!')
  await press('Start!')
  for (const [text, ...buttons] of STEPS) {
    await see(text)
    await page.reload()
    await see(text)
    await page.waitForTimeout(500) // until the step has come in it takes no answer
    for (const button of buttons) await press(button)
  }
  await see('Tap to start')
  await page.reload()
  await see('Tap to start')
  assert.equal(await page.getByText('Get Started!').count(), 0)
  assert.deepEqual(problems, [])
})
