/*
 * Answers with the stories of the content library and with one super story for each live habit of
 * the user. Both requests create a marker for the user and pass every story through it, as well as
 * an insight linked from a super story.
 */
import type { Backend } from '../backend.ts'
import type { Content } from '../content/library.ts'
import type { Story } from '../content/feed-records.ts'
import { readLiveHabits, type Habit } from '../data/habits.ts'
import { createMarker, type Marker } from '../data/insights.ts'
import { superStoryIdOf } from '../rules/super-stories.ts'
import type { Requests } from './requests.ts'

export function storyRequests(requests: Requests, { database }: Backend) {
  requests.handle('GET stories', {}, ({ userId, content }) => {
    const mark = createMarker(database, userId)
    return [...content.stories.values()].map(story => describeStory(story, content, mark))
  })

  requests.handle('GET habits/super-stories', {}, ({ userId, content }) => {
    const mark = createMarker(database, userId)
    const habits = readLiveHabits(database, userId)
    return Object.fromEntries(habits.map(habit => [habit.row.id, describeSuperStory(habit, content, mark)]))
  })
}

/** Adds the page of the feed that holds the linked article. */
export function describeStory(story: Story, { feed }: Content, mark: Marker) {
  const linked = story.linked_article_id
  // Pages count from 0, so 0 is a valid result. No link and a link that is in no page both end as
  // -1, which is sent as null.
  const page = linked === undefined ? -1 : feed.pages.findIndex(entries => entries.includes(linked))
  return { ...mark(story), linked_article_page: page < 0 ? null : page }
}

/**
 * The order matters: without a linked insight, an even habit id gets the reminder and an odd one
 * the progress.
 */
const BUTTONS = [
  { name: 'Set a Reminder', action: 'habit_reminder' },
  { name: 'See My Progress', action: 'open_habit_stats' },
]

export function describeSuperStory({ row }: Pick<Habit, 'row'>, content: Content, mark: Marker) {
  // The remainder keeps a habit on the same template while their number stays the same. With 4
  // templates, habit 10 gets the one at index 2.
  const { linked_insight, ...template } = content.superStories[row.id % content.superStories.length]!
  const id = superStoryIdOf(row.id)
  return {
    ...mark({ id, insight_id: id, type: 'super_story', ...template }),
    is_new: true,
    habit_id: row.habit_id,
    user_link_habit_id: row.id,
    ...(linked_insight
      ? { transit: 'linked_insight', linked_insight: mark(content.insights.get(linked_insight)!) }
      : { transit: 'button', button: BUTTONS[row.id % 2] }),
  }
}
