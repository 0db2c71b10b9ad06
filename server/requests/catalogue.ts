/*
 * Answers requests for the catalogue from the content that comes with each request, without
 * reading the database. Habits and routines are grouped by category and get new dates; the other
 * lists are passed on as they are.
 */
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import type { Content } from '../content/library.ts'
import { toLocalDatetime } from '../rules/days.ts'
import type { Requests } from './requests.ts'

const YEAR = 365 * 24 * 60 * 60 * 1000

export function catalogueRequests(requests: Requests, { startedAt }: Backend) {
  // The app marks habits as new if they were created after the catalogue was last opened.
  const added = { new: toLocalDatetime(startedAt, 0), before: toLocalDatetime(startedAt - YEAR, 0) }

  // Here created_at works only as a flag: a record that has one gets the start time of the server,
  // the others a date 365 days earlier. A category without records stays, with an empty list,
  // while a record whose category_id matches no category is dropped.
  function byCategory({ categories }: Content, records: Content['habits'] | Content['routines']) {
    return categories.map(category => ({
      ...category,
      habits: records
        .filter(record => record.category_id === category.id)
        .map(record => ({ ...record, created_at: record.created_at ? added.new : added.before })),
    }))
  }

  requests.handle('GET habits/all-habits', {}, ({ content }) => byCategory(content, content.habits))
  requests.handle('GET habits/all-routines', {}, ({ content }) => byCategory(content, content.routines))

  requests.handle(
    'GET habits/top',
    { query: z.object({ type: z.enum(['habit', 'routine']) }) },
    ({ content, query }) => (query.type === 'habit' ? content.lists.top_habits : content.lists.top_routines),
  )

  requests.handle('GET habits/onboarding-habits', {}, ({ content }) => content.lists.onboarding_habits)
  requests.handle('GET habits/custom-icons', {}, ({ content }) => content.lists.custom_icons)
  requests.handle('GET habits/visual-motivations', {}, ({ content }) => content.lists.visual_motivations)
}
