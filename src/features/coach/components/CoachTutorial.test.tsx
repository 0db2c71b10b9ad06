/*
 * Drives a tutorial through its `visible` prop alone and compares the order of its callbacks with
 * one log. `setUp` renders it hidden and returns the log and a `show` that renders the same tree
 * again, so the component keeps its state between calls. The last test checks the placing of the
 * message by numbers, without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { letMotionTakeTime } from '../../../../testing/moving'
import { createTestStore } from '../../../../testing/store'
import { CoachTutorialWithSmallMessageComponent } from './CoachTutorialWithSmallMessageComponent'
import { placeMessage } from './spotlight/places'

beforeEach(() => {
  jest.useFakeTimers()
  letMotionTakeTime()
})
afterEach(() => jest.useRealTimers())

/**
 * Shared by the tests, which dispatch nothing to it themselves.
 */
const store = createTestStore()
// In steps, because React renders a step's changes at its end.
async function wait(ms: number) {
  for (let passed = 0; passed < ms; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50))
}

function setUp() {
  const log: string[] = []
  // Makes a callback that logs its word, so one array shows what was called and in which order.
  const say = (word: string) => () => void log.push(word)
  const draw = (visible: boolean) => (
    <Provider store={store}>
      <CoachTutorialWithSmallMessageComponent
        visible={visible}
        title="Your Journal"
        message="Tap here"
        btnText="Ok"
        onPressResolve={say('ok')}
        onPressReject={say('beside')}
        onModalWillShow={say('coming')}
        onModalShow={say('shown')}
        onModalHide={say('gone')}
      >
        {({ inTutorial }) => (
          <TouchableTextComponent
            text={inTutorial ? 'copy' : 'journal'}
            onPress={say(inTutorial ? 'copy' : 'journal')}
          />
        )}
      </CoachTutorialWithSmallMessageComponent>
    </Provider>
  )
  // Starts hidden, so that `show(true)` is a real change from hidden to visible.
  const { rerender } = render(draw(false))
  return { log, show: (visible: boolean) => rerender(draw(visible)) }
}

it('explains a live copy, and only asks to be closed', async () => {
  const { log, show } = setUp()
  show(true)
  await wait(600)
  // A tutorial that isn't visible yet can't be rejected.
  fireEvent.click(screen.getByTestId('backdrop'))
  await wait(600)
  // The copy's own button works, and both the message's button and its text resolve.
  for (const text of ['copy', 'Ok', 'Tap here']) fireEvent.click(screen.getByText(text))
  fireEvent.click(screen.getByTestId('backdrop'))
  fireEvent.keyUp(document, { key: 'Escape' })
  // The early press on the backdrop left no entry. The two `beside` come from the later press and
  // from Escape. None of these hides the tutorial, which stays until `visible` changes.
  expect(log).toEqual(['coming', 'shown', 'copy', 'ok', 'ok', 'beside', 'beside'])

  show(false)
  await wait(1000)
  expect(log.at(-1)).toBe('gone')
  expect(screen.queryByText('copy')).toBeNull()
})

it('tells nothing of a light that was taken back before it came, and returns when it is wanted while it leaves', async () => {
  const { log, show } = setUp()
  show(true)
  // Too early for `coming`, so taking the tutorial back leaves the log empty, without a `gone`
  // either.
  await wait(300)
  show(false)
  await wait(1000)
  expect(log).toEqual([])

  show(true)
  await wait(1200)
  show(false)
  await wait(200)
  show(true)
  await wait(1000)
  // It was wanted again 200 ms into leaving, so it is shown a second time without a new `coming`,
  // and `gone` is never reported.
  expect(log).toEqual(['coming', 'shown', 'shown'])
  expect(screen.queryByText('copy')).not.toBeNull()
})

// The columns are y, the expected top and, if it isn't 50, the height of the highlight. Below: 100
// + 50 + 35 = 185. In the second row 485 + 100 would pass the end at 560, so it is 400 - 35 - 100
// = 265. In the third neither side fits, so it is 560 - 100 = 460.
it.each([
  ['below', 100, 185],
  ['above, where there is no room below', 400, 265],
  ['at the lower edge, where there is room on neither side', 60, 460, 500],
])('places what the coach says %s', (_, y, top, h = 50) => {
  expect(placeMessage({ x: 0, y, w: 100, h }, 100, 35, { start: 20, end: 560 })).toBe(top)
})
