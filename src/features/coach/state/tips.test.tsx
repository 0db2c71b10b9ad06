/*
 * Takes the turns of the tips through a whole session: requests, touches, another screen on top
 * and a postponed tip. Small components ask for a turn, fake timers run through the pauses, and
 * the texts on the screen tell which tip has it. The steps build on each other, because the turns
 * are kept in module state that isn't reset between tests.
 */
import { act, render, screen } from '@testing-library/react'
import { noteTouchEnd, noteTouchStart, postponeTip, useTipTurn, type TipName } from './tips'
import { setTodayPhase } from './today-phase'

beforeEach(() => {
  jest.useFakeTimers()
  setTodayPhase('still')
})
afterEach(() => jest.useRealTimers())

const Tip = ({ name, isWanted }: { name: TipName; isWanted: boolean }) =>
  useTipTurn(name, isWanted) ? <p role="status">{name}</p> : null

function Today({ wanted }: { wanted: TipName[] }) {
  // The reverse of the priority, so that `switchMode` can't come first merely because it asked
  // first.
  const names: TipName[] = ['checkProgress', 'journal', 'longTap', 'switchMode']
  return names.map(name => <Tip key={name} name={name} isWanted={wanted.includes(name)} />)
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const shown = () => screen.queryAllByRole('status').map(tip => tip.textContent)

it('brings tips one at a time, the next after the person has done something else', async () => {
  const { rerender } = render(<Today wanted={['journal', 'longTap', 'switchMode']} />)
  await wait(10)
  expect(shown()).toEqual(['switchMode'])

  rerender(<Today wanted={['journal', 'longTap']} />)
  // Time alone isn't enough: `switchMode` was the last tip, and a touch has to end before another
  // may follow.
  await wait(60_000)
  expect(shown()).toEqual([])

  act(noteTouchStart)
  await wait(3000)
  expect(shown()).toEqual([])
  act(noteTouchEnd)
  // Still within the pause of 1500 ms; the next wait makes it 2000 ms.
  await wait(1000)
  expect(shown()).toEqual([])
  await wait(1000)
  expect(shown()).toEqual(['longTap'])

  // A finger comes down before the tip has opened.
  act(noteTouchStart)
  expect(shown()).toEqual([])
  act(noteTouchEnd)
  await wait(2000)
  expect(shown()).toEqual(['longTap'])

  // The tip hides while another screen is open and is shown again afterwards.
  act(() => setTodayPhase('covered'))
  await wait(1000)
  expect(shown()).toEqual([])
  act(() => setTodayPhase('still'))
  await wait(10)
  expect(shown()).toEqual(['longTap'])

  // After it was postponed, the other tips can be shown.
  act(postponeTip)
  act(noteTouchStart)
  act(noteTouchEnd)
  await wait(2000)
  expect(shown()).toEqual(['journal'])
})
