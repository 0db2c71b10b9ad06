/*
 * Renders the screen with a test store and fixed insets, then works it as a user does, through the
 * text box and the buttons found by their role. `open` waits for the first timers and hands back
 * `type` and `press`; the tests then compare what reached the navigation, the analytics and the
 * caller's callback. Navigation is replaced by an empty function, so the screen stays mounted
 * after it has returned a result and a test can go on using it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { TextInputParams } from '@/core/navigation/route-params'
import { showNotificationError } from '@/ui/dialogs/banner'
import { createTestStore } from '../../../../testing/store'
import { TextInputScreen } from './TextInputScreen'

jest.mock('@/core/analytics/track-event', () => ({ trackEvent: jest.fn() }))
// The rest of the module stays real, because the screen also calls `hideNotificationError` from
// it.
jest.mock('@/ui/dialogs/banner', () => ({
  ...jest.requireActual('@/ui/dialogs/banner'),
  showNotificationError: jest.fn(),
}))
const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {})

beforeEach(() => {
  jest.useFakeTimers()
  // Forgets the recorded calls but keeps the implementations, so `navigate` still does nothing in
  // the next test.
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

/**
 * The async variant lets promises settle between the timers, which the awaited callbacks need, and
 * `act` applies the state updates that follow.
 */
const wait = (ms = 1000) => act(() => jest.advanceTimersByTimeAsync(ms))

async function open(params: TextInputParams) {
  render(
    <Provider store={createTestStore()}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <TextInputScreen route={{ name: 'TEXT_INPUT', params: { from: 'TODAY', ...params } }} />
      </SafeAreaInsetsContext>
    </Provider>,
  )
  await wait()
  return {
    type: (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } }),
    async press(name: string) {
      fireEvent.click(screen.getByRole('button', { name }))
      await wait()
    },
  }
}

/**
 * Without a value this is the result of leaving: `finished` is false and there is no `value` key.
 */
const result = (value?: string) => ({ finished: value !== undefined, route: 'TEXT_INPUT', ...(value && { value }) })

it('returns the trimmed text to the screen that asked, never the hint for blanks', async () => {
  const { type, press } = await open({
    hint: 'Start typing',
    isReflection: true,
    additionalParamsForAnalytics: { question_id: 7 },
  })
  type('   ')
  await press('Done')
  expect(navigate).not.toHaveBeenCalled()
  // These are 14 characters; trimming the two outer spaces leaves the 12 expected as
  // `char_number`.
  type(' Sun & $& <b> ')
  await press('Done')
  expect(navigate.mock.calls).toEqual([['TODAY', { from: 'TEXT_INPUT', result: result('Sun & $& <b>') }]])
  expect(jest.mocked(trackEvent).mock.calls).toEqual([
    ['content', 'reflection_question', { question_id: 7 }],
    ['content', 'reflection_answer', { question_id: 7, char_number: 12 }],
  ])
})

it.each([
  ['answers no', async () => false],
  ['fails', () => Promise.reject(new Error('offline'))],
])('lets the text be sent again when the caller %s', async (_, callback) => {
  const save = jest.fn(callback)
  const { type, press } = await open({ callback: save })
  type('Sun')
  // Not awaited, so the second click comes while the first save is still pending and must not
  // start another.
  fireEvent.click(screen.getByRole('button', { name: 'Done' }))
  await press('Done')
  expect(save).toHaveBeenCalledTimes(1)
  expect(showNotificationError).toHaveBeenCalledWith({ text: 'Your answer was not saved. Please try again.' })
  await press('Done')
  expect([save.mock.calls.length, navigate.mock.calls.length]).toEqual([2, 0])
})

it('asks before it drops a text, and tells the caller that it was left', async () => {
  const callback = jest.fn()
  // The field starts with the draft, which differs from the saved value, so Close has to ask.
  const { type, press } = await open({ callback, value: 'Rain', draft: 'Rain and' })
  await press('Close')
  await press('Cancel')
  expect(callback).not.toHaveBeenCalled()
  await press('Close')
  await press('Yes')
  expect([callback.mock.calls, navigate.mock.calls]).toEqual([
    [[result()]],
    [['TODAY', { from: 'TEXT_INPUT', result: result() }]],
  ])
  // Blank or unchanged text leaves without a question. The callback was already called once after
  // "Yes", so index 0 expects 2 calls and index 1 expects 3.
  for (const [index, nothingNew] of ['  ', 'Rain'].entries()) {
    type(nothingNew)
    await press('Close')
    expect(callback).toHaveBeenCalledTimes(index + 2)
  }
})

it('lets a text of several lines be continued at its end', async () => {
  // The caret belongs after 3 letters, the line break and 8 more characters, at 12.
  await open({ value: 'Sun\nand wind' })
  const field = screen.getByRole<HTMLTextAreaElement>('textbox')
  expect([document.activeElement, field.selectionStart]).toEqual([field, 12])
})
