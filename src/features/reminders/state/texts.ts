import { weakMapMemoize } from '@reduxjs/toolkit'
import type { NotificationType } from '@/features/account/state/notification-types'
import { t } from '@/core/texts'
import { upperFirst } from '@/core/texts/text-helpers'
import type { TextValues } from '@/core/texts/texts'
import type { LocalNotification } from '@/platform/notifications/types'
import type { ScheduledNotification } from './records'

/** Converts a planned reminder to a device notification. Memoised, because most reminders don't change. */
export const toLocalNotification = weakMapMemoize(
  (type: NotificationType, reminder: ScheduledNotification): LocalNotification => {
    const { id, title, message, ...data } = reminder
    const { userName, largeIcon } = data
    const texts = `NOTIFICATIONS_TEXTS.${type.toUpperCase()}`
    const titles = `${texts}.${type === 'habit_remind' && userName ? 'TITLES_WITH_NAME' : 'TITLES'}`
    const values = { habit: data.habitName, user_name: userName, habit_hook: data.habit_hook_text }
    return {
      id,
      date: new Date(data.dateUnix * 1000),
      title: title ?? getVariant(titles, data.indexTitle, values),
      text: message ?? getVariant(`${texts}.DESCRIPTIONS`, data.indexDescription, values),
      payload: { id, type, data, image: largeIcon },
      image: largeIcon,
      category: data.category,
      badge: data.number,
    }
  },
)

/** The index may be too large if an earlier version had more variants. */
export const getVariant = (list: string, index = 0, values: TextValues) =>
  upperFirst(t(`${list}.${index % t<string[]>(list).length}`, values))
