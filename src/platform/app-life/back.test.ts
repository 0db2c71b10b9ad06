import { onBack, startBack } from './back'

it('asks the newest handler first, then the navigator, and leaves the page when nobody wants a press of its own', () => {
  const asked: string[] = []
  const answer = (name: string, isHandled: boolean) => () => asked.push(name) > 0 && isHandled
  const clock = jest.spyOn(performance, 'now').mockReturnValue(0)
  const leave = jest.spyOn(history, 'back').mockImplementation(() => undefined)
  let hasScreenBelow = true
  startBack(() => answer('navigator', hasScreenBelow)())
  const press = () => {
    asked.length = 0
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
  press()
  expect(leave).not.toHaveBeenCalled()
  clock.mockReturnValue(1000)
  press()
  expect(leave).toHaveBeenCalledTimes(1)
})
