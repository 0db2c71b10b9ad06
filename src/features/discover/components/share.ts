import { trackEventCounter } from '@/core/analytics/event-counter'
import { AC, AE, AP } from '@/core/analytics/names'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { APP_INVITE_LINK } from '@/core/settings/invite-links'
import { t } from '@/core/texts'
import { share as openShareSheet } from '@/platform/sharing/share'
import type { SharedContent, ShareOutcome } from '@/platform/sharing/types'
import { showNotification } from '@/ui/dialogs/banner'

/** The texts of each type are under the key "SHARE". */
export const SHARE_TYPES = {
  APP: 'APP',
  REFLECTION_QUESTION: 'REFLECTION_QUESTION',
  ARTICLE: 'ARTICLE',
  PODCAST: 'PODCAST',
  HABIT_STATISTIC: 'HABIT_STATISTIC',
  INFOGRAPHIC: 'INFOGRAPHIC',
  VIDEO: 'VIDEO',
  START_QUIZ: 'START_QUIZ',
  END_QUIZ: 'END_QUIZ',
  QUOTE: 'QUOTE',
  STORY: 'STORY',
  BONUSES: 'BONUSES',
  HABIT_STATISTICS: 'HABIT_STATISTICS',
  ROUTINE: 'ROUTINE',
} as const
export type ShareType = keyof typeof SHARE_TYPES

const T = SHARE_TYPES
const WITHOUT_PICTURE: ShareType[] = [T.APP, T.REFLECTION_QUESTION]
const WITH_TITLE: ShareType[] = [T.HABIT_STATISTIC, T.ARTICLE, T.PODCAST]

const { profile, insights, course, habit_stats } = AP.COUNTER.app_share.source
/** The `source` of the event, for types that are reported. */
const EVENT_SOURCES: Partial<Record<ShareType, string>> = {
  APP: profile,
  ARTICLE: insights,
  PODCAST: insights,
  INFOGRAPHIC: insights,
  VIDEO: insights,
  START_QUIZ: insights,
  END_QUIZ: insights,
  QUOTE: insights,
  STORY: insights,
  BONUSES: course,
  HABIT_STATISTIC: course,
  HABIT_STATISTICS: habit_stats,
}

type Options = {
  /** For `APP` and `REFLECTION_QUESTION`: passed as a separate field instead of within the text. */
  link?: string
  /** The link at the end of the text. Defaults to the invitation to the app. */
  appLink?: string
  /** Local or remote URL of a picture. */
  url?: string
  /** The first line, for types with a title. */
  title?: string
}

/** `error` is also set when the person cancels. */
type ShareResult = { result: ShareOutcome } | { error: unknown }

/** Opens the share sheet. */
export async function share(type: ShareType, options: Options = {}, onEnd?: (result: ShareResult) => void) {
  if (!(type in SHARE_TYPES)) return
  try {
    const result = await openShareSheet(await prepare(type, options))
    if (result === 'cancelled') return onEnd?.({ error: result })
    if (result === 'copied') showNotification(t('SHARE.COPIED'))
    const source = EVENT_SOURCES[type]
    if (source) void trackEventCounter(AC.COUNTER.app, AE.COUNTER.share, { source })
    onEnd?.({ result })
  } catch (error) {
    onEnd?.({ error })
  }
}

async function prepare(type: ShareType, { link, appLink, url, title }: Options): Promise<SharedContent> {
  if (WITHOUT_PICTURE.includes(type)) return { text: getText(type, link === undefined ? appLink : ''), link }
  const text = getText(type, appLink)
  return {
    text: title && WITH_TITLE.includes(type) ? `${title}\n\n${text}` : text,
    image: url && (await downloadAndCacheUrl(url)),
  }
}

/** Picks a random text of this type. */
function getText(type: ShareType, link = APP_INVITE_LINK) {
  const variants = t<string[]>(`SHARE.${type}`)
  const text = variants[Math.floor(Math.random() * variants.length)]
  return link ? `${text}\n${link}` : text
}
