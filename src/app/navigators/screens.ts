/*
 * Ties each route outside the tabs to the component that renders it and to the function that picks
 * its transition. Most components are wrappers from `lazyScreen`: creating one loads nothing, but
 * puts its loader in the queue that `prefetchScreens` works through later. The queue keeps the
 * order of the declarations below, so moving one also changes when its code is fetched.
 * `LoadingScreen` and `BottomTabNavigator` are imported directly and need no loading of their own.
 */
import type { ComponentType } from 'react'
import type { ReflectionRouteParams } from '@/core/navigation/route-params'
import type { RouteName } from '@/core/navigation/routes'
import { getDraftKey } from '@/features/journal/state/drafts-slice'
import { LoadingScreen } from '@/features/onboarding/screens/loading/LoadingScreen'
import { BottomTabNavigator } from './BottomTabNavigator'
import { loadHtmlParser } from '@/ui/text/HtmlParser'
import { lazyScreen } from './lazy-screen'
import * as transitions from './screen-transitions'

/** For screens with articles: loads the HTML parser too, so that their first page is rendered with its text. */
const lazyReadingScreen: typeof lazyScreen = (load, name) =>
  lazyScreen(async () => (await Promise.all([load(), loadHtmlParser()]))[0], name)

/**
 * The wrappers are made once, at module level. Made during a render, each would be a new component
 * type, and React would mount the screen again and lose its state.
 */
const OnboardingIntro = lazyScreen(
  () => import('@/features/onboarding/screens/onboarding/OnboardingIntro'),
  'OnboardingIntro',
)
/**
 * Comes from the same module as `OnboardingIntro`, under another export. The module is evaluated
 * only once, but each wrapper keeps its own record of what is loaded.
 */
const OnboardingSupport = lazyScreen(
  () => import('@/features/onboarding/screens/onboarding/OnboardingIntro'),
  'OnboardingSupport',
)
/**
 * The second argument must be the name of an export of the imported module. The types tie the two
 * together, so a misspelt name does not compile.
 */
const SelectFirstHabitScreenComponent = lazyScreen(
  () => import('@/features/onboarding/screens/select-first-habit/SelectFirstHabitScreenComponent'),
  'SelectFirstHabitScreenComponent',
)
/**
 * The path is written out inside `import()` because the bundler has to know it at build time. It
 * can't be put together from variables.
 */
const ActScreenComponent = lazyScreen(
  () => import('@/features/onboarding/screens/act/ActScreenComponent'),
  'ActScreenComponent',
)
const PromiseScreenComponent = lazyScreen(
  () => import('@/features/onboarding/screens/promise/PromiseScreenComponent'),
  'PromiseScreenComponent',
)

const SignInScreen = lazyScreen(() => import('@/features/account/screens/sign-in/SignInScreen'), 'SignInScreen')
const SignUpScreen = lazyScreen(() => import('@/features/account/screens/sign-up/SignUpScreen'), 'SignUpScreen')
const ResetPasswordScreen = lazyScreen(
  () => import('@/features/account/screens/reset-password/ResetPasswordScreen'),
  'ResetPasswordScreen',
)
/**
 * If this screen is opened while it is being fetched ahead, it waits for the same promise and does
 * not start a second import.
 */
const OnboardingAuthScreenComponent = lazyScreen(
  () => import('@/features/account/screens/onboarding-auth/OnboardingAuthScreenComponent'),
  'OnboardingAuthScreenComponent',
)
/**
 * A failed fetch ahead is not final. `prefetchScreens` ignores the error and `lazyScreen` forgets
 * the rejected promise, so opening the screen tries again.
 */
const SecureYourDataScreen = lazyScreen(
  () => import('@/features/account/screens/secure-your-data/SecureYourDataScreen'),
  'SecureYourDataScreen',
)
const EditNameScreen = lazyScreen(() => import('@/features/account/screens/edit-name/EditNameScreen'), 'EditNameScreen')

const NotificationsScreen = lazyScreen(
  () => import('@/features/reminders/screens/notifications/NotificationsScreen'),
  'NotificationsScreen',
)

/**
 * Its route uses the base options with the gesture, which is enabled on iOS only. Elsewhere the
 * person leaves by other means than a swipe.
 */
const ProfileScreen = lazyScreen(() => import('@/features/profile/screens/profile/ProfileScreen'), 'ProfileScreen')
const SettingsScreen = lazyScreen(() => import('@/features/profile/screens/settings/SettingsScreen'), 'SettingsScreen')
const ContactUsScreenComponent = lazyScreen(
  () => import('@/features/profile/screens/contact-us/ContactUsScreenComponent'),
  'ContactUsScreenComponent',
)

const JourneyScreen = lazyScreen(() => import('@/features/courses/screens/journey/JourneyScreen'), 'JourneyScreen')

/**
 * Counts as loaded only when both its own code and the HTML parser are there. If either fails, the
 * whole load fails, and a retry calls both loaders again.
 */
const ChapterScreen = lazyReadingScreen(
  () => import('@/features/chapters/screens/chapter/ChapterScreen'),
  'ChapterScreen',
)

/**
 * Opens with the feed transition: the card is transparent up to progress 0.9, while shared
 * elements move, and the screen below stays attached so that it can show through.
 */
const ChapterArticleScreen = lazyReadingScreen(
  () => import('@/features/chapters/screens/bonus/ChapterArticleScreen'),
  'ChapterArticleScreen',
)
/**
 * Does not wait for the HTML parser, unlike `ChapterArticleScreen`, but opens with the same
 * transition.
 */
const ChapterQuizScreen = lazyScreen(
  () => import('@/features/chapters/screens/bonus/ChapterQuizScreen'),
  'ChapterQuizScreen',
)

const TextInputScreen = lazyScreen(() => import('@/ui/inputs/text-input-screen/TextInputScreen'), 'TextInputScreen')

/**
 * Opens as a transparent modal that slides up over the screen below. It can be dragged down from
 * anywhere, because the gesture's response distance is the full screen height.
 */
const TrackHabitModalComponent = lazyScreen(
  () => import('@/features/today/screens/track-habit/TrackHabitModalComponent'),
  'TrackHabitModalComponent',
)

/**
 * The export has a longer name than this constant. The string has to follow the export, while
 * `SCREENS` uses the constant. Its route fades in over a half-transparent background.
 */
const GoalCompletedScreen = lazyScreen(
  () => import('@/features/today/screens/goal-completed/GoalCompletedScreenComponent'),
  'GoalCompletedScreenComponent',
)

const HabitSelectTypeScreen = lazyScreen(
  () => import('@/features/habits/screens/habit-select-type/HabitSelectTypeScreenComponent'),
  'HabitSelectTypeScreenComponent',
)

const HabitSelectScreen = lazyScreen(
  () => import('@/features/habits/screens/habit-select/HabitSelectScreenComponent'),
  'HabitSelectScreenComponent',
)
/**
 * The transition depends on where the person comes from: with `fromRoute` set to `GOAL_COMPLETED`
 * it uses the base options, otherwise the feed transition with its 300 ms fade.
 */
const HabitInfoScreen = lazyScreen(
  () => import('@/features/habits/screens/habit-info/HabitInfoScreenComponent'),
  'HabitInfoScreenComponent',
)

/**
 * Its route uses the base options without a gesture, so a swipe does not close the screen while a
 * name is being entered.
 */
const AddHabitNameScreen = lazyScreen(
  () => import('@/features/habits/screens/add-habit-name/AddHabitNameScreen'),
  'AddHabitNameScreen',
)
const AddHabitIconScreen = lazyScreen(
  () => import('@/features/habits/screens/add-habit-icon/AddHabitIconScreen'),
  'AddHabitIconScreen',
)

/**
 * With the `withSlideAnimation` parameter it slides up from the bottom and has no gesture. Without
 * it, it opens like the other base screens, with the gesture on iOS.
 */
const HabitEdit = lazyScreen(() => import('@/features/habits/screens/habit-edit/HabitEdit'), 'HabitEdit')
const HabitTopListScreen = lazyScreen(
  () => import('@/features/habits/screens/habit-top-list/HabitTopListScreenComponent'),
  'HabitTopListScreenComponent',
)
const SettingsHabitTime = lazyScreen(
  () => import('@/features/habits/screens/habit-time/SettingsHabitTimeComponent'),
  'SettingsHabitTimeComponent',
)
/**
 * Its route allows the swipe back on iOS, while that of `SettingsHabitTime` does not.
 */
const SettingsHabitJournalTime = lazyScreen(
  () => import('@/features/habits/screens/habit-time/SettingsHabitJournalTimeComponent'),
  'SettingsHabitJournalTimeComponent',
)
const SettingsHabitHookSelector = lazyScreen(
  () => import('@/features/habits/screens/habit-settings/SettingsHabitHookSelectorComponent'),
  'SettingsHabitHookSelectorComponent',
)
const SettingsHabitHookReminderSelector = lazyScreen(
  () => import('@/features/habits/screens/habit-settings/SettingsHabitHookReminderSelectorComponent'),
  'SettingsHabitHookReminderSelectorComponent',
)
const SettingsRewardSelector = lazyScreen(
  () => import('@/features/habits/screens/habit-settings/SettingsRewardSelectorComponent'),
  'SettingsRewardSelectorComponent',
)
const SmallStepsSelector = lazyScreen(
  () => import('@/features/habits/screens/habit-settings/SmallStepsSelector'),
  'SmallStepsSelector',
)
const LocationSelector = lazyScreen(
  () => import('@/features/habits/screens/habit-settings/LocationSelector'),
  'LocationSelector',
)
const HabitStatisticsScreen = lazyScreen(
  () => import('@/features/statistics/screens/habit-statistics/HabitStatisticsScreen'),
  'HabitStatisticsScreen',
)
/**
 * The `sharingAnimation` parameter chooses the feed transition. Without it the base options apply,
 * and the card moves as a whole.
 */
const VisualMotivation = lazyScreen(
  () => import('@/features/statistics/screens/visual-motivation/VisualMotivation'),
  'VisualMotivation',
)
const ReflectionListScreen = lazyScreen(
  () => import('@/features/journal/screens/reflection-list/ReflectionListScreenComponent'),
  'ReflectionListScreenComponent',
)
const ReflectionSelectScreen = lazyScreen(
  () => import('@/features/journal/screens/reflection-select/ReflectionSelectScreen'),
  'ReflectionSelectScreen',
)
/**
 * Its route has a `getId`, as has the one for the habit reflection. The draft's key tells entries
 * apart, so a different key means a separate screen with its own state.
 */
const ReflectionSettingsDayScreen = lazyScreen(
  () => import('@/features/journal/screens/reflection-settings/ReflectionSettingsDayScreen'),
  'ReflectionSettingsDayScreen',
)
const ReflectionSettingsHabitScreen = lazyScreen(
  () => import('@/features/journal/screens/reflection-settings/ReflectionSettingsHabitScreen'),
  'ReflectionSettingsHabitScreen',
)
const InsightReflectionPreview = lazyScreen(
  () => import('@/features/journal/screens/insight-reflection-preview/InsightReflectionPreview'),
  'InsightReflectionPreview',
)

/**
 * Stays out of the queue, so its code is loaded when it is first opened. Until then an empty view
 * is shown, and after 500 ms a spinner.
 */
const BackDoorScreen = lazyScreen(
  () => import('@/features/developer-tools/screens/back-door/BackDoorScreen'),
  'BackDoorScreen',
  { isRare: true },
)

/**
 * With `story.disableShared` in its parameters it opens with the base options and the gesture.
 * Otherwise it uses the shared element transition, at 200 ms instead of the feed's 300.
 */
const InsightStoryScreen = lazyScreen(
  () => import('@/features/discover/screens/insight-story/InsightStoryScreen'),
  'InsightStoryScreen',
)

const InsightArticleScreen = lazyScreen(
  () => import('@/features/discover/screens/insight-article/InsightArticleScreen'),
  'InsightArticleScreen',
)

/** A tapped reminder may open a second entry while one is being written, so each entry has its own screen. */
const getWizardId = ({ params: { data = {}, isEdit } = {} }: { params?: ReflectionRouteParams }) =>
  getDraftKey(data, isEdit)

/** These are in `BottomTabNavigator`. */
type Tab = 'TODAY' | 'INSIGHTS'
/**
 * `SCREENS` needs one of these for every route name except the tabs, so a new route does not
 * compile until it has an entry.
 */
type Screen = {
  component: ComponentType<any>
  /**
   * A function and not a fixed object, because some transitions depend on the parameters the route
   * was opened with.
   */
  options: transitions.ScreenOptions
  /**
   * Left out where the route's name is enough to identify the screen. `getWizardId` falls back to
   * empty objects, so it also works for a route opened without parameters.
   */
  getId?: typeof getWizardId
}

/** The component and transition of each route. */
export const SCREENS: Record<Exclude<RouteName, Tab>, Screen> = {
  LOADING: { component: LoadingScreen, options: transitions.getBaseScreenOptions },
  ONBOARDING: { component: OnboardingIntro, options: transitions.getFadeScreenOptions },
  ONBOARDING_SUPPORT: { component: OnboardingSupport, options: transitions.getBaseScreenOptions },
  REFLECTION_SELECT: { component: ReflectionSelectScreen, options: transitions.getBaseScreenOptionsGesture },
  REFLECTION_LIST: { component: ReflectionListScreen, options: transitions.getBaseScreenOptionsGesture },
  REFLECTION_SETTINGS_DAY: {
    component: ReflectionSettingsDayScreen,
    options: transitions.getBaseScreenOptions,
    getId: getWizardId,
  },
  TRACK_HABIT_MODAL: { component: TrackHabitModalComponent, options: transitions.getModalScreenOptions },
  REFLECTION_SETTINGS_HABIT: {
    component: ReflectionSettingsHabitScreen,
    options: transitions.getBaseScreenOptions,
    getId: getWizardId,
  },
  CHAPTER: { component: ChapterScreen, options: transitions.getChapterScreenOptions },
  CHAPTER_ARTICLE: { component: ChapterArticleScreen, options: transitions.getFeedTransitionScreenOptions },
  CHAPTER_QUIZ: { component: ChapterQuizScreen, options: transitions.getFeedTransitionScreenOptions },
  BACK_DOOR: { component: BackDoorScreen, options: transitions.getBaseScreenOptionsGesture },
  HABIT_STATISTICS: { component: HabitStatisticsScreen, options: transitions.getBaseScreenOptionsGesture },
  JOURNEY: { component: JourneyScreen, options: transitions.getBaseScreenOptionsGesture },
  VISUAL_MOTIVATION: { component: VisualMotivation, options: transitions.getScreenOptionsVisualMotivation },
  TEXT_INPUT: { component: TextInputScreen, options: transitions.getBaseScreenOptions },
  PROFILE: { component: ProfileScreen, options: transitions.getBaseScreenOptionsGesture },
  SETTINGS: { component: SettingsScreen, options: transitions.getBaseScreenOptionsGesture },
  SIGN_IN: { component: SignInScreen, options: transitions.getBaseScreenOptions },
  SIGN_UP: { component: SignUpScreen, options: transitions.getBaseScreenOptions },
  RESET_PASSWORD: { component: ResetPasswordScreen, options: transitions.getBaseScreenOptions },
  ONBOARDING_AUTH: { component: OnboardingAuthScreenComponent, options: transitions.getBaseScreenOptions },
  INSIGHT_REFLECTION_PREVIEW: { component: InsightReflectionPreview, options: transitions.getBaseScreenOptions },
  EDIT_NAME: { component: EditNameScreen, options: transitions.getBaseScreenOptions },
  NOTIFICATIONS: { component: NotificationsScreen, options: transitions.getBaseScreenOptionsGesture },
  CONTACT_US: { component: ContactUsScreenComponent, options: transitions.getBaseScreenOptionsGesture },
  HABIT_EDIT: { component: HabitEdit, options: transitions.getSlideScreenOptionsGesture },
  ADD_HABIT_ICON: { component: AddHabitIconScreen, options: transitions.getBaseScreenOptions },
  ADD_HABIT_NAME: { component: AddHabitNameScreen, options: transitions.getBaseScreenOptions },
  HABIT_TOP_LIST: { component: HabitTopListScreen, options: transitions.getBaseScreenOptions },
  LOCATION_SELECTOR: { component: LocationSelector, options: transitions.getBaseScreenOptions },
  SMALL_STEPS_SELECTOR: { component: SmallStepsSelector, options: transitions.getBaseScreenOptions },
  SETTINGS_HABIT_HOOK_SELECTOR: { component: SettingsHabitHookSelector, options: transitions.getBaseScreenOptions },
  SETTINGS_REWARD_SELECTOR: { component: SettingsRewardSelector, options: transitions.getBaseScreenOptions },
  SETTINGS_HABIT_HOOK_REMINDER_SELECTOR: {
    component: SettingsHabitHookReminderSelector,
    options: transitions.getBaseScreenOptions,
  },
  SETTINGS_HABIT_TIME: { component: SettingsHabitTime, options: transitions.getBaseScreenOptions },
  SETTINGS_HABIT_JOURNAL_TIME: {
    component: SettingsHabitJournalTime,
    options: transitions.getBaseScreenOptionsGesture,
  },
  SECURE_YOUR_DATA: { component: SecureYourDataScreen, options: transitions.getBaseScreenOptions },
  BOTTOM_TAB_NAVIGATOR: { component: BottomTabNavigator, options: transitions.getBaseScreenOptions },
  SELECT_FIRST_HABIT: { component: SelectFirstHabitScreenComponent, options: transitions.getBaseScreenOptions },
  PROMISE: { component: PromiseScreenComponent, options: transitions.getBaseScreenOptions },
  INSIGHT_ARTICLE: { component: InsightArticleScreen, options: transitions.getFeedTransitionScreenOptions },
  INSIGHT_STORY: { component: InsightStoryScreen, options: transitions.getStoryTransitionScreenOptions },
  HABIT_SELECT_TYPE: { component: HabitSelectTypeScreen, options: transitions.getBaseScreenOptionsGesture },
  HABIT_SELECT: { component: HabitSelectScreen, options: transitions.getBaseScreenOptionsGesture },
  HABIT_INFO: { component: HabitInfoScreen, options: transitions.getHabitInfoTransitionScreenOptions },
  ACT: { component: ActScreenComponent, options: transitions.getBaseScreenOptions },
  GOAL_COMPLETED: { component: GoalCompletedScreen, options: transitions.getFadeScreenOptionsWithTransparent },
}
