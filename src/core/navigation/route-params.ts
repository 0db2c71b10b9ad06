import type { FeedRun } from '@/features/discover/state/feed-view'
import type { StoryPlace } from '@/features/discover/state/constants'
import type { InsightId, InsightItem, StoryItem, SuperStoryItem } from '@/features/discover/state/records'
import type { UserHabitDraft, UserHabitMerged, UserHabitTimeDraft } from '@/features/habits/state/records'
import type { ReflectionDraft } from '@/features/journal/state/drafts'
import type { ReflectionInsightView } from '@/features/journal/state/insight-answers'
import type { ReflectionQuestion } from '@/features/journal/state/views'
import type { Quiz } from '@/features/quiz/state/records'
import type { RouteName } from './routes'

/** What a screen returns to the one that opened it. `finished` is false if the person left it early. */
export type ScreenResult<Payload extends object = object> = { route: string; finished: boolean } & Payload

export type TextInputResult = ScreenResult<{ value?: string }>

export type TextInputParams = {
  /** The question above the field. */
  title?: string
  hint?: string
  /** The saved answer, if it is being changed. */
  value?: string
  /** Text that was typed earlier and is not saved yet. The field starts with it. */
  draft?: string
  maxLength?: number | null
  /** Where the screen returns to with its result. */
  from?: RouteName
  /**
   * Gets the result before the screen closes. If it returns something truthy, even a promise, the screen does not
   * navigate.
   */
  callback?: (result: TextInputResult) => unknown
  /** Called at every change, for callers that keep a draft. */
  onTyped?: (text: string) => void
  /** The text answers a question of the journal. */
  isReflection?: boolean
  additionalParamsForAnalytics?: Record<string, string | number | boolean | null>
}

/** How the sign-in and sign-up forms look and where they were opened. */
type AuthParams = {
  /** `AP.SIGN_IN_UP.screen.screenFrom` */
  screenFrom?: string
  isUseBackground?: boolean
  buttonColor?: string
  buttonDisabledColor?: string
  /** How the onboarding goes on after a sign-up. */
  callback?: () => void
}

type TrackHabitModalParams = {
  userHabitId: number
  /** Opened from the grid of all habits; null from a reminder or the statistics. */
  isModeMany: boolean | null
}

type HabitType = 'habit' | 'routine'

type HabitInfoParams = {
  /** Of the catalogue. */
  habitId: number
  type: HabitType
  /** The suffix of the shared element ids; by default the habit's id. */
  keyShare?: string
  /** The route to return to; by default the catalogue. */
  fromRoute?: RouteName
  /** Opened from the list of top habits. */
  fromTop?: boolean
  hasTopLabel?: boolean
  hasNewLabel?: boolean
}

/** The part of the text keys that distinguishes habits and routines. */
export type NameTranslate = 'HABIT' | 'ROUTINE'

/** These screens change the draft of the edited habit. `navigateToHabitEdit` fills it before it opens them. */
type HabitEditParams = {
  HABIT_EDIT: {
    currentUserHabitId: number
    /** Slides in from the bottom. */
    withSlideAnimation?: boolean
    source?: string
    /** What was being changed before, if a reminder has interrupted that. It comes back when the screen closes. */
    interruptedDraft?: UserHabitDraft
  }
  SETTINGS_HABIT_TIME: {
    currentUserHabitId: number
    time: UserHabitTimeDraft
    /** The index among the habit's times in the order of the day; undefined for a new time. */
    timeIndex?: number
    /** Chooses the texts: those for a habit or for a routine. */
    nameTranslate: NameTranslate
    /** Save the habit at once, because the edit screen is not open. */
    autoSave?: boolean
    source?: string
  }
  SETTINGS_HABIT_JOURNAL_TIME: {
    currentUserHabitId: number
    journalTime: string | null
    nameTranslate: NameTranslate
    source?: string
  }
  SETTINGS_HABIT_HOOK_SELECTOR: { title: string }
  SETTINGS_REWARD_SELECTOR: { title: string }
  SETTINGS_HABIT_HOOK_REMINDER_SELECTOR: { value: number; unit: 'MINUTES' | 'HOUR' }
  SMALL_STEPS_SELECTOR: { title: string }
}

/** What the journal's wizard is opened with, for a new entry or to change one. */
export type ReflectionRouteParams = {
  /** The fields that are already known. A date may be a text such as "2024-05-31". */
  data?: Partial<Omit<ReflectionDraft, 'date'>> & { date?: Date | string }
  /** A saved entry is changed. */
  isEdit?: boolean
  from?: RouteName
  /** The second question of a saved entry; shown until the one for the chosen mood is loaded. */
  secondQuestion?: ReflectionQuestion
  /** The routes to open after saving. They get a `result`. */
  finishedRoutes?: RouteName[]
}

/** `type` says what was written: "daily", "habit", "routine" or "question". */
type ReflectionResult = ScreenResult<{ type?: string; isEdit?: boolean; data?: unknown }>

export type FeedRouteParams = {
  /** What is shown first. */
  item: InsightItem
  /** Closing leads back there. */
  fromRoute: RouteName
  /** Any page of the list that the person swipes through. */
  page: number
  /** The list itself, if it is not in the store. */
  list?: FeedRun
  /** The list contains only bookmarked items. */
  isOnlyBookmark: boolean
  /** Opened from the content of one habit. */
  isPersonalized?: boolean
  userHabitId?: number | null
  /** By default the number of pages in the feed. */
  countPage?: number
  /** Opened from a small card. */
  fromSmall?: boolean
  /** Lets the list below follow the viewer. */
  scrollToItem?: (id: InsightId, type: string) => void
  /** Set on closing if the person has swiped from the first item to another `item`. */
  hasTurned?: boolean
}

export type StoryRouteParams = {
  /** What is shown first. */
  item: StoryItem | SuperStoryItem
  /** Closing leads back there. */
  fromRoute: RouteName
  /** The row of the feed that shows the story, for the transition when it closes. */
  place: StoryPlace
  /** The story belongs to a habit. */
  superStory: boolean
  /** The feed showed only bookmarks. */
  isOnlyBookmark?: boolean
  /** Plays these in place of those in the store. */
  list?: (StoryItem | SuperStoryItem)[]
  /** Lets the list below follow the viewer. */
  scrollToItem?: (id: InsightId, type: string, place?: StoryPlace) => void
  /** Opened from a banner, which has no shared element. Then a swipe doesn't close the story either. */
  disableShared?: boolean
}

export type StoryScreenParams = {
  story: StoryRouteParams
  /** The article that was opened from the story and is now closed. */
  feed?: { item: InsightItem }
  result?: ScreenResult
}

export type HabitStatisticsParams = {
  userHabitId?: number
  from?: RouteName
  /** The coach points at the map, unless the person has opened it before. */
  showTutorial?: boolean
  /** The number of the module that the person has just worked on. */
  courseNumberModule?: number
  sourceAnalytics?: string
  withSlideAnimation?: boolean
  result?: ScreenResult
}

export type VisualMotivationParams = {
  /** Of the motivation picture. */
  selectedPicId?: number | null
  defaultText?: string | null
  userHabitId?: number
  /** The route that gets the result; by default the previous screen. */
  finishRoute?: RouteName | null
  /** A step of `STEPS`: "PREVIEW" shows a finished picture first. */
  startStep?: 'PREVIEW' | 'CHOOSE_PHOTO'
  courseVersion?: number | null
  isEdit?: boolean
  /** Picture and text are shared elements of both screens. */
  sharingAnimation?: boolean
}

/** Every feature adds here what its screens are opened with. */
export type RouteParams = HabitEditParams & {
  REFLECTION_LIST: {
    fromRoute?: RouteName
    /** The tab to open first; 0 is the tab of daily entries. */
    userHabitId?: number | null
    result?: ReflectionResult
    finishedRoutes?: RouteName[]
  }
  REFLECTION_SELECT: {
    finishedRoutes: RouteName[]
    /** The user habit that is selected at first. */
    currentReflection?: number
  }
  REFLECTION_SETTINGS_DAY: ReflectionRouteParams
  REFLECTION_SETTINGS_HABIT: ReflectionRouteParams
  INSIGHT_REFLECTION_PREVIEW: {
    /** The saved answer. */
    item: ReflectionInsightView
    from: RouteName
    userHabitId?: number
    /** Called when the screen closes. If it returns something truthy, the screen does not navigate. */
    callback?: (result: ScreenResult) => unknown
    isEditing?: boolean
  }
  SIGN_IN: AuthParams & { isUseSocialBlock?: boolean; isShowSignUp?: boolean }
  SIGN_UP: AuthParams & { isShowSocialBlock?: boolean; isShowLogIn?: boolean }
  /** `onNextCallback` opens the next step of the onboarding. */
  ONBOARDING_AUTH: { onNextCallback?: () => void }
  EDIT_NAME: { from: RouteName }
  NOTIFICATIONS: { fromRoute?: RouteName }
  TEXT_INPUT: TextInputParams
  INSIGHT_ARTICLE: { feed: FeedRouteParams }
  /** Without `story` it returns to the story that is already open. */
  INSIGHT_STORY: StoryScreenParams | Omit<StoryScreenParams, 'story'>
  TRACK_HABIT_MODAL: TrackHabitModalParams
  HABIT_SELECT: { typeHabit?: HabitType }
  HABIT_INFO: HabitInfoParams
  /** Both change the draft, either of a new habit or of the edited one. */
  ADD_HABIT_NAME: { isHabitCreation?: boolean }
  ADD_HABIT_ICON: { isHabitCreation?: boolean; name: string }
  /** Open it with `toCourse`, which loads what the chapter needs. */
  CHAPTER: {
    userHabitId: number
    idModule: number
    /** From 1. */
    numberChapter: number
    isModuleCompleted?: boolean
    isPreview?: boolean
    /** Opened to change one setting; closes at the end of the chapter. */
    isFromSettings?: boolean
    /** The person repeats a completed chapter. */
    isRepeating?: boolean
    baseCourseVersion?: number | null
    isFirstSessionSetup?: boolean
    result?: ScreenResult<{ value?: string }>
  }
  /** Returns a `result` to a chapter, and the article to a story. */
  CHAPTER_ARTICLE: {
    article: InsightItem
    /** Where it was opened. */
    route: 'CHAPTER' | 'INSIGHT_STORY'
    /** For the events of the course. */
    userHabit?: Pick<UserHabitMerged, 'habit_id' | 'is_custom'>
    /** Show the button that continues the chapter. */
    visibleButton?: boolean
  }
  ACT: { userHabitId: number }
  CHAPTER_QUIZ: { quiz: Quiz; courseId?: number; courseVersion?: number }
  HABIT_STATISTICS: HabitStatisticsParams
  VISUAL_MOTIVATION: VisualMotivationParams
  JOURNEY: {
    userHabitId: number
    sourceAnalytics?: string
    showTutorial?: boolean
    from?: RouteName
    /** The number of the module that the person has just worked on. */
    courseNumberModule?: number
  }
}

export type ParamsOf<Name extends string> = Name extends keyof RouteParams ? RouteParams[Name] : Record<string, unknown>
