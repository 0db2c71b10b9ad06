import { storage } from '@/platform/storage/storage'

/** What the device remembers of the survey: its version, when it began, how often and whether it was offered. */
export const SURVEY_KEYS = {
  VERSION: '@feedback_version',
  SESSION: '@feedback_session',
  VERSION_DATE: '@feedback_version_date',
  DAY_SHOWN: '@feedback_day_shown',
} as const

export const clearFeedbackStorageData = () => storage.removeMany(Object.values(SURVEY_KEYS)).catch(() => undefined)
