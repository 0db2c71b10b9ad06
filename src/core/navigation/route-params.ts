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
}

export type ParamsOf<Name extends string> = Name extends keyof RouteParams ? RouteParams[Name] : Record<string, unknown>
