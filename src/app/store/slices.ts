import type { Reducer } from '@reduxjs/toolkit'
import { versionReducer } from '@/app/store/version-slice'
import { appReducer } from '@/core/app-status/slice'
import { navigationReducer } from '@/core/navigation/slice'
import { remoteConfigReducer } from '@/core/remote-config/slice'
import { settingsReducer } from '@/core/settings/slice'
import type { PersistedSlice } from '@/core/store/persistence'
import { mapOf, type Shape } from '@/core/store/shapes'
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
import { journalReducer } from '@/features/journal/state/slice'
import { firstSessionReducer } from '@/features/onboarding/state/first-session-slice'
import { firstSessionFlowStore } from '@/features/onboarding/state/first-session-flow-store'
import { onboardingReducer } from '@/features/onboarding/state/slice'
import { quizReducer } from '@/features/quiz/state/slice'
import { rateUsReducer } from '@/features/ratings/state/slice'
import { messagingReducer } from '@/features/reminders/state/slice'
import { milestoneDays, milestones } from '@/features/statistics/state/shapes'
import { statsReducer } from '@/features/statistics/state/slice'
import type { AppState } from './state'

export const reducers = {
  version: versionReducer,
  app: appReducer,
  auth: authReducer,
  calendar: calendarReducer,
  habits: habitsReducer,
  courses: coursesReducer,
  coach: coachReducer,
  journal: journalReducer,
  insight: insightReducer,
  stories: storiesReducer,
  quiz: quizReducer,
  messaging: messagingReducer,
  navigation: navigationReducer,
  onboarding: onboardingReducer,
  rateUs: rateUsReducer,
  remoteConfig: remoteConfigReducer,
  settings: settingsReducer,
  stats: statsReducer,
  tooltips: tooltipsReducer,
  user: userReducer,
  firstSession: firstSessionReducer,
  [firstSessionFlowStore.name]: firstSessionFlowStore.reducer,
} as unknown as { [Key in keyof AppState]: Reducer<AppState[Key]> }

type KeptSlice<State> = { as?: string; without?: (keyof State)[]; shapes?: { [Field in keyof State]?: Shape } }
type Kept = { [Key in keyof AppState]?: KeptSlice<AppState[Key]> }

/**
 * What stays on the device: every slice but `quiz`, under its own name, without the fields listed here.
 * Those begin anew with each start and come from the server, or belong to the moment.
 */
const kept: Kept = {
  version: {},
  app: { without: ['appState', 'loadingCompleted', 'requests', 'isConnected'] },
  auth: {},
  calendar: { without: ['activeDay', 'isFuture', 'progress', 'earlierProgress', 'habitProgress'] },
  habits: {
    without: ['baseCourseVersionForTest'],
    shapes: { userHabits: mapOf(userHabit), habits: mapOf(catalogueHabits), routines: mapOf(catalogueHabits) },
  },
  courses: {
    without: ['dailyHabits', 'earlierDays', 'dailyProgress', 'chaptersStatus', 'modules', 'modulesData', 'journeyData'],
  },
  coach: { without: ['visibleSmallMessages'] },
  journal: { without: ['habitReflectionQuestions'] },
  insight: {
    without: [
      'feed',
      'feedBookmark',
      'isLoadNextPageFeed',
      'countPages',
      'countPagesBookmark',
      'carousel',
      'habitsCarousel',
    ],
  },
  stories: {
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
  },
  messaging: { without: ['systemLists'] },
  navigation: { without: ['visibleTabBar'] },
  onboarding: {},
  rateUs: { without: ['rateUsIsOpen', 'currentSessionProcessed', 'openFrom'] },
  remoteConfig: { as: 'remote-config' },
  settings: {},
  stats: { shapes: { milestones, milestonesDays: milestoneDays } },
  tooltips: { as: 'TOOLTIPS' },
  // Both open an account, so they lie in the device's protected storage.
  user: { without: ['accessToken', 'uuidFromWeb'] },
  firstSession: {},
  'firstSession[FLOW]': {},
}

export const persistedSlices: PersistedSlice[] = Object.entries(kept).map(([stateKey, { as, without, shapes }]) => ({
  stateKey,
  storageKey: as ?? stateKey,
  keptOut: without as string[] | undefined,
  shapes,
}))
