/*
 * Checks the rating and survey rules by dispatching announcements and thunks to a test store and
 * reading the result. The bare import of `./reactions` registers the handlers that turn
 * announcements into counts and requests. Platform, session number and clock live outside the
 * store, so the tests set them before they dispatch. The survey's marks live in the device storage
 * and outlast a single store, which some tests rely on and others must clear.
 */
import type { AppState } from '@/app/store/state'
import { sessionInfo } from '@/core/analytics/session-info'
import { insightRead } from '@/features/discover/state/announcements'
import { addReadIdAC } from '@/features/discover/state/insight-slice'
import { habitChecked } from '@/features/habits/state/announcements'
import { reflectionsCounted } from '@/features/journal/state/announcements'
import { setCountOfReflections } from '@/features/journal/state/slice'
import { storage } from '@/platform/storage/storage'
import { createTestStore } from '../../../../testing/store'
import './reactions'
import { closeFeatureRateAction } from './feature-rating'
import { openRateUsModalAction, openTodayRateUsAction } from './rate-us'
import { countSurvey, decideOnSurvey, toSurveyAddress } from './survey'
import { clearFeedbackStorageData } from './survey-marks'

/**
 * The prefix `mock` is required: jest moves `jest.mock` above the declarations and lets its
 * factory refer to outer variables with such names.
 */
const mockOs = { IS_IOS: false, IS_ANDROID: false }
jest.mock('@/platform/device/os', () => ({
  ...jest.requireActual('@/platform/device/os'),
  // A getter reads mockOs at each access, so runOn can switch the platform after the modules are
  // loaded. A plain value would be fixed when the factory runs.
  get IS_IOS() {
    return mockOs.IS_IOS
  },
  get IS_ANDROID() {
    return mockOs.IS_ANDROID
  },
}))
const runOn = (system: 'ios' | 'android') =>
  void Object.assign(mockOs, { IS_IOS: system === 'ios', IS_ANDROID: system === 'android' })

type Given = { remoteConfig?: Partial<AppState['remoteConfig']>; rateUs?: Partial<AppState['rateUs']> }

/**
 * The first session counts as over unless a test says otherwise, because the rating thunks do
 * little or nothing before that.
 */
const createStore = (given: Given = {}, isFirstSessionOver = true) =>
  createTestStore({ ...given, 'firstSession[FLOW]': { isStarted: true, isFinished: isFirstSessionOver } })

const check = habitChecked.announce({ userHabitId: 1, type: 'habit', day: '2026-03-23', isCompleted: true })
const uncheck = habitChecked.announce({ userHabitId: 1, type: 'habit', day: '2026-03-23', isCompleted: false })
const OWN_DIALOG = { showCustomRateUsDialogAndroid: true }

it('asks an iPhone for a review with the third check and for stars with the fifth', () => {
  runOn('ios')
  const { dispatch, getState } = createStore()
  // Each round unchecks first, which must not count, so the six rounds bring the counter to 1
  // through 6. The review flag stays true from round 3 on because no component is there to consume
  // it.
  const seen = Array.from({ length: 6 }, () => {
    dispatch(uncheck)
    dispatch(check)
    const { isReviewDue, rateFeatureType } = getState().rateUs
    return [isReviewDue, rateFeatureType]
  })
  const [asked, starred] = [
    [true, null],
    [true, 'CHECK'],
  ]
  expect(seen).toEqual([[false, null], [false, null], asked, asked, starred, starred])
  dispatch(closeFeatureRateAction())
  // The seventh check has passed the trigger of 5, and triggers match on equality, so the closed
  // request doesn't come back.
  dispatch(check)
  expect(getState().rateUs).toMatchObject({ rateFeatureType: null, rateFeatureTitle: '', countCheckedHabits: 7 })
})

it('counts reflections and what was read for the same one request', () => {
  runOn('android')
  const { dispatch, getState } = createStore({
    remoteConfig: { rateCoreFeaturesTriggers: { CONTENT: 2, REFLECTION: 4 } },
  })
  const isAsked = () => getState().rateUs.wasShownRateCoreFeature
  // Three reflections of 4 and one insight of 2 leave both triggers unmet. The second insight
  // makes 2 of 2 and uses up the shared request.
  dispatch(setCountOfReflections(3))
  dispatch(reflectionsCounted.announce())
  dispatch(addReadIdAC({ id: 1, userHabitId: 3 }))
  dispatch(insightRead.announce())
  expect(isAsked()).toBe(false)
  dispatch(addReadIdAC({ id: 2, userHabitId: 3 }))
  dispatch(insightRead.announce())
  expect(isAsked()).toBe(true)
  // Stars for a feature are limited to iOS, so Android gets the core request alone.
  expect(getState().rateUs.rateFeatureType).toBeNull()
})

it('keeps the one request while its dialog could not come', () => {
  runOn('android')
  // The check raises the count from 2 to 3, which meets the default trigger. The thunk still
  // returns before it sets the flag, because the app's own dialog can't open during the first
  // session.
  const { dispatch, getState } = createStore({ remoteConfig: OWN_DIALOG, rateUs: { countCheckedHabits: 2 } }, false)
  dispatch(check)
  expect(getState().rateUs).toMatchObject({ wasShownRateCoreFeature: false, rateUsIsOpen: false })
})

describe('after a check', () => {
  const ask = openRateUsModalAction({ from: 'TODAY' })

  // The first row opens the dialog: 0 checks is even and 3 % 3 is 0. The other rows break one
  // condition each, such as 4 % 3 = 1 or a count that has reached the maximum of 3.
  it.each([
    ['in the third run', 3, {}, true],
    ['not in the first one', 0, {}, false],
    ['not in the fourth one', 4, {}, false],
    ['not after an odd number of checks', 3, { countCheckedHabits: 1 }, false],
    ['three times in all', 3, { countOpenModal: 3 }, false],
  ])('the dialog comes %s', (_, session, rateUs, isOpen) => {
    runOn('android')
    sessionInfo.number = session
    const { dispatch, getState } = createStore({ remoteConfig: OWN_DIALOG, rateUs })
    dispatch(ask)
    expect(getState().rateUs.rateUsIsOpen).toBe(isOpen)
  })

  it('a run decides once', () => {
    runOn('android')
    sessionInfo.number = 4
    const { dispatch, getState } = createStore({ remoteConfig: OWN_DIALOG })
    dispatch(ask)
    // Session 6 would fit the period of 3, but the request in session 4 has already set
    // currentSessionProcessed, which is tested before the session number.
    sessionInfo.number = 6
    dispatch(ask)
    expect(getState().rateUs).toMatchObject({ rateUsIsOpen: false, currentSessionProcessed: true })
  })
})

it.each([
  ['the dialog on Android', 'android', { rateUsIsOpen: true, openFrom: 'TODAY', isReviewDue: false }],
  ["the system's on an iPhone", 'ios', { rateUsIsOpen: false, isReviewDue: true }],
] as const)('ends the first session with %s', (_, system, expected) => {
  runOn(system)
  // The same configuration serves both systems. It turns on the app's own dialog for Android, so
  // the iPhone falls back to the system's review.
  const { dispatch, getState } = createStore({ remoteConfig: { ...OWN_DIALOG, isShowTodayRateUs: true } })
  dispatch(openTodayRateUsAction())
  expect(getState().rateUs).toMatchObject({ ...expected, wasShownTodayRateUs: true })
})

describe('the survey', () => {
  const DAY = 86_400_000
  // Noon matters: the mark holds a day without a time, and more than the configured number of days
  // must have passed. Five days later at noon that is true for 5.
  const start = new Date(2026, 2, 23, 12).getTime()
  beforeEach(async () => {
    // The clock is fake, but these three stay real so that awaited storage calls can still settle.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], now: start })
    await clearFeedbackStorageData()
  })
  afterEach(() => jest.useRealTimers())

  /** Whether the survey is due in each session. `days` are the starts of the sessions, counted from the first one. */
  async function decide(surveyConfig: object, days: number[], isSeen = true) {
    const { dispatch } = createStore({
      remoteConfig: { surveyConfig: { version: 1, session: 0, day: 0, surveyLink: '', ...surveyConfig } },
    })
    const answers: boolean[] = []
    for (const day of days) {
      jest.setSystemTime(start + day * DAY)
      const reason = await dispatch(decideOnSurvey())
      // This sets the mark that ends the rule by days. With `isSeen` false it is left out, as if
      // nobody had seen the survey.
      if (reason && isSeen) countSurvey(reason)
      answers.push(reason !== null)
    }
    return answers
  }

  // In the last row the first run stores the version and counts as 1. The run on day 2 is the
  // third and matches `session`; day 4 is too early; day 5 matches `day` and is marked as shown,
  // so day 6 gives nothing.
  it.each([
    ['never by default', { version: 0 }, [0, 1, 9], [false, false, false]],
    ['in the run that begins it', { session: 1 }, [0, 0], [true, false]],
    ['at once when it is due after one day', { day: 1 }, [0, 3], [true, false]],
    [
      'in the third run and after five days',
      { session: 3, day: 5 },
      [0, 1, 2, 4, 5, 6],
      [false, false, true, false, true, false],
    ],
  ])('comes %s', async (_, config, days, expected) => {
    expect(await decide(config, days)).toEqual(expected)
  })

  it('comes until somebody has seen it', async () => {
    expect(await decide({ day: 5 }, [0, 6, 7], false)).toEqual([false, true, true])
  })

  it('begins anew with a higher version only', async () => {
    // Each call makes a new store, but the stored version 2 remains, so version 1 is not new and
    // its run counts as the second.
    expect(await decide({ version: 2, session: 1 }, [0])).toEqual([true])
    expect(await decide({ version: 1, session: 1 }, [0])).toEqual([false])
    expect(await decide({ version: 3, session: 1 }, [0])).toEqual([true])
  })

  it('comes by no rule but the first when the device cannot be read', async () => {
    // Without marks the stored version is taken as 0. Version 0 is then not new and ends in null,
    // while version 1 is new and matches `session: 1` at once.
    jest.spyOn(storage, 'getMany').mockRejectedValue(new Error('locked'))
    expect(await decide({ version: 0, session: 1, day: 1 }, [0])).toEqual([false])
    expect(await decide({ session: 1 }, [0])).toEqual([true])
    jest.restoreAllMocks()
  })
})

it.each([
  ['https://survey.example/a', 'https://survey.example/a'],
  ['HTTP://survey.example', 'HTTP://survey.example'],
  ['httpsurvey.example/x', 'https://httpsurvey.example/x'],
  ['javascript:alert(1)', 'https://javascript:alert(1)'],
])('opens %s as %s', (link, address) => {
  expect(toSurveyAddress(link)).toBe(address)
})
