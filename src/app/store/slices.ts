import { versionReducer } from '@/app/store/version-slice'
import { appReducer } from '@/core/app-status/slice'
import { navigationReducer } from '@/core/navigation/slice'
import { remoteConfigReducer } from '@/core/remote-config/slice'
import { settingsReducer } from '@/core/settings/slice'
import type { PersistedSlice } from '@/core/store/persistence'
import { isNumber, listOf, mapOf, recordOf, type Shape } from '@/core/store/shapes'
import { authReducer } from '@/features/account/state/auth-slice'
import { userReducer } from '@/features/account/state/user-slice'
import { coachReducer } from '@/features/coach/state/slice'
import { coursesReducer } from '@/features/courses/state/slice'
import { insightReducer } from '@/features/discover/state/insight-slice'
import { storiesReducer } from '@/features/discover/state/stories-slice'
import { tooltipsReducer } from '@/features/discover/state/tooltips-slice'
import { calendarReducer } from '@/features/habits/state/calendar-slice'
import { catalogueHabits, userHabit } from '@/features/habits/state/shapes'
import { habitsReducer } from '@/features/habits/state/slice'
import { journalDraftsReducer } from '@/features/journal/state/drafts-slice'
import { journalReducer } from '@/features/journal/state/slice'
import { firstSessionReducer } from '@/features/onboarding/state/first-session-slice'
import { firstSessionFlowStore } from '@/features/onboarding/state/first-session-flow-store'
import { FIRST_SESSION_STORE_NAME } from '@/features/onboarding/state/first-session-steps'
import { onboardingReducer } from '@/features/onboarding/state/slice'
import { quizReducer } from '@/features/quiz/state/slice'
import { rateUsReducer } from '@/features/ratings/state/slice'
import { messagingReducer } from '@/features/reminders/state/slice'
import { milestoneDays, milestones } from '@/features/statistics/state/shapes'
import { statsReducer } from '@/features/statistics/state/slice'
import type { AppAction } from './state'

type Rules<State> = {
  /**
   * Personal data is cleared when the person signs out. A list names the personal fields of a slice that also has
   * others.
   */
  isPersonal: boolean | (keyof State)[]
  /** False for a slice that is not stored on the device. */
  isKept?: false
  /** The key under which it is stored, if not the slice's name. */
  as?: string
  /**
   * Fields that are not stored with the slice: they come from the server, or hold what is on screen. `today-snapshot.ts`
   * stores some of them for the next start.
   */
  without?: (keyof State)[]
  shapes?: { [Field in keyof State]?: Shape }
}

type SliceReducer<State> = (state: State | undefined, action: AppAction) => State

const slice = <State>(reducer: SliceReducer<State>, rules: Rules<NoInfer<State>>) => ({ reducer, ...rules })

/** All slices: how each changes, and what happens to it when the app is closed and when the person signs out. */
const slices = {
  version: slice(versionReducer, { isPersonal: false }),
  app: slice(appReducer, {
    isPersonal: ['requests', 'errorRequest'],
    without: ['appState', 'loadingCompleted', 'requests', 'isConnected'],
  }),
  auth: slice(authReducer, { isPersonal: false }),
  calendar: slice(calendarReducer, {
    isPersonal: true,
    without: ['activeDay', 'isFuture', 'progress', 'earlierProgress', 'habitProgress'],
  }),
  habits: slice(habitsReducer, {
    isPersonal: true,
    without: ['baseCourseVersionForTest'],
    shapes: { userHabits: mapOf(userHabit), habits: mapOf(catalogueHabits), routines: mapOf(catalogueHabits) },
  }),
  courses: slice(coursesReducer, {
    isPersonal: true,
    without: ['dailyHabits', 'earlierDays', 'dailyProgress', 'chaptersStatus', 'modules', 'modulesData', 'journeyData'],
    shapes: { moduleSummaries: mapOf(recordOf({ chapters: listOf(recordOf({ id: isNumber })) })) },
  }),
  coach: slice(coachReducer, {
    // It belongs to the guided first session, which starts again for the next person.
    isPersonal: ['visibleTrackHabitTutorial'],
    without: ['visibleSmallMessages'],
  }),
  journal: slice(journalReducer, { isPersonal: true, without: ['habitReflectionQuestions'] }),
  journalDrafts: slice(journalDraftsReducer, { isPersonal: true }),
  insight: slice(insightReducer, {
    // `swipeTutorialShown` stays: the next person on this device is mostly the same one.
    isPersonal: [
      'feed',
      'feedBookmark',
      'readIds',
      'isLoadNextPageFeed',
      'countPages',
      'countPagesBookmark',
      'lastOpening',
      'lastFeedUpdate',
      'carousel',
      'habitsCarousel',
      'openItem',
    ],
    without: [
      'feed',
      'feedBookmark',
      'isLoadNextPageFeed',
      'countPages',
      'countPagesBookmark',
      'carousel',
      'habitsCarousel',
      'openItem',
    ],
  }),
  stories: slice(storiesReducer, {
    isPersonal: true,
    without: [
      'bookmarkStories',
      'pageInfo',
      'isLoadingNextPage',
      'isLoadingSuperNextPage',
      'isOpeningStory',
      'superPageInfo',
      'superStories',
      'bookmarkSuperStories',
      'newStories',
    ],
  }),
  quiz: slice(quizReducer, { isPersonal: true, isKept: false }),
  // `clearNotifications` clears it together with the reminders that it has planned.
  messaging: slice(messagingReducer, { isPersonal: false, without: ['systemLists'] }),
  navigation: slice(navigationReducer, { isPersonal: false, without: ['visibleTabBar'] }),
  onboarding: slice(onboardingReducer, { isPersonal: true }),
  rateUs: slice(rateUsReducer, {
    isPersonal: false,
    without: ['rateUsIsOpen', 'currentSessionProcessed', 'openFrom', 'isReviewDue'],
  }),
  remoteConfig: slice(remoteConfigReducer, { isPersonal: false, as: 'remote-config' }),
  settings: slice(settingsReducer, { isPersonal: false }),
  stats: slice(statsReducer, {
    // `countOfOpeningStatsScreen` stays, or the question about the statistics would come again.
    isPersonal: ['profile', 'journey', 'milestones', 'milestonesDays'],
    shapes: { milestones, milestonesDays: milestoneDays },
  }),
  tooltips: slice(tooltipsReducer, { isPersonal: false, as: 'TOOLTIPS' }),
  // Both fields open an account, so `store.ts` keeps them in the device's protected storage.
  user: slice(userReducer, { isPersonal: true, without: ['accessToken', 'uuidFromWeb'] }),
  firstSession: slice(firstSessionReducer, { isPersonal: true }),
  [FIRST_SESSION_STORE_NAME]: slice(firstSessionFlowStore.reducer, { isPersonal: true }),
}

export type AppState = { [Name in keyof typeof slices]: ReturnType<(typeof slices)[Name]['reducer']> }

type Fields = Record<string, unknown>
const entries = Object.entries(slices) as unknown as [
  keyof AppState,
  Rules<Fields> & { reducer: SliceReducer<Fields> },
][]

export const reducers = Object.fromEntries(entries.map(([name, { reducer }]) => [name, reducer]))

export const persistedSlices: PersistedSlice[] = entries
  .filter(([, { isKept = true }]) => isKept)
  .map(([stateKey, { as, without, shapes }]) => ({ stateKey, storageKey: as ?? stateKey, keptOut: without, shapes }))

/** Resets everything that belongs to the person, except the slices to keep. */
export function withoutPersonalData(state: AppState, keep: (keyof AppState)[] = []): AppState {
  const cleared = entries.flatMap(([key, { reducer, isPersonal }]) => {
    if (!isPersonal || keep.includes(key)) return []
    const initial = reducer(undefined, { type: '' })
    if (isPersonal === true) return [[key, initial]]
    return [[key, { ...state[key], ...Object.fromEntries(isPersonal.map(field => [field, initial[field]])) }]]
  })
  return { ...state, ...Object.fromEntries(cleared) }
}
