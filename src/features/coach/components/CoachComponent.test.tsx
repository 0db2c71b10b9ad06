/*
 * Renders `CoachComponent` with a real test store and fake timers, and follows what a person sees
 * and presses as messages, banners and first-session tips come and go. `open` builds the state
 * from a few switches, renders, and hands back the store with two logs of ended and skipped steps.
 * Time passes only through `wait`, so each expectation looks at a known moment of a transition.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import * as events from '@/core/analytics/track-event'
import type { SuperStoryItem } from '@/features/discover/state/records'
import { setFirstSessionGuide } from '@/features/onboarding/state/first-session-flow-manager'
import { aHabit, aModule, pagesOf } from '../../../../testing/courses'
import { letMotionTakeTime } from '../../../../testing/moving'
import { createTestStore } from '../../../../testing/store'
import { setSmallMessage } from '../state/slice'
import { setTodayPhase } from '../state/today-phase'
import { CoachComponent } from './CoachComponent'

beforeEach(() => {
  // Fake timers have to be in place before `open` renders, since the component may start timers at
  // once. The today phase is set by a plain call and not through the store that `open` creates, so
  // it is set again for each test.
  jest.useFakeTimers()
  letMotionTakeTime()
  setTodayPhase('still')
})
afterEach(() => jest.useRealTimers())

type Given = { course?: boolean; story?: boolean; step?: string }

function open({ course, story, step }: Given) {
  const ended: string[] = []
  const skipped: string[] = []
  // Stands in for the guide of the first session: it only records which step was finished and
  // which was skipped, so a test can tell the two endings apart.
  const guide = {
    finishCurrStep: (step: string) => ended.push(step),
    skipCurrStep: (step: string) => skipped.push(step),
  }
  setFirstSessionGuide(() => guide as never)
  // The summary is a module of its own, apart from the one under `modules`, and its first chapter
  // gets the variant `short`.
  const module = pagesOf(aModule(1, [undefined]))
  module.chapters[0].variant = 'short'
  // Without `step` the spread adds nothing, and the store keeps its own initial first-session
  // state.
  const store = createTestStore({
    habits: { userHabits: { 7: aHabit(7) } },
    courses: course ? { modules: { 1: { 1: [aModule(1, [undefined])] } }, moduleSummaries: { 1: module } } : {},
    stories: { superStories: story ? { 7: { id: 5 } as SuperStoryItem } : {} },
    ...(step && { 'firstSession[FLOW]': { isStarted: true, flow: [step], statuses: { [step]: 'current' } } }),
    app: { loadingCompleted: true },
  })
  // The child prints the flag it receives: `covered` means that the large message lies over the
  // habits.
  render(
    <Provider store={store}>
      <CoachComponent userHabitId={7} show scrollTo={jest.fn()} toSuperstory={jest.fn()}>
        {({ visibleLargeMessage }) => <p>{visibleLargeMessage ? 'covered' : 'free'}</p>}
      </CoachComponent>
    </Provider>,
  )
  return { ended, skipped, ...store }
}

// In steps, because React renders a step's changes at its end.
async function wait(ms: number) {
  // Rounds up to whole steps: `wait(120)` lets 150 ms pass.
  for (let passed = 0; passed < ms; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50))
}
/**
 * Matches the whole text of an element, and gives null instead of throwing if there is none.
 */
const isThere = (text: string) => screen.queryByText(text) !== null

it('never shows the large and the small bubble together', async () => {
  const { dispatch } = open({ course: true })
  const look = () => [isThere('covered'), isThere('Continue'), isThere('Coach · · 1/1')]
  expect(look()).toEqual([true, true, false])
  act(() => dispatch(setSmallMessage(7)))
  // Still within the change: the large bubble has not gone yet, so the small one must not be
  // there. 500 ms later they have swapped.
  await wait(250)
  expect(look()).toEqual([true, true, false])
  await wait(500)
  expect(look()).toEqual([false, false, true])
})

it('says what waits beside a banner when she is pressed, and a quick second press does not answer it', async () => {
  const track = jest.spyOn(events, 'trackEvent').mockClear()
  open({ course: true, story: true })
  // The banner keeps the message back, so the habits stay free until the coach is pressed.
  expect(isThere('free')).toBe(true)
  const coach = screen.getByRole('button', { name: 'Coach' })
  fireEvent.click(coach)
  await wait(100)
  // The first press only asked for the message. This one comes while it is still moving in, so
  // `pressCoach` drops it, and no event is tracked.
  fireEvent.click(coach)
  await wait(1000)
  expect([isThere('covered'), track.mock.calls.map(([, name]) => name)]).toEqual([true, []])
})

it('moves the focus to the large bubble and back', async () => {
  // Stands outside the component and has the focus before it renders, so that there is a place to
  // return to. Testing Library doesn't clean it up, hence the removal at the end.
  const button = document.body.appendChild(document.createElement('button'))
  button.focus()
  const { dispatch } = open({ course: true })
  expect(document.activeElement).toBe(screen.getByRole('heading'))
  act(() => dispatch(setSmallMessage(7)))
  await wait(750)
  expect(document.activeElement).toBe(button)
  button.remove()
})

// The total counts the banner: 2 steps for the coach alone, 3 with a banner.
it.each<[string, Given, string, string]>([
  ['the coach', { course: true, step: 'coach_1' }, 'Step 1 out of 2', 'coach_1'],
  ['the coach, then a banner', { course: true, story: true, step: 'coach_1' }, 'Step 1 out of 3', 'coach_1'],
  ['the banner', { story: true, step: 'coach_2' }, 'Step 2 out of 3', 'coach_2'],
])('points at %s in the first session', async (_, given, count, step) => {
  const { ended } = open(given)
  // However long it stays, a tip doesn't end its step by itself. Only the press does.
  await wait(5000)
  expect([isThere(count), ended]).toEqual([true, []])
  fireEvent.click(screen.getByText('Ok'))
  await wait(1500)
  expect(ended).toEqual([step])
})

it.each(['coach_1', 'coach_2'])('leaves %s out when there is nothing to point at', async step => {
  const { ended, skipped } = open({ step })
  // The step isn't given up at once: nothing is skipped after 2 seconds, but it is after 4, and it
  // never counts as finished.
  await wait(2000)
  expect(skipped).toEqual([])
  await wait(2000)
  expect([ended, skipped]).toEqual([[], [step]])
})
