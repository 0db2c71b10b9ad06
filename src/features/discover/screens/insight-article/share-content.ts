/*
 * Opens the share action that fits an item's type. An article prefers its file and falls back to
 * its pictures, while podcasts and videos share a picture; other types do nothing.
 */
import { share, SHARE_TYPES } from '../../components/share'
import { INSIGHT_TYPES } from '../../state/constants'
import type { InsightItem } from '../../state/records'

/** Quizzes have their own share action. */
export function shareContent({ type, title, file, preview = '', carousel_preview = '' }: InsightItem) {
  if (type === INSIGHT_TYPES.ARTICLE)
    void share(SHARE_TYPES.ARTICLE, { url: file || preview || carousel_preview, title })
  if (type === INSIGHT_TYPES.PODCAST) void share(SHARE_TYPES.PODCAST, { url: preview || carousel_preview, title })
  if (type === INSIGHT_TYPES.VIDEO) void share(SHARE_TYPES.VIDEO, { url: preview })
}
