import type { FeedRun } from '@/features/discover/state/feed-view'
import type { StoryPlace } from '@/features/discover/state/constants'
import type { InsightId, InsightItem, StoryItem, SuperStoryItem } from '@/features/discover/state/records'
import type { UserHabitMerged, UserHabitTimeDraft } from '@/features/habits/state/records'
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
  /** The end of the shared elements' ids; the habit's id when left out. */
  keyShare?: string
  /** Where closing leads to: the catalogue when left out. */
  fromRoute?: RouteName
  /** The card stood among the top ones. */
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
    /** Comes in from the lower edge. */
    withSlideAnimation?: boolean
    source?: string
  }
  SETTINGS_HABIT_TIME: {
    currentUserHabitId: number
    time: UserHabitTimeDraft
    /** The place of the time in the order of the day. A new one has none. */
    timeIndex?: number
    /** Chooses the texts: those for a habit or for a routine. */
    nameTranslate: NameTranslate
    /** Opened without the edit screen: it saves the habit itself. */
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

/** How an entry of the journal is written or changed. */
export type ReflectionRouteParams = {
  /** What is known of the entry. A date may be written "YYYY-MM-DD". */
  data?: Partial<Omit<ReflectionDraft, 'date'>> & { date?: Date | string }
  /** A saved entry is changed. */
  isEdit?: boolean
  from?: RouteName
  /** Of the entry that is changed, until the question for the chosen mood has come. */
  secondQuestion?: ReflectionQuestion
  /** Where the person goes after saving; these screens are given a `result`. */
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
  /** The list holds what the person has bookmarked. */
  isOnlyBookmark: boolean
  /** Opened from the content of one habit. */
  isPersonalized?: boolean
  userHabitId?: number | null
  /** When left out, as many pages as the feed has. */
  countPage?: number
  /** Opened from a small card. */
  fromSmall?: boolean
  /** Lets the list below follow the viewer. */
  scrollToItem?: (id: InsightId, type: string) => void
  /** Set on closing: `item` is another one than the viewer was opened with. */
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
  /** Opened from a banner, which has no shared element; the story cannot be swiped away either. */
  disableShared?: boolean
}

export type StoryScreenParams = {
  story: StoryRouteParams
  /** What was read above the story. */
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
  /** Where the screen returns to with its result; one screen back when left out. */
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
    /** The tab to begin with; 0 stands for the day. */
    userHabitId?: number | null
    result?: ReflectionResult
    finishedRoutes?: RouteName[]
  }
  REFLECTION_SELECT: {
    finishedRoutes: RouteName[]
    /** The user habit that is chosen at first. */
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
  /** Without a story: back to the open one. */
  INSIGHT_STORY: StoryScreenParams | Omit<StoryScreenParams, 'story'>
  TRACK_HABIT_MODAL: TrackHabitModalParams
  HABIT_SELECT: { typeHabit?: HabitType }
  HABIT_INFO: HabitInfoParams
  /** Both write into the draft: of a new habit, or of the one that is being edited. */
  ADD_HABIT_NAME: { isHabitCreation?: boolean }
  ADD_HABIT_ICON: { isHabitCreation?: boolean }
  /** Open it with `toCourse`, which loads what the chapter needs. */
  CHAPTER: {
    userHabitId: number
    idModule: number
    /** From 1. */
    numberChapter: number
    isModuleCompleted?: boolean
    isPreview?: boolean
    /** To set one thing up; the player returns when the chapter ends. */
    isFromSettings?: boolean
    /** A completed chapter once more. */
    isRepeating?: boolean
    baseCourseVersion?: number | null
    isFirstSessionSetup?: boolean
    result?: ScreenResult<{ value?: string }>
  }
  /** Comes back to the chapter with a `result`, to a story with the article. */
  CHAPTER_ARTICLE: {
    article: InsightItem
    /** Where it was opened. */
    route: 'CHAPTER' | 'INSIGHT_STORY'
    /** For the events of the course. */
    userHabit?: Pick<UserHabitMerged, 'habit_id' | 'is_custom'>
    /** The button that leads on in the chapter. */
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
