import { storage } from '@/platform/storage/storage'

/** Storage keys for the survey: its version, start date, number of sessions and whether it was shown. */
const SURVEY_KEYS = {
  VERSION: '@feedback_version',
  SESSION: '@feedback_session',
  VERSION_DATE: '@feedback_version_date',
  DAY_SHOWN: '@feedback_day_shown',
} as const

const KEYS = Object.values(SURVEY_KEYS)

type FeedbackStorageData = {
  version: number
  /** Number of sessions that have checked this version, including the current one. */
  session: number
  /** The day on which this version was first checked. */
  versionDate: string | null
  /** It was shown because of the number of days. */
  dayShown: boolean
}

/** Storage errors are ignored; the survey is then shown another time. */
const keep = (key: string) => (value: string | number | boolean) =>
  void storage.setItem(key, String(value)).catch(() => undefined)

export const feedbackStorage = {
  setVersion: keep(SURVEY_KEYS.VERSION),
  setSession: keep(SURVEY_KEYS.SESSION),
  setVersionDate: keep(SURVEY_KEYS.VERSION_DATE),
  setDayShown: keep(SURVEY_KEYS.DAY_SHOWN),

  /** Reading increases the number of sessions. Resolves to undefined if the storage fails. */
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
