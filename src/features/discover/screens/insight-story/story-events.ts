/*
 * Builds the tracking functions of the viewer from its route params, which fix the source reported
 * with content events. Slide and action events pass through a filter that drops plain stories, so
 * callers may send them for either kind of story.
 */
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { StoryRouteParams } from '@/core/navigation/route-params'
import { TRANSIT_TYPES } from '../../state/constants'
import { getContentParams } from '../../state/content-params'
import type { InsightItem, StoryItem, SuperStoryItem } from '../../state/records'

type Story = StoryItem | SuperStoryItem

const { SUPER_STORY, CONTENT } = AE
const SOURCE = AP.CONTENT.source

const ACTION_TYPES: Partial<Record<string, string>> = {
  [TRANSIT_TYPES.LINKED_INSIGHT]: 'content',
  [TRANSIT_TYPES.BUTTON]: 'action',
}

/**
 * Not all of these item types have linked_article_page, hence the check with 'in' before reading
 * it.
 */
const getType = (item: Story | InsightItem) =>
  'linked_article_page' in item && item.linked_article_page ? 'story_link' : item.type

/** The analytics events of the story viewer. Slide numbers start at 1. */
export function createStoryEvents({ superStory, isOnlyBookmark }: StoryRouteParams) {
  const getSource = (event: string) => {
    // Within a super story the event matters too: opening reports super_story, while a like, for
    // example, reports habit_insight.
    if (superStory) return event === CONTENT.open ? SOURCE.super_story : SOURCE.habit_insight
    return isOnlyBookmark ? SOURCE.bookmarks_discover : SOURCE.story_discover
  }
  const ofSuper = (story: Story, event: string, getParams: (story: SuperStoryItem) => object) => {
    if (story.type === 'super_story') trackEvent(AC.SUPER_STORY, event, { ...getParams(story) })
  }
  const screenParams = ({ id, habit_id }: SuperStoryItem) => ({ superstory_id: id, habit_id })
  // Shared by offering and taking an action, so both events carry the same fields and can be
  // compared.
  const action = (story: Story, event: string, slide: number) =>
    ofSuper(story, event, ({ id, transit, linked_insight, button }) => ({
      type: transit && ACTION_TYPES[transit],
      superstory_id: id,
      content_id: linked_insight?.id,
      action_type: button?.action,
      screen_number: slide,
    }))
  return {
    // The type comes after the spread, so it replaces any type set by getContentParams.
    content: (event: string, item: Story | InsightItem) =>
      trackEvent(AC.CONTENT, event, { ...getContentParams(item, getSource(event), event), type: getType(item) }),
    openSlide: (story: Story, slide: number) => ofSuper(story, SUPER_STORY.screen.open(slide), screenParams),
    closeSlide: (story: Story, slide: number) => ofSuper(story, SUPER_STORY.screen.close(slide), screenParams),
    offerAction: (story: Story, slide: number) => action(story, SUPER_STORY.action.open, slide),
    takeAction: (story: Story, slide: number) => action(story, SUPER_STORY.action.success, slide),
  }
}
