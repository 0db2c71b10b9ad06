import type { NotificationType } from '@/features/account/state/notification-types'
import { t } from '@/core/texts'
import { TYPES_LAST_NOTIFICATION } from '../constants'
import type { PlannedNotification, ScheduledNotification } from '../records'

const { NOT_FOUND, OCCURRED, EXPECTED } = TYPES_LAST_NOTIFICATION

/** The stored reminder from which a new plan continues: the last one that has fired, or the next one. */
export function getLastNotification(stored: ScheduledNotification[] = [], now: Date) {
  const occurred = stored.filter(({ dateUnix }) => dateUnix * 1000 < now.getTime()).at(-1)
  if (occurred) return { type: OCCURRED, notification: occurred }
  return { type: stored.length ? EXPECTED : NOT_FOUND, notification: stored[0] as ScheduledNotification | undefined }
}

/** `index` is the stored reminder's position in the rotation. */
export const getFirstIndex = (type: string, count: number, index = -1) =>
  type === OCCURRED ? (index + 1) % count : Math.max(index, 0) % count

/** Types with only one text. */
const WITHOUT_VARIANTS: NotificationType[] = ['habit_hook', 'remote_push']

/** Rotates titles and descriptions independently. */
export function addIndexTitleAndDescription(
  nameList: NotificationType,
  planned: PlannedNotification[],
  { type, notification }: ReturnType<typeof getLastNotification>,
): PlannedNotification[] {
  if (WITHOUT_VARIANTS.includes(nameList)) return planned
  const texts = `NOTIFICATIONS_TEXTS.${nameList.toUpperCase()}`
  const titles = t<string[]>(`${texts}.TITLES`).length
  const descriptions = t<string[]>(`${texts}.DESCRIPTIONS`).length
  const firstTitle = getFirstIndex(type, titles, notification?.indexTitle)
  const firstDescription = getFirstIndex(type, descriptions, notification?.indexDescription)
  return planned.map((entry, i) => ({
    ...entry,
    indexTitle: (firstTitle + i) % titles,
    indexDescription: (firstDescription + i) % descriptions,
  }))
}
