import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { getShowLogsRequests } from '@/core/app-status/selectors'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { IS_ANDROID } from '@/platform/device/os'
import { COURSE_DEFAULTS, type RemoteCourseParams } from './defaults'
import type { RemoteConfigState } from './slice'

/** Selectors that need a habit or the onboarding stand in `features/habits/state/remote-parameters.ts`. */
const select =
  <Key extends keyof RemoteConfigState>(key: Key) =>
  (state: AppState) =>
    state.remoteConfig[key]

// Onboarding and first session
export const getOnbHiddenScreens = select('onboardingHiddenScreens')
export const getOnbSkipQuestions = select('skipOnbQuestions')
export const getOnbSkipMeans = select('skipOnbMeans')
export const getMagicDurationLoadMs = (state: AppState) => state.remoteConfig.magicDurationLoad * 1000
export const getPersonalInfoPlace = select('personalInfoPlace')
export const getWelcomeListType = select('welcomeListType')
export const getAuthPlaceInOnboarding = select('authPlaceInOnboarding')
export const getOnboardingRateUsIOS = select('onboardingRateUsIOS')
export const getOpenDescriptionPlan = select('openDescriptionPlan')
export const getFirstSessionFlow = select('firstSessionFlow')
export const getSecondHabitOrRoutineId = select('secondHabitOrRoutineId')
export const getShowChangeHabitPhrase = select('showChangeHabitPhrase')

// Habits and courses
export const getBackdatingTrackingLock = select('backdatingTrackingLock')
export const getHabitsWithDailyReflection = select('habitsWithDailyReflection')
export const getEnabledSuperstoryBanner = select('enabledSuperstoryBanner')
export const getHabitHookMessageTimeoutHideMinutes = select('habitHookMessageTimeoutHideMinutes')
export const getHabitHookReminderTime = select('habitHookReminderTime')
export const getStyleSelectHabitType = select('styleSelectHabitType')
export const getBreakModuleNumber = select('breakModuleNumber')

const COURSE_KEYS = Object.keys(COURSE_DEFAULTS) as (keyof RemoteCourseParams)[]

/** The ten parameters that decide which course a new habit gets. */
export const selectRemoteCourseParams = createSelector(
  COURSE_KEYS.map(select),
  (...values) => Object.fromEntries(values.map((value, i) => [COURSE_KEYS[i], value])) as RemoteCourseParams,
)

// Reminders
export const getPlanningAheadOfNotifications = select('planningAheadOfNotifications')
export const getIsUseRemotePush = select('remotePush')
export const getRemotePushConfig = select('remotePushConfig')

// Rating and survey
export const getShowCustomRateUsDialog = (state: AppState) =>
  IS_ANDROID && state.remoteConfig.showCustomRateUsDialogAndroid
export const getIsShowTodayRateUs = select('isShowTodayRateUs')
export const getOpenModalSessionPeriod = select('openModalSessionPeriod')
export const getSurveyConfig = select('surveyConfig')
export const getFeatureEstimationTriggers = select('featureEstimationTriggers')
export const getRateCoreFeaturesTriggers = select('rateCoreFeaturesTriggers')

// Support and account
const publisher = (state: AppState) => state.remoteConfig.publisherSpecificParams
export const getTermsUrl = (state: AppState) => publisher(state).termsUrl
export const getPrivacyUrl = (state: AppState) => publisher(state).privacyUrl
export const getSupportEmail = (state: AppState) => publisher(state).supportEmail
export const getZendeskTokenId = (state: AppState) => state.remoteConfig.zendeskTokenId || BUILD_SETTINGS.supportToken
export const getIsTurnOnDevMenu = select('isTurnOnDevMenu')
/** The request log is shown only while the developer menu is switched on. */
export const selectAreLogsShown = (state: AppState) => getShowLogsRequests(state) && getIsTurnOnDevMenu(state)
export const getHasManualFeed = select('hasManualFeed')
export const getFirstHabitsCompletions = select('firstHabitsCompletions')
