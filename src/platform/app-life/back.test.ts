/*
 * Takes the browser's back handling through one sequence of presses, in which each step builds on
 * the last. The clock is mocked, so pauses between presses are exact.
 */
import { onBack, startBack } from './back'

it('asks the newest handler first, then the navigator, ignores a quick second press, and leaves the page at the end', () => {
  const asked: string[] = []
  // `push` returns the new length, always above 0, so this logs the name and yields `isHandled`.
  const answer = (name: string, isHandled: boolean) => () => asked.push(name) > 0 && isHandled
  let now = 0
  jest.spyOn(performance, 'now').mockImplementation(() => now)
  const leave = jest.spyOn(history, 'back').mockImplementation(() => undefined)
  let hasScreenBelow = true
  startBack(() => answer('navigator', hasScreenBelow)())
  const press = (pause = 1000) => {
    asked.length = 0
    now += pause
    dispatchEvent(new PopStateEvent('popstate'))
    return asked.join()
  }

  onBack(answer('page', false))
  const endDialog = onBack(answer('dialog', true))
  expect(press()).toBe('dialog')
  endDialog()
  expect(press()).toBe('page,navigator')
  expect(history.state).toBe('app')
  expect(leave).not.toHaveBeenCalled()

  hasScreenBelow = false
  // 200 ms after a handled press is below the limit of 300, so nobody is asked.
  expect(press(200)).toBe('')
  expect(leave).not.toHaveBeenCalled()
  press()
  expect(leave).toHaveBeenCalledTimes(1)
})
