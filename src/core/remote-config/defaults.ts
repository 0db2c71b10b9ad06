import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { OWN_ORIGIN } from '@/platform/network/origin'

type FeatureCounts = Partial<Record<'CHECK' | 'CONTENT' | 'REFLECTION' | 'STATS', number>>
/** Catalogue id of a habit (-1: one's own habit) → course or its version. */
type CourseByHabit = Record<string, number>

type RemotePushConfig = { title?: string; body?: string; days?: number; time?: string }
type SurveyConfig = { version: number; session: number; day: number; surveyLink: string }

export const WELCOME_LIST_TYPE = { OLD: 'old', NEW_TEXT: 'new_text', NEW_SCREEN: 'new_screen' } as const
export const STYLE_SELECT_HABIT_TYPE = { APPLES: 'apples', PLANTS: 'plants', STARS: 'stars' } as const

const ONBOARDING = {
  /** Onboarding steps that are left out. */
  onboardingHiddenScreens: ['WELCOME', 'ADD_NAME', 'GENDER', 'YEARS', 'LANDING'] as string[],
  skipOnbQuestions: false,
  skipOnbMeans: false,
  /** Seconds for which the plan seems to be built. */
  magicDurationLoad: 8,
  /** "beginning": name, gender and year of birth follow the welcome; else they follow the landing page. */
  personalInfoPlace: 'beginning' as string,
  welcomeListType: WELCOME_LIST_TYPE.OLD as string,
  authPlaceInOnboarding: null as string | null,
  /** The onboarding step at which iOS asks for a review. */
  onboardingRateUsIOS: null as string | null,
  openDescriptionPlan: false,
  firstSessionFlow: ['setup', 'act', 'track', 'milestone', 'goal', 'promise', 'coach'] as string[],
  /** Catalogue id of the first habit proposed, by onboarding category. */
  firstHabitOrRoutineId: { MENTAL: 94, PHYSICAL: 28 } as Record<string, number | undefined>,
  secondHabitOrRoutineId: 17,
  showChangeHabitPhrase: true,
}

const HABITS = {
  /** Habits can be checked off on today's date only. */
  backdatingTrackingLock: false,
  /** Catalogue ids, or "custom" for all own habits, whose reflection is that of the day. */
  habitsWithDailyReflection: [] as (number | 'custom')[],
  enabledSuperstoryBanner: true,
  habitHookMessageTimeoutHideMinutes: 0,
  habitHookReminderTime: '12:00',
  styleSelectHabitType: STYLE_SELECT_HABIT_TYPE.PLANTS as string,
  /** From this module on its last page proposes a break; 0: never. */
  breakModuleNumber: 0,
}

/** Which course a new habit or routine gets. They also travel with every sign-in. */
export const COURSE_DEFAULTS = {
  habitBaseCourseId: 0,
  routineBaseCourseId: 0,
  habitCourseId: {} as CourseByHabit,
  routineCourseId: {} as CourseByHabit,
  habitBaseCourseVersion: 0,
  routineBaseCourseVersion: 0,
  habitCourseVersion: {} as CourseByHabit,
  routineCourseVersion: {} as CourseByHabit,
  habitBaseCountRequiredShortChapter: 0,
  routineBaseCountRequiredShortChapter: 0,
}

const REMINDERS = {
  /** Days for which reminders are planned ahead. */
  planningAheadOfNotifications: 7,
  remotePush: true,
  /** Nothing is planned unless all four fields are there. */
  remotePushConfig: {} as RemotePushConfig,
}

/** "/pages/terms" is a page of the local program. */
const toAddress = (link: string) => (link.startsWith('/') ? OWN_ORIGIN + link : link)

const RATING_AND_SUPPORT = {
  showCustomRateUsDialogAndroid: false,
  rateCoreFeaturesTriggers: { CHECK: 3, CONTENT: 3, REFLECTION: 3, STATS: 3 } as FeatureCounts,
  featureEstimationTriggers: { CHECK: 5, CONTENT: 5, REFLECTION: 5, STATS: 5 } as FeatureCounts,
  isShowTodayRateUs: false,
  /** The rating dialog is offered in every so many sessions. */
  openModalSessionPeriod: 3,
  surveyConfig: { version: 0, session: 0, day: 0, surveyLink: '' } as SurveyConfig,
  zendeskTokenId: null as string | null,
  publisherSpecificParams: {
    termsUrl: toAddress(BUILD_SETTINGS.termsUrl),
    privacyUrl: toAddress(BUILD_SETTINGS.privacyUrl),
    supportEmail: BUILD_SETTINGS.supportEmail,
  },
  isTurnOnDevMenu: true,
  hasManualFeed: true,
  firstHabitsCompletions: 21,
}

/** Every remote parameter. Other keys are not accepted, and the type of a default decides how a value is read. */
export const REMOTE_DEFAULT_PARAMS = {
  ...ONBOARDING,
  ...HABITS,
  ...COURSE_DEFAULTS,
  ...REMINDERS,
  ...RATING_AND_SUPPORT,
}

export type RemoteCourseParams = typeof COURSE_DEFAULTS
export type RemoteParams = typeof REMOTE_DEFAULT_PARAMS

/** They define the onboarding, so the values of the first fetch are kept for good. */
export const onlyFirstFetchParams: (keyof RemoteParams)[] = [
  'onboardingHiddenScreens',
  'skipOnbQuestions',
  'skipOnbMeans',
  'magicDurationLoad',
]
