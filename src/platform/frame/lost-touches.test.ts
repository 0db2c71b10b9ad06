import { passOnLostTouches } from './lost-touches.web'

it('tells the page that a finger was lifted, also if the touched element is gone', () => {
  passOnLostTouches()
  document.body.innerHTML = '<main><p><b>Track habit</b></p></main>'
  const seen: string[] = []
  const note = ({ type, target }: Event) => void seen.push(`${type} ${(target as Element).tagName}`)
  for (const type of ['touchstart', 'touchmove', 'touchend']) document.addEventListener(type, note)
  const label = document.querySelector('b')!
  const touch = (type: string) => {
    const event = new TouchEvent(type, { bubbles: true })
    for (const list of ['touches', 'targetTouches', 'changedTouches']) Object.defineProperty(event, list, { value: [] })
    label.dispatchEvent(event)
  }
  touch('touchstart')
  touch('touchend')
  touch('touchstart')
  label.parentElement!.remove()
  touch('touchmove')
  touch('touchend')
  expect(seen).toEqual(['touchstart B', 'touchend B', 'touchstart B', 'touchmove MAIN', 'touchend MAIN'])
})
