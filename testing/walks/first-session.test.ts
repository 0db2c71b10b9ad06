import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp, type Phone } from './browser.ts'
import { beginAsGuest } from './sign-in.ts'

const GUIDED = { firstSessionFlow: ['setup', 'act', 'track', 'milestone', 'goal', 'promise', 'coach'] }

/** Keeps a finger on a text for so many milliseconds. */
async function hold({ page }: Phone, text: string, time: number) {
  const box = (await page.getByText(text).boundingBox())!
  const touchPoints = [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }]
  const finger = await page.context().newCDPSession(page)
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints })
  await page.waitForTimeout(time)
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

test('whoever does the habit later puts the tips about checking off aside, and nothing counts as done', async () => {
  await using app = await startApp({ firstSessionFlow: ['act', 'track', 'milestone', 'goal'] })
  for (const [opensSheet, height] of [
    [false, 667],
    [true, 450], // as on a phone on its side
  ] as const) {
    const phone = await app.newPhone({ viewport: { width: 375, height } })
    const { page, press, see } = phone
    await beginAsGuest(phone)
    await press('Tap to start')
    await press("Let's Go!")
    await press('I’ll do it later')
    await see('Track your good deeds')
    if (opensSheet) {
      await page.getByRole('button', { name: 'Track habit' }).last().tap()
      await see(/^Click here to complete/)
    }
    await page.waitForTimeout(800) // the tip comes in
    await page.touchscreen.tap(60, height - 20)
    for (const bubble of ['Small wins keep you motivated', 'Your efforts deserve appreciation']) {
      await see(bubble)
      assert.equal(await page.getByRole('img', { name: /^Explorer/ }).count(), 0)
      await press('Ok')
    }
    await see('Your progress matters')
    await press('Ok')
    await press('I Can Do It!')
    await page.getByText('hat-trick').waitFor({ state: 'hidden' })
    assert.equal(await page.getByText('Track habit').filter({ visible: true }).count(), 1)
    assert.deepEqual(phone.problems, [])
    await page.close()
  }
})

test('a new person is led to the first check and the pledge, over failures and reloads, and is free then', async () => {
  await using app = await startApp(GUIDED)
  const phone = await app.newPhone()
  const { page, press, see } = phone
  const follow = async (...bubbles: string[]) => {
    for (const bubble of bubbles) {
      await see(bubble)
      await press('Ok')
    }
  }
  await beginAsGuest(phone)
  await press('Tap to start')
  await app.tester('rule', { path: 'habits/users-habits/add', status: 500 })
  await press("Let's Go!")
  await see('Your habit was not added. Please try again.')
  await press("Let's Go!")
  await see('When and where?')
  await page.reload()
  for (const title of ['When and where?', 'Which days suit you?', 'And what time?']) {
    await see(title)
    await page.waitForTimeout(800) // the page comes in
    await press('Next')
  }
  await page.getByText('at home').tap()
  await press('Remind Me')
  await press('Complete Setup')
  await press("I've Done!")

  await see('Track your good deeds')
  await page.reload()
  await see('Track your good deeds')
  await page.getByRole('button', { name: 'Track habit' }).last().tap()
  await see(/^Click here to complete/)
  await page.getByRole('checkbox').last().tap()
  await press('Let’s go!')
  await follow('Small wins keep you motivated', 'Your efforts deserve appreciation', 'Your progress matters')
  await press('I Can Do It!')
  await see('Hold here to pledge')
  await hold(phone, 'Hold here', 1000)
  await hold(phone, 'Hold here', 4200)
  await see('Accepted')
  await follow('Your personal coach', 'Inspiring content', 'Most helpful content')

  await press('Add a habit')
  await press('I Can Do It!')
  await page.reload()
  await see('Breathe for a minute')
  await page.waitForTimeout(2000)
  assert.equal(await page.getByText(/Your personal coach|Track your good deeds|Pledge/).count(), 0)
  assert.deepEqual(
    phone.problems.filter(problem => !problem.includes('500')),
    [],
  )
})
