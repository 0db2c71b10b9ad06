import { createTestStore } from '../../../../testing/store'
import { getIsFinishedFirstSession, selectFirstSessionFlow } from './first-session-selectors'
import { selectFlow } from './flow-selectors'
import { getNextRouteAction } from './navigation'

const FLOW = 'firstSession[FLOW]'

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

it.each([
  ['a new person', {}, { isStarted: false, isFinished: false }, false],
  ['someone with a habit', { 7: {} }, { isStarted: false, isFinished: false }, true],
  ['someone who is in the middle of it', { 7: {} }, { isStarted: true, isFinished: false }, false],
  ['someone who has been led through', {}, { isStarted: true, isFinished: true }, true],
])('knows whether %s has the first session behind them', (_, userHabits, flow, isFinished) => {
  const { getState } = createTestStore({ habits: { userHabits: userHabits as never }, [FLOW]: flow })
  expect(getIsFinishedFirstSession(getState())).toBe(isFinished)
})
