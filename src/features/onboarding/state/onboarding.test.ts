import { createTestStore } from '../../../../testing/store'
import { selectFirstSessionFlow } from './first-session-selectors'
import { selectFlow } from './flow-selectors'
import { getNextRouteAction } from './navigation'

it('orders the steps as the remote parameters say and goes on where it was left', () => {
  const onboarding = { lastStep: 'LANDING' as const }
  const store = createTestStore({
    onboarding,
    remoteConfig: { onboardingHiddenScreens: ['WELCOME', 'MAGIC', 'NOTIFICATION'], personalInfoPlace: 'end' },
  })
  expect(selectFlow(store.getState()).join()).toBe('SUPPORT,QUESTIONS,PROGRAM,LANDING,ADD_NAME,GENDER,YEARS,MESSAGE')
  expect(store.dispatch(getNextRouteAction())).toBe('LANDING')
  expect(store.dispatch(getNextRouteAction('LANDING'))).toBe('ADD_NAME')
  expect(store.dispatch(getNextRouteAction('MAGIC'))).toBe('SUPPORT')
  expect(store.dispatch(getNextRouteAction('MESSAGE'))).toBeNull()
})

it('leads through known groups of the first session only', () => {
  const { getState } = createTestStore({ remoteConfig: { firstSessionFlow: ['coach', 'constructor', 'act'] } })
  expect(selectFirstSessionFlow(getState()).join()).toBe('start,select_preset,select_list,coach_1,coach_2,coach_3,act')
})
