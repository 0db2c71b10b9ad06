import { storage } from '@/platform/storage/storage'

/** What the device remembers of the survey: its version, when it began, how often and whether it was offered. */
export const SURVEY_KEYS = {
  VERSION: '@feedback_version',
  SESSION: '@feedback_session',
  VERSION_DATE: '@feedback_version_date',
  DAY_SHOWN: '@feedback_day_shown',
} as const

const KEYS = Object.values(SURVEY_KEYS)

export type FeedbackStorageData = {
  version: number
  /** How many runs have decided whether to show this version, the present one included. */
  session: number
  /** The day on which this version began. */
  versionDate: string | null
  /** It has been shown because enough days had passed. */
  dayShown: boolean
}

/** A device that is full keeps nothing; the survey then comes another time. */
const keep = (key: string) => (value: string | number | boolean) =>
  void storage.setItem(key, String(value)).catch(() => undefined)

export const feedbackStorage = {
  setVersion: keep(SURVEY_KEYS.VERSION),
  setSession: keep(SURVEY_KEYS.SESSION),
  setVersionDate: keep(SURVEY_KEYS.VERSION_DATE),
  setDayShown: keep(SURVEY_KEYS.DAY_SHOWN),

  /** Reading counts as one decision. Nothing comes back when the storage fails. */
  async getData(): Promise<FeedbackStorageData | undefined> {
    const texts = await storage.getMany(KEYS).catch(() => undefined)
    if (!texts) return undefined
    const [version, count, versionDate, dayShown] = texts
    const session = Number(count) + 1
    feedbackStorage.setSession(session)
    return { version: Number(version), session, versionDate, dayShown: dayShown === 'true' }
  },
}

export const clearFeedbackStorageData = () => storage.removeMany(KEYS).catch(() => undefined)
