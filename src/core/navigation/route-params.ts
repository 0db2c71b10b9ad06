import type { RouteName } from './routes'

/** What a screen hands back to the one that opened it: `finished` is false when the person left it early. */
export type ScreenResult<Payload extends object = object> = { route: string; finished: boolean } & Payload

/** Every feature adds here what its screens are opened with. */
export type RouteParams = {
  TEXT_INPUT: {
    from?: RouteName
    callback?: (result: ScreenResult<{ value?: string }>) => unknown
    [option: string]: unknown
  }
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
