import { createLatestWriteQueue } from './latest-write'

let leaveApp = () => {}
jest.mock('@/platform/app-life/app-state', () => ({
  isAppActive: () => true,
  watchAppState: (tell: (state: string) => void) => (leaveApp = () => tell('background')),
}))

const settle = () => new Promise(resolve => setTimeout(resolve))

it('sends what waits when the app is left, before any timer and any answer', async () => {
  const write = createLatestWriteQueue<boolean>((a, b) => a === b)
  const sent: [string, boolean][] = []
  const ends: string[] = []
  const answers: ((isTaken: boolean) => void)[] = []
  const check = (slot: string, isDone: boolean) =>
    write(slot, !isDone, isDone, () => {
      sent.push([slot, isDone])
      return new Promise(resolve => answers.push(resolve))
    }).then(({ end }) => ends.push(`${slot} ${end}`))

  void check('a', true)
  await settle()
  void check('a', false)
  void check('b', true)
  expect(sent).toEqual([['a', true]])

  leaveApp()
  await Promise.resolve()
  await Promise.resolve()
  expect(sent).toEqual([
    ['a', true],
    ['a', false],
    ['b', true],
  ])
  answers.forEach(answer => answer(true))
  await settle()
  expect(ends.sort()).toEqual(['a done', 'a replaced', 'b done'])
})
