/*
 * Looks an id up among the insights, then the stories, then the person's habits, and answers with
 * the first match in the form that suits its kind.
 */
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { readHabit } from '../data/habits.ts'
import { createMarker } from '../data/insights.ts'
import { habitIdOfSuperStory } from '../rules/super-stories.ts'
import { queryNumber } from './fields.ts'
import { notFound } from './http-error.ts'
import type { Requests } from './requests.ts'
import { describeStory, describeSuperStory } from './stories.ts'

/** For the developer screen: one item by its id, whatever it is. */
export function previewRequests(requests: Requests, { database }: Backend) {
  requests.handle(
    'GET test/insights',
    { query: z.object({ insight_id: queryNumber, lang_id: z.enum(['en', 'ru']) }) },
    ({ userId, query: { insight_id: id }, content }) => {
      const mark = createMarker(database, userId)
      const item = content.insights.get(id)
      if (item) return mark(item)
      const story = content.stories.get(id)
      if (story) return describeStory(story, content, mark)
      // An id that belongs to no super story becomes habit 0, which relies on no habit having that
      // id. Deleted habits are shown too, unlike in the bookmarks.
      const habit = readHabit(database, userId, habitIdOfSuperStory(id) ?? 0)
      if (!habit) throw notFound()
      return describeSuperStory(habit, content, mark)
    },
  )
}
