/*
 * Plays the whole questions step against a test store: it clicks answers by their visible names
 * and checks the stored index, the tracked events and the calls of `onNext`. `open` has to come
 * before any press, as it renders the step and waits for the first fade. Time is fake, so fades
 * and the unlock timer pass only through `wait` and `press`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { letMotionTakeTime } from '../../../../../../testing/moving'
import { answerRequests, createTestStore } from '../../../../../../testing/store'
import type { AppState } from '@/app/store/state'
import { setIsConnectedAC } from '@/core/app-status/actions'
import * as tracking from '@/core/analytics/track-event'
import { Onboarding } from './Onboarding'

/**
 * With metrics given at the start, the provider need not measure the window before it shows its
 * children.
 */
const NO_INSETS = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }
const track = jest.spyOn(tracking, 'trackEvent').mockImplementation(() => {})

beforeEach(() => {
  jest.useFakeTimers()
  // The spy is shared by all tests, and `events` reads its whole call list.
  track.mockClear()
  answerRequests({ 'PUT profile': () => ({}) })
})
afterEach(() => jest.useRealTimers())

/**
 * The async form also lets promises continue between timers, which `handleNext` needs because it
 * awaits its fades.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = async (name: string | RegExp) => {
  fireEvent.click(screen.getByRole('button', { name }))
  // Longer than both fades of a change together, 150 ms out and 150 ms in.
  await wait(400)
}
/**
 * Drops the analytics category and joins the event with its parameter values, so { category_type:
 * 'mental', response: 1 } ends as "mental 1".
 */
const events = () => track.mock.calls.map(([, event, params]) => [event, ...Object.values(params ?? {})].join(' '))

async function open(state: Partial<{ [Key in keyof AppState]: Partial<AppState[Key]> }> = {}) {
  const store = createTestStore(state)
  const onNext = jest.fn()
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={NO_INSETS}>
        <Onboarding onNext={onNext} />
      </SafeAreaProvider>
    </Provider>,
  )
  await wait(200)
  return { store, onNext }
}

it('asks one question after the other and keeps the answers', async () => {
  // The new category must drop this goal: the expected list at the end holds only FOCUS.
  const goals = ['WEIGHT' as const] // of a category that was chosen before
  const { store, onNext } = await open({ onboarding: { category: 'PHYSICAL', goals } })
  await press('Mental health')
  await press(/^OK/)
  expect(screen.getByRole('button', { name: 'Continue' }).getAttribute('aria-disabled')).toBe('true')
  await press('Sleep')
  await press('Focus')
  // The second press takes Sleep back, so no further select event is expected and the success
  // event counts 1.
  await press('Sleep')
  await press('Continue')
  // The next two questions share one component, so this heading goes away only because
  // `QuestionFrame` keys its page by title.
  const heading = screen.getByRole('heading')
  await press('I’m on the move every day')
  expect(heading.isConnected).toBe(false) // or screen readers would not read the next question
  await press('Very often')
  // Five answers were given from index 0, hence 5.
  expect(store.getState().onboarding).toMatchObject({ category: 'MENTAL', goals: ['FOCUS'], questionsIndex: 5 })
  expect(onNext).not.toHaveBeenCalled()
  expect(events()).toEqual([
    'category_open',
    'category_success mental',
    'current_state_open mental',
    'current_state_success mental ok',
    'improve_area_open mental',
    'improve_area_select sleep',
    'improve_area_select focus',
    'improve_area_success mental 1',
    'habit_question_1_open mental',
    'habit_question_1_success mental 1',
    'habit_question_2_open mental',
    'habit_question_2_success mental 3',
    'habit_question_3_open mental',
  ])
})

it('moves once for two quick answers, and not at all without a connection', async () => {
  // No question has index 99, so the step falls back to the first one.
  const { store } = await open({ onboarding: { questionsIndex: 99 } })
  // The second click comes while the first change is running. It still sets the category, but
  // `handleNext` ignores it, so the index becomes 1 and not 2.
  fireEvent.click(screen.getByRole('button', { name: 'Physical health' }))
  await press('Mental health')
  expect(store.getState().onboarding).toMatchObject({ category: 'MENTAL', questionsIndex: 1 })
  act(() => void store.dispatch(setIsConnectedAC(false)))
  await press(/^Fine/)
  expect(store.getState().onboarding.questionsIndex).toBe(1)
})

it('lets people answer the last question again when the next step does not come', async () => {
  // With this setting the question at index 3 is the last, so its button calls `onNext` instead of
  // moving the index.
  const remoteConfig = { skipOnbQuestions: true }
  const { onNext } = await open({ onboarding: { questionsIndex: 3, category: 'MENTAL' }, remoteConfig })
  await press('Challenges')
  // Starts the 500 ms lock. The press after it falls into the lock and is ignored; 400 ms and then
  // 500 ms later the lock is over and a press counts again.
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }))
  await press('Continue')
  expect(onNext).toHaveBeenCalledTimes(1)
  await wait(500)
  await press('Continue')
  expect(onNext).toHaveBeenCalledTimes(2)
})

it('takes no answer while the questions change, nor without a connection', async () => {
  // Must come before rendering, as the lock can be observed only while fades last.
  letMotionTakeTime()
  const { store } = await open()
  const isLocked = (name: string | RegExp) =>
    !!screen.getByRole('button', { name }).closest('[style*="pointer-events: none"]')
  // The change takes 300 ms. After 200 ms the next question is there but still fading in, and so
  // locked; after 400 ms it is free.
  fireEvent.click(screen.getByRole('button', { name: 'Mental health' }))
  expect(isLocked('Mental health')).toBe(true)
  await wait(200)
  expect(isLocked(/^OK/)).toBe(true)
  await wait(200)
  expect(isLocked(/^OK/)).toBe(false)
  act(() => void store.dispatch(setIsConnectedAC(false)))
  expect(isLocked(/^OK/)).toBe(true)
})
