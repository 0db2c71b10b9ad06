/** Values of an event. Trackers send them as texts. */
export type EventParams = Record<string, unknown>

/** `skip` lists the trackers that must not get the event. */
export type EventOptions = { skip?: string[] }

/** A tracking service. It implements only the operations that it needs. */
export type TrackerModule = {
  setUserId?: (id: string) => void
  setUserProperty?: (name: string, value: unknown) => void
  trackScreenView?: (screenName: string) => void
  trackEvent?: (category: string, event: string, params: EventParams, options?: EventOptions) => void
  setATTStatus?: (isGranted: boolean) => void
  pushFCMToken?: (token: string) => void
}

const modules = new Map<string, TrackerModule>()

export function registerTracker(name: string, module: TrackerModule) {
  modules.set(name, module)
}

/** Calls one operation of every tracker. A tracker that throws affects neither the others nor the caller. */
export function tellTrackers<Name extends keyof TrackerModule>(
  operation: Name,
  ...args: Parameters<NonNullable<TrackerModule[Name]>>
) {
  for (const module of modules.values()) {
    try {
      const tell = module[operation] as ((...args: unknown[]) => void) | undefined
      tell?.(...args)
    } catch (error) {
      if (__DEV__) console.warn(`A tracker failed at ${operation}`, error)
    }
  }
}
