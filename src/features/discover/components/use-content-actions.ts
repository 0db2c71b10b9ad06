import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch } from '@/core/store/hooks'
import { INSIGHT_TYPES } from '../state/constants'
import { getContentParams } from '../state/content-params'
import { sendRate, switchBookmark } from '../state/likes-and-bookmarks'
import type { InsightItem } from '../state/records'
import { share, SHARE_TYPES } from './share'

const { content_like, content_unlike, bookmark, share: shareEvent } = AE.CONTENT

/** Returns the `source` of an event, which depends on where the card is shown. */
export type GetSource = (item: InsightItem, event: string) => string

/** The actions of the icons on a content card. They update the store at once, so every card of the item changes. */
export function useContentActions(item: InsightItem, getSource: GetSource = () => '') {
  const dispatch = useAppDispatch()
  const { id, type, is_liked, in_bookmarks } = item
  const track = (event: string, source = getSource(item, event)) =>
    trackEvent(AC.CONTENT, event, getContentParams(item, source, event))
  return {
    like() {
      track(is_liked ? content_unlike : content_like)
      void dispatch(sendRate(id, type, !is_liked))
    },
    bookmark() {
      track(in_bookmarks ? bookmark.remove : bookmark.add)
      void dispatch(switchBookmark(id, type))
    },
    sharePicture() {
      track(shareEvent, AP.CONTENT.source.content_preview)
      const kind = type === INSIGHT_TYPES.QUOTE ? SHARE_TYPES.QUOTE : SHARE_TYPES.INFOGRAPHIC
      void share(kind, { url: item.file })
    },
  }
}
