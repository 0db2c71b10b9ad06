/*
 * Runs the whole screen in a real stack navigator with a test store, and checks what reaches the
 * server, the photos and the previous screen. Capturing, saving photos, the keyboard state and the
 * motion setting are replaced, while the steps, the navigation and the requests run as written.
 * The helpers open the screen above HABIT_STATISTICS and press through its steps, and each test
 * sets its answers for the server before it needs them.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import type { VisualMotivationParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { startBack } from '@/platform/app-life/back'
import { savePhoto } from '@/platform/photos/photos'
import { VisualMotivation } from './VisualMotivation'

// jsdom draws no pixels, so a fixed file address stands for the captured picture.
jest.mock('@/platform/capture/capture', () => ({ captureView: async () => 'file:///picture.jpg' }))
// A jest.fn, so that the tests can count the calls. 'saved' is the one answer that saveToPhone
// takes as success.
jest.mock('@/platform/photos/photos', () => ({ savePhoto: jest.fn(async () => 'saved') }))
// jsdom fires no blur event when a focused field is removed.
jest.mock('@/ui/inputs/keyboard', () => ({
  ...jest.requireActual('@/ui/inputs/keyboard'),
  // The hint and the next button are rendered only while no keyboard is shown, so false is needed
  // to get past SHOW_HINT.
  useIsKeyboardShown: () => false,
}))
jest.mock('@/ui/animations/reduced-motion', () => ({ isMotionReduced: () => true, useReducedMotion: () => true }))

// The tests don't wait for the animations of the screen.
beforeEach(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))

const Stack = createStackNavigator()
/**
 * The order matters for the test with an unknown picture, which expects the first one, with id 1,
 * as the fallback.
 */
const pictures = [1, 2].map(id => ({ id, preview: '', file: `${id}.jpg`, is_deleted: false }))

async function open(params: VisualMotivationParams) {
  const store = createTestStore({ habits: { userHabits: { 7: aHabit(7) }, visualMotivationPics: pictures } })
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="HABIT_STATISTICS">{() => null}</Stack.Screen>
          <Stack.Screen name="VISUAL_MOTIVATION" component={VisualMotivation} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  // Navigating from the first screen leaves HABIT_STATISTICS below, so there is something to go
  // back to. The params of a test come last and can override the defaults.
  await act(async () =>
    navigationService.navigate(ROUTES.VISUAL_MOTIVATION, {
      userHabitId: 7,
      finishRoute: 'HABIT_STATISTICS',
      ...params,
    }),
  )
}

/**
 * Goes from CHOOSE_PHOTO over EDIT_TEXT and SHOW_HINT to FINISH. The first 'Done' is a button with
 * a visible title, whereas the second one and 'Next' are found by their labels.
 */
async function openLastStep(params: VisualMotivationParams) {
  await open(params)
  await press('Done')
  await press('Done', screen.findByLabelText)
  await press('Next', screen.findByLabelText)
}

/**
 * The find functions wait until the element appears, so a press can follow directly on the one
 * that changes the step.
 */
const press = async (name: string, find: (name: string) => Promise<HTMLElement> = screen.findByText) => {
  const found = await find(name)
  await act(async () => void fireEvent.click(found))
}

test('what the preview shows is saved, also after going back to it step by step', async () => {
  const requests = answerRequests({ 'PUT habits/users-habits/edit': ({ body }) => aHabit(7, body) })
  // A popstate event is what a browser fires when its back button is pressed.
  const pressBack = async () => {
    await act(async () => void dispatchEvent(new PopStateEvent('popstate')))
    await new Promise(resolve => setTimeout(resolve, 300)) // or the next one would be a quick second press
  }
  startBack(() => false)
  await open({ selectedPicId: 1, defaultText: 'Breathe', startStep: 'PREVIEW' })
  const edit = async () => {
    await press('Menu', screen.findByLabelText)
    await press('Edit motivation')
    // An open menu takes the back button.
    await waitFor(() => expect(screen.queryByText('Save to Gallery')).toBeNull())
  }
  await edit()
  // Chooses the second picture through the params of the open screen, which keeps its step and its
  // habit.
  await act(async () => navigationService.navigate(ROUTES.VISUAL_MOTIVATION, { selectedPicId: 2 }))
  await press('Done')
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: 'Slowly' } })
  // The first press leads from EDIT_TEXT to CHOOSE_PHOTO, and the second one to PREVIEW, where the
  // changes are sent.
  await pressBack()
  await pressBack()
  // Goes into editing and back without a change, which must not send a second request.
  await edit()
  await pressBack()
  expect(requests.map(({ body }) => body)).toEqual([{ id: 7, visual_motivation_id: 2, motivation_text: 'Slowly' }])
  // PREVIEW is the start step here, so this press leaves the screen.
  await pressBack()
  expect(navigationRef.getCurrentRoute()!.name).toBe('HABIT_STATISTICS')
})

test('a picture that the server refuses is not lost, and comes into the photos only once', async () => {
  // Without an answer for the edit request, saving on the server fails after the photo has been
  // saved.
  answerRequests({})
  await openLastStep({ selectedPicId: 2, defaultText: 'Breathe' })
  await press('Save to Gallery')
  await waitFor(() => expect(savePhoto).toHaveBeenCalledTimes(1))
  const requests = answerRequests({ 'PUT habits/users-habits/edit': ({ body }) => aHabit(7, body) })
  // The press is repeated until a request arrives, because the first attempt may still be running.
  await waitFor(async () => {
    await press('Save to Gallery')
    expect(requests).toHaveLength(1)
  })
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'HABIT_STATISTICS',
      params: { result: { route: 'VISUAL_MOTIVATION', finished: true } },
    }),
  )
  expect(requests[0].body).toEqual({ id: 7, visual_motivation_id: 2, motivation_text: 'Breathe' })
  // The second attempt skips the photos, since isOnPhone is still true from the first one.
  expect(savePhoto).toHaveBeenCalledTimes(1)
})

test('the picture that is shown is kept, when the chosen one is no longer known', async () => {
  const requests = answerRequests({ 'PUT habits/users-habits/edit': ({ body }) => aHabit(7, body) })
  await openLastStep({ selectedPicId: 99, defaultText: 'Breathe' })
  await press('Not now')
  await waitFor(() => expect(requests[0]?.body).toMatchObject({ visual_motivation_id: 1 }))
})

test('a picture that is saved late opens no screen, when the person has left', async () => {
  // Holds the server's answer back until the test calls it, so the person can leave in between.
  let save = () => {}
  answerRequests({
    'PUT habits/users-habits/edit': ({ body }) => new Promise(resolve => (save = () => resolve(aHabit(7, body)))),
  })
  await openLastStep({ selectedPicId: 2, defaultText: 'Breathe' })
  await press('Not now')
  await act(async () => navigationRef.goBack())
  save()
  // Longer than the 16 ms that finish waits before it navigates, so a late navigation would show
  // up below.
  await new Promise(resolve => setTimeout(resolve, 100))
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'HABIT_STATISTICS', params: undefined })
})
