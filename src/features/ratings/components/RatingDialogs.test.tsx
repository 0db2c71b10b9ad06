/*
 * Plays the rating dialogs through as a person would, with a real store, fake timers and a fake
 * current route. Tests open a dialog by dispatching, let time pass with wait(), press what is on
 * the screen and then check the store, the navigation or the list of events. The route is a plain
 * variable, so a change of it takes effect only after redraw().
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { registerTracker } from '@/core/analytics/hub'
import { navigationService } from '@/core/navigation/navigation-service'
import { askForReview } from '@/platform/review/review'
import { createTestStore } from '../../../../testing/store'
import { setIsOpenedRateUsModalAC, setRateFeatureTitleAC, setRateFeatureTypeAC } from '../state/slice'
import { RatingDialogs } from './RatingDialogs'

// Stands in for the system's review dialog and resolves to true, as if it had been shown.
jest.mock('@/platform/review/review', () => ({ askForReview: jest.fn(async () => true) }))
jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

let told: string[]
// Registered once for the file. It reads the variable at each event, so the fresh array from
// beforeEach is the one that gets filled.
registerTracker('test', { trackEvent: (category, event) => void told.push(`${category}_${event}`) })
let route: string
jest.spyOn(navigationService, 'getCurrentRoute').mockImplementation(() => ({ key: route, name: route }))
const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation()

beforeEach(() => {
  jest.useFakeTimers()
  // Clears the recorded calls but keeps the implementations, so the mocked route and review still
  // work in the next test.
  jest.clearAllMocks()
  told = []
  route = 'TODAY_screen'
})
afterEach(() => jest.useRealTimers())

// In steps, because React renders a step's changes at its end.
async function wait(ms = 700) {
  // 700 ms make seven steps. A duration between two steps is rounded up, so 250 would pass 300.
  for (let passed = 0; passed < ms; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100))
}
/**
 * Includes the wait, so the fades started by the press are over when it returns. Where the moment
 * before matters, the tests click directly.
 */
const press = async (name: string) => {
  fireEvent.click(screen.getByLabelText(name))
  await wait()
}

function show() {
  // The mood dialog needs a finished first session, and its way to the support needs a user.
  const store = createTestStore({ 'firstSession[FLOW]': { isStarted: true, isFinished: true }, user: { id: 7 } })
  // Makes new elements on each call. With the same element React could skip the render, and a
  // changed route would go unnoticed.
  const draw = () => (
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <Provider store={store}>
        <RatingDialogs />
      </Provider>
    </SafeAreaInsetsContext>
  )
  const { rerender } = render(draw())
  return { ...store, redraw: () => rerender(draw()) }
}

it('asks for a review after a good mood, when its own dialog has gone', async () => {
  const { dispatch } = show()
  act(() => void dispatch(setIsOpenedRateUsModalAC({ isOpen: true, from: 'TODAY' })))
  await wait()
  await press('Pretty good')
  fireEvent.click(screen.getByText('Done'))
  // The dialog is still closing here, so the review must not have been asked for yet.
  expect(askForReview).not.toHaveBeenCalled()
  await wait()
  expect(askForReview).toHaveBeenCalledTimes(1)
  // "Pretty good" is mood 4. The choice and the sending each give an event for Today and then one
  // for the counter; the opening gives only the first kind.
  expect(told).toEqual(['today_rate_us_open', 'today_rate_us_4', 'rate_us_4', 'today_rate_us_send', 'rate_us_send'])
})

it('leads from a poor mood to the support, and tells nothing of Today elsewhere', async () => {
  const { dispatch } = show()
  act(() => void dispatch(setIsOpenedRateUsModalAC({ isOpen: true })))
  await wait()
  await press('Completely okay')
  fireEvent.click(screen.getByText('Done'))
  await wait()
  expect(navigate).toHaveBeenCalledWith('CONTACT_US')
  // Without an origin only the counters remain. "Completely okay" is mood 3, which is not above
  // the limit and so leads to the support.
  expect(told).toEqual(['rate_us_3', 'rate_us_send'])
})

it('thanks for stars, and remembers that five of them deserve a review', async () => {
  const { dispatch, getState } = show()
  // Both actions belong together, because the dialog stays closed until it has a title and a type.
  act(() => {
    dispatch(setRateFeatureTitleAC('Was this insightful?'))
    dispatch(setRateFeatureTypeAC('STATS'))
  })
  await wait()
  // Escape must not close the dialog, otherwise the press on the star below would find nothing.
  fireEvent.keyUp(document, { key: 'Escape' })
  await press('5 of 5 stars')
  expect(screen.getByText('Thank you for your feedback!')).toBeTruthy()
  // The type is still set while the thanks are shown; it goes only when their time is over.
  expect(getState().rateUs).toMatchObject({ needShowRateUs: true, rateFeatureType: 'STATS' })
  // Long enough for the rest of the 2000 ms of thanks and the closing animation.
  await wait(2700)
  expect(getState().rateUs.rateFeatureType).toBeNull()
  expect(screen.queryByText('Thank you for your feedback!')).toBeNull()
})

it('does not ask again when another screen has opened during the thanks', async () => {
  const { dispatch, getState, redraw } = show()
  act(() => {
    dispatch(setRateFeatureTitleAC('Was this insightful?'))
    dispatch(setRateFeatureTypeAC('STATS'))
  })
  await wait()
  await press('3 of 5 stars')
  route = 'GOAL_COMPLETED'
  redraw()
  // Only about 1400 ms have passed since the star, and the timer needs some 2300 with the fade
  // before it. So it is the hiding that clears the type here.
  await wait()
  expect(getState().rateUs.rateFeatureType).toBeNull()
})

it('waits until nobody reads or celebrates', async () => {
  route = 'GOAL_COMPLETED'
  const { dispatch, redraw } = show()
  act(() => void dispatch(setIsOpenedRateUsModalAC({ isOpen: true })))
  await wait()
  // The opening is in the store already, but this route keeps the dialog hidden.
  expect(screen.queryByText('Done')).toBeNull()
  route = 'TODAY_screen'
  redraw()
  await wait()
  // Nothing was dispatched again, so the opening has outlasted the other screen.
  expect(screen.getByText('Done')).toBeTruthy()
})
