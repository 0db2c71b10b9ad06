import { followScroll } from './follow-scroll.web'

it('hears every step of its list, and lets React Native Web hear the first one under each finger', () => {
  const [list, other] = [document.createElement('div'), document.createElement('div')]
  document.body.append(list, other)
  const heard: string[] = []
  document.addEventListener('scroll', ({ target }) => heard.push(target === list ? 'list' : 'other'), true)
  const steps = jest.fn()
  const leave = followScroll(list, steps)
  const move = (...elements: Element[]) => elements.forEach(element => element.dispatchEvent(new Event('scroll')))

  move(list, list, other, list)
  expect(heard).toEqual(['list', 'other'])
  dispatchEvent(new Event('pointerdown'))
  move(list, list)
  expect(heard).toEqual(['list', 'other', 'list'])
  expect(steps).toHaveBeenCalledTimes(5)

  leave()
  move(list)
  expect(steps).toHaveBeenCalledTimes(5)
})
