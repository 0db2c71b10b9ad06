import type { InsightItem } from '../../state/records'

/** The fields that the layout uses. Feed items and the bonus articles of a course have them. */
export type ContentItem = Pick<
  InsightItem,
  | 'title'
  | 'text'
  | 'file'
  | 'preview'
  | 'carousel_preview'
  | 'featured_type'
  | 'quote_text'
  | 'quote_author'
  | 'expert_text'
  | 'expert_photo'
  | 'expert_name'
  | 'expert_description'
  | 'is_liked'
  | 'likes_count'
  | 'in_bookmarks'
> & { id: number | string; type: string }
