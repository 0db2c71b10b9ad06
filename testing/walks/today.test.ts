import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startApp, swipe } from './browser.ts'
import { signIn } from './sign-in.ts'

test('a habit can be checked off and stays so; a refused check goes back, its sheet at a pull', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press, see, problems } = phone
  await signIn(phone, 'cleo@example.com')

  await press('Track habit')
  const tick = page.getByRole('checkbox').first()
  await tick.waitFor()
  await page.locator('h1:focus', { hasText: 'Take a walk' }).waitFor() // or the screen below would still be read aloud
  await page.keyboard.press('Shift+Tab') // not into the screen below
  assert.equal(await page.locator(':focus').getAttribute('aria-label'), 'Close')
  await tick.tap()
  await see('1/1 done')
  await page.reload()
  await see('Take a walk')
  assert.equal(await page.getByText('Track habit').count(), 0)
  // A long press on one would open the browser's menu.
  const canTouchPicture = () => [...document.images].some(image => getComputedStyle(image).pointerEvents !== 'none')
  assert.equal(await page.evaluate(canTouchPicture), false)
  assert.deepEqual(problems, [])

  await app.tester('rule', { path: 'courses/habit-completed', status: 500 })
  await page.getByText('Take a walk').first().tap()
  await tick.tap()
  await see('Your changes were not saved. Please try again.')
  await see('1/1 done')
  await swipe(phone, page.getByText('1/1 done'), 0, 300)
  assert.equal(await tick.count(), 0)
})

test('the hidden coach takes no presses meant for the habits of the grid', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  await signIn(phone, 'ann@example.com')
  await phone.press('All habits')
  const habit = phone.page.getByRole('button', { name: /^Drink water/ }).last()
  await habit.tap({ position: { x: 60, y: 115 } }) // near its lower edge
  await phone.see('0/2')
})

test('icons take no presses meant for their neighbours', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page } = phone
  const getLabelAt = ({ x, y }: { x: number; y: number }) =>
    document.elementFromPoint(x, y)?.closest('[role=button]')?.getAttribute('aria-label')
  const findBox = async (name: string) => {
    const button = page.getByRole('button', { name })
    await button.click({ trial: true }) // Waits until it stands still.
    const box = await button.boundingBox()
    assert.ok(box)
    return box
  }
  await signIn(phone, 'ann@example.com')
  const views = await findBox('All habits')
  const firstDay = { x: views.x + views.width / 2, y: views.y + views.height + 15 }
  assert.match(String(await page.evaluate(getLabelAt, firstDay)), /^(Sunday|Today), /)

  await phone.press('A story for you')
  const share = await findBox('Share')
  const edge = { x: share.x + share.width - 2, y: share.y + share.height / 2 }
  assert.equal(await page.evaluate(getLabelAt, edge), 'Share')
})

test('the keyboard passes by the buttons of a picture that has scrolled away', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press } = phone
  await signIn(phone, 'ann@example.com')
  await press('Track habit')
  await press('Statistics')
  const button = page.getByLabel('Whole picture')
  const takesFocus = () =>
    button.evaluate(element => {
      element.focus()
      const hasFocus = document.activeElement === element
      element.blur()
      return hasFocus
    })
  await button.waitFor()
  assert.equal(await takesFocus(), true)
  await page.getByRole('button', { name: 'Share my result' }).scrollIntoViewIfNeeded()
  await page.waitForTimeout(500)
  assert.equal(await takesFocus(), false)
})

test('a mouse that is released elsewhere presses nothing, and an empty part of a sheet does not close it', async () => {
  await using app = await startApp()
  const phone = await app.newPhone()
  const { page, press } = phone
  await signIn(phone, 'ann@example.com')
  await press('Journal')
  const entry = page.getByRole('button', { name: /^Daily reflection/ }).first()
  await entry.hover()
  await page.mouse.down()
  await page.mouse.move(187, 660, { steps: 5 })
  await page.mouse.up()
  const sheet = page.getByRole('dialog')
  assert.equal(await sheet.count(), 0)

  await page.goBack()

  await press(/^Drink water/)
  for (const name of ['Edit', 'Edit', '2 times a day']) {
    await page.waitForTimeout(700) // the menu comes in
    await press(name)
  }
  const save = sheet.getByRole('button', { name: 'Save' })
  await save.click({ trial: true })
  await page.touchscreen.tap(100, (await save.boundingBox())!.y)
  await page.waitForTimeout(700)
  await save.click({ trial: true })
})
