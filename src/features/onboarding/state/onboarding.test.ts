/*
 * Runs the selectors and thunks of the onboarding against a test store with scripted server
 * answers. The first two tests cover the order of steps under remote parameters, the others how a
 * personal detail reaches the account after a failed request or before there is an account.
 */
import { answerRequests, createTestStore } from '../../../../testing/store'
import { sendAuthByDeviceAction } from '@/features/account/state/login'
import { selectFirstSessionFlow } from './first-session-selectors'
import { selectFlow } from './flow-selectors'
import { getNextRouteAction } from './navigation'
import { savePersonalDetail, sendMissingDetails } from './personal-details'

it('orders the steps as the remote parameters say and goes on where it was left', () => {
  const onboarding = { lastStep: 'LANDING' as const }
  const store = createTestStore({
    onboarding,
    remoteConfig: { onboardingHiddenScreens: ['WELCOME', 'MAGIC', 'NOTIFICATION'], personalInfoPlace: 'end' },
  })
  expect(selectFlow(store.getState()).join()).toBe('SUPPORT,QUESTIONS,PROGRAM,LANDING,ADD_NAME,GENDER,YEARS,MESSAGE')
  // Without an argument the saved `lastStep` itself is returned, not the step after it.
  expect(store.dispatch(getNextRouteAction())).toBe('LANDING')
  expect(store.dispatch(getNextRouteAction('LANDING'))).toBe('ADD_NAME')
  // MAGIC is hidden here, so it has no place in the flow and the first step follows.
  expect(store.dispatch(getNextRouteAction('MAGIC'))).toBe('SUPPORT')
  expect(store.dispatch(getNextRouteAction('MESSAGE'))).toBeNull()
})

it('leads through known groups of the first session only', () => {
  // `constructor` is inherited by plain objects, so a simple lookup would find a function instead
  // of a list of steps. The check for own keys drops it.
  const { getState } = createTestStore({ remoteConfig: { firstSessionFlow: ['coach', 'constructor', 'act'] } })
  expect(selectFirstSessionFlow(getState()).join()).toBe('start,select_preset,select_list,coach_1,coach_2,coach_3,act')
})

it('sends a personal detail that the server did not take again at the next start, and only once', async () => {
  const { dispatch, getState } = createTestStore()
  // The test adds answers to this same object later, and requests sent after that get them.
  const answers: Parameters<typeof answerRequests>[0] = {}
  const requests = answerRequests(answers)
  await dispatch(savePersonalDetail({ gender: 'female' }))
  // The gender is kept locally, but `data` has no user property yet. That difference marks the
  // detail as not sent.
  expect(getState().user).toMatchObject({ gender: 'female', data: {} })

  answers['PUT profile'] = () => true
  // The first pass brings the total to 3 requests. It also sets `user_gender`, so the second pass
  // finds nothing missing and the total stays 3.
  for (const sent of [3, 3]) {
    await dispatch(sendMissingDetails())
    // The user property is dispatched without being awaited, so its request gets a moment to be
    // recorded.
    await new Promise(resolve => setTimeout(resolve, 20))
    expect(requests).toHaveLength(sent)
  }
  expect(requests[1].body).toMatchObject({ gender: 'female' })
})

it('gives a new account the personal details that were chosen before it', async () => {
  const { dispatch, getState } = createTestStore({ user: { accessToken: null, id: null } })
  const answers: Parameters<typeof answerRequests>[0] = {}
  const requests = answerRequests(answers)
  await dispatch(savePersonalDetail({ gender: 'female' }))

  answers['POST auth/register-by-device'] = () => ({ id: 5, access_token: 'new' })
  answers['PUT profile'] = () => true
  // The detail was chosen without an account. One PUT with the gender is expected in all, although
  // `sendMissingDetails` runs after the registration too.
  await dispatch(sendAuthByDeviceAction('Rirerov', false))
  await dispatch(sendMissingDetails())
  expect(getState().user.data.userProperty).toMatchObject({ user_gender: 'female' })
  expect(requests.filter(({ method, body }) => method === 'PUT' && body.gender === 'female')).toHaveLength(1)
})
