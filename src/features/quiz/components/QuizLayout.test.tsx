/*
 * Plays a short quiz through the rendered layout, as a user would, and checks what is shown and
 * which events are tracked. Each test gets a new store, and the helpers press a control or choose
 * an answer and then let React settle. Covered are the whole way to the result, the headings,
 * double presses and the question before closing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ComponentProps, ReactNode } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { trackEvent } from '@/core/analytics/track-event'
import { createTestStore } from '../../../../testing/store'
import { HeadingContext, type HeadingView } from '@/ui/text/Heading'
import type { Quiz } from '../state/records'
import { QuizLayout } from './QuizLayout'

jest.mock('@/core/analytics/track-event', () => ({ trackEvent: jest.fn() }))

const answers = [
  { answer: 'Wrong', is_right: false },
  { answer: 'Right', is_right: true },
]
/**
 * One right answer of two falls in the range 0 to 1 and gives 'Cat'; two give 'Fish'.
 */
const quiz: Quiz = {
  id: 7,
  type: 'quiz',
  title: 'Water',
  questions: [
    { question: 'First?', description: 'Because', answers },
    { question: 'Second?', answers },
  ],
  results: [
    { title: 'Fish', description: '', preview: '', min_value: 2, max_value: 2 },
    { title: 'Cat', description: '', preview: '', min_value: 0, max_value: 1 },
  ],
}

/**
 * Read when a tree is rendered, so a second open() in the same test meets the answers of the
 * first.
 */
let store: ReturnType<typeof createTestStore>
const inApp = ({ children }: { children: ReactNode }) => (
  <Provider store={store as never}>
    <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom: 0 }}>{children}</SafeAreaInsetsContext>
  </Provider>
)
const open = (props: Partial<ComponentProps<typeof QuizLayout>> = {}) =>
  render(<QuizLayout quiz={quiz} onPressClose={() => {}} {...props} />, { wrapper: inApp })
const press = async (label: string) => {
  // A label can occur more than once, because the header and the controls above it get the same
  // handlers.
  fireEvent.click(screen.getAllByLabelText(label)[0])
  // The empty act lets pending promises and the updates they cause finish before the next check.
  await act(async () => {})
}
const choose = async (answer: string) => {
  fireEvent.click(screen.getByText(answer))
  await act(async () => {})
}
const events = () => jest.mocked(trackEvent).mock.calls.map(([, event]) => event)

beforeEach(() => {
  jest.clearAllMocks()
  store = createTestStore()
})

it('leads through its questions, keeps the first choice, and opens on the result the next time', async () => {
  const { unmount } = open({ source: 'feed' })
  await press('Next')
  // A question offers no way on until it has been answered.
  expect(screen.queryByLabelText('Next')).toBeNull()
  await choose('Wrong')
  // Must have no effect. If it replaced the first choice, two right answers would lead to 'Fish'.
  await choose('Right')
  await press('Next')
  await choose('Right')
  await press('Next')
  screen.getByText('Cat')
  expect(events()).toEqual([
    ...['start_open', 'start_success', 'question_1_open', 'question_1_success', 'question_1_next'],
    ...['question_2_open', 'question_2_success', 'question_2_next', 'result_open'],
  ])
  unmount()
  open()
  screen.getByText('Cat')
})

it('has one heading at each step, with which screen readers begin', async () => {
  const headings: unknown[] = []
  // The tests render to the DOM, so the registered view is an element whose text can be read.
  const register = (heading: HeadingView) => void headings.push((heading as unknown as Element).textContent)
  render(
    <HeadingContext value={register}>
      <QuizLayout quiz={quiz} onPressClose={() => {}} />
    </HeadingContext>,
    { wrapper: inApp },
  )
  await press('Next')
  expect(headings).toEqual(['Water', 'First?'])
})

it('counts a double press as one step', async () => {
  open()
  await press('Next')
  // Fired without waiting, so that the next press comes while this step may still be under way.
  fireEvent.click(screen.getAllByLabelText('Back')[0])
  await press('Back')
  expect(events().slice(-3)).toEqual(['question_1_open', 'question_1_back', 'start_open'])
})

it('asks before it closes on a question only', async () => {
  const onPressClose = jest.fn()
  open({ onPressClose })
  await press('Next')
  await press('Close')
  expect(onPressClose).not.toHaveBeenCalled()
  // Accepts the dialog; until then onPressClose must not run.
  await choose('Yes')
  expect(onPressClose).toHaveBeenCalledTimes(1)
})
