import type { Library } from './content/library.ts'
import type { Database } from './data/database.ts'
import type { Received } from './services/received.ts'
import type { Settings } from './settings.ts'

/** Passed to every group of requests and every service. */
export interface Backend {
  settings: Settings
  database: Database
  library: Library
  received: Received
  /** The current time in ms since 1970. */
  now: () => number
  startedAt: number
}
