const LIMIT = 200

export type TrackerCall = { time: number; service: string; operation: string; args: unknown[] }

let calls: TrackerCall[] = []

/** What would have gone to the outside services: in a browser none of them runs, and a developer wants to see it. */
export const getRecentCalls = (): TrackerCall[] => calls

export function recordCall(service: string, operation: string, ...args: unknown[]): void {
  calls = [...calls.slice(1 - LIMIT), { time: Date.now(), service, operation, args }]
}
