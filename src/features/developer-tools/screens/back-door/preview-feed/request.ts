/*
 * Requests one piece of content by id and language. The shape names just a numeric id and a text
 * type, so the other fields of Content rest on the type argument alone.
 */
import { fetchApi } from '@/core/backend/fetch-api'
import { isNumber, isText, recordOf } from '@/core/store/shapes'
import type { InsightItem, StoryItem, SuperStoryItem } from '@/features/discover/state/records'

export type Content = InsightItem | StoryItem | SuperStoryItem
export type Language = 'en' | 'ru'

export const getTestInsightAPI = (insight_id: number, lang_id: Language) =>
  fetchApi<Content>('test/insights', {
    query: { insight_id, lang_id },
    shape: recordOf({ id: isNumber, type: isText }),
  })
