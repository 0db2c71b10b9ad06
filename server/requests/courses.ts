import * as z from 'zod'
import type { Backend } from '../backend.ts'
import type { Module, Page } from '../content/course-records.ts'
import type { Content } from '../content/library.ts'
import {
  completeChapter,
  completeModule,
  countChapters,
  courseOf,
  readAllChapterCompletions,
  readAllModuleCompletions,
  readChapterCompletions,
} from '../data/courses.ts'
import type { Database } from '../data/database.ts'
import { readLiveHabits } from '../data/habits.ts'
import { createMarker, type Marker } from '../data/insights.ts'
import { date, datetime, id, queryId, record } from './fields.ts'
import { findLiveHabit, findOwnHabit } from './own-habits.ts'
import { badRequest } from './http-error.ts'
import type { Requests } from './requests.ts'

const moduleFields = {
  user_habit_id: id,
  course_id: id,
  course_version: id,
  module_id: id,
  event_datetime: datetime,
}

export function courseRequests(requests: Requests, { database }: Backend) {
  requests.handle(
    'GET courses/modules',
    { query: z.object({ course_id: queryId.optional(), version: queryId.optional() }) },
    ({ userId, query, content }) => {
      const describe = createModuleLister(database, userId)
      const courses: Record<number, Record<number, object[]>> = {}
      for (const { id, version, modules } of content.courses) {
        if (query.course_id && query.course_id !== id) continue
        if (query.version && query.version !== version) continue
        courses[id] ??= {}
        courses[id][version] = modules.map(describe)
      }
      return courses
    },
  )

  requests.handle('GET courses/module', { query: z.object({ id: queryId }) }, ({ userId, query, content }) => {
    const module = content.modules.get(query.id)
    if (!module) throw badRequest('id: is unknown')
    const mark = createMarker(database, userId)
    return {
      ...module,
      chapters: module.chapters.map(chapter => ({
        ...chapter,
        blocks: chapter.blocks.map(block => ({
          ...block,
          pages: block.pages.map(page => fillBonus(page, content, mark)),
        })),
      })),
    }
  })

  requests.handle(
    'GET courses/journey',
    { query: z.object({ user_habit_id: queryId }) },
    ({ userId, query, content }) => {
      const habit = findOwnHabit(database, userId, query.user_habit_id)
      const isOfHabit = (completion: { user_habit_id: number }) => completion.user_habit_id === habit.row.id
      const chapters = new Set(readChapterCompletions(database, habit.row.id).map(({ chapter_id }) => chapter_id))
      const modules = new Set(
        readAllModuleCompletions(database, userId)
          .filter(isOfHabit)
          .map(({ module_id }) => module_id),
      )
      return courseOf(content, habit).modules.map(module => ({
        id: module.id,
        module_number: module.module_number,
        is_completed: modules.has(module.id),
        journey_title: module.journey_title,
        journey_lighthouse_image: module.journey_lighthouse_image,
        chapters: module.chapters.map(chapter => ({
          id: chapter.id,
          chapter_number: chapter.chapter_number,
          is_completed: chapters.has(chapter.id),
          journey_title: chapter.journey_title,
          journey_active_icon: chapter.journey_active_icon,
          journey_inactive_icon: chapter.journey_inactive_icon,
        })),
      }))
    },
  )

  requests.handle('GET courses/daily-progress', { query: z.object({ date }) }, ({ userId, query, content }) => {
    const completions = Map.groupBy(readAllChapterCompletions(database, userId), ({ user_habit_id }) => user_habit_id)
    const habits = readLiveHabits(database, userId)
    return Object.fromEntries(
      habits.map(habit => {
        const completed = completions.get(habit.row.id)?.filter(completion => completion.date <= query.date).length ?? 0
        return [habit.row.id, { progress: completed / countChapters(content, habit) }]
      }),
    )
  })

  requests.handle(
    'GET courses/forms',
    { query: z.object({ user_habit_id: queryId, chapter_id: queryId }) },
    ({ userId, query, content }) => {
      const { row } = findOwnHabit(database, userId, query.user_habit_id)
      findChapter(content, query.chapter_id)
      const forms = database.all<{ page_id: number; content: string }>`
        select page_id, content from forms where user_habit_id = ${row.id} and chapter_id = ${query.chapter_id}`
      return forms.map(form => ({ page_id: form.page_id, content: JSON.parse(form.content) as unknown }))
    },
  )

  requests.store(
    'POST courses/save-form',
    {
      body: z.object({ user_habit_id: id, chapter_id: id, page_id: id, content: record }),
    },
    ({ userId, body, content }) => {
      const { row } = findLiveHabit(database, userId, body.user_habit_id)
      const pages = findChapter(content, body.chapter_id).blocks.flatMap(block => block.pages)
      if (!pages.some(page => page.id === body.page_id)) throw badRequest('page_id: is unknown')
      database.run`
        insert or replace into forms (user_habit_id, chapter_id, page_id, content)
        values (${row.id}, ${body.chapter_id}, ${body.page_id}, ${JSON.stringify(body.content)})`
      return true
    },
  )

  /** Finds the module of a request, and refuses one that is not part of the habit's course. */
  function findOwnModule(userId: number, content: Content, body: z.infer<z.ZodObject<typeof moduleFields>>) {
    const habit = findLiveHabit(database, userId, body.user_habit_id)
    const course = courseOf(content, habit)
    if (course.id !== body.course_id || course.version !== body.course_version) {
      throw badRequest('course_id: is not the course of this habit')
    }
    const module = course.modules.find(({ id }) => id === body.module_id)
    if (!module) throw badRequest('module_id: is not in this course')
    return module
  }

  requests.handle(
    'POST courses/chapter-completed',
    { body: z.object({ ...moduleFields, chapter_id: id }) },
    ({ userId, body, content }) => {
      const module = findOwnModule(userId, content, body)
      if (!module.chapters.some(chapter => chapter.id === body.chapter_id)) {
        throw badRequest('chapter_id: is not in this module')
      }
      completeChapter(database, body.user_habit_id, module, body.chapter_id, body.event_datetime.slice(0, 10))
      return true
    },
  )

  requests.handle('POST courses/module-completed', { body: z.object(moduleFields) }, ({ userId, body, content }) => {
    const module = findOwnModule(userId, content, body)
    completeModule(database, body.user_habit_id, module.id, body.event_datetime.slice(0, 10))
    return true
  })
}

/** Adds the article or quiz to a bonus page, whose content holds only the id. */
function fillBonus(page: Page, { insights }: Content, mark: Marker) {
  if (page.type !== 'bonus_article' && page.type !== 'bonus_quiz') return page
  return { ...page, content: mark(insights.get(page.content.id)!) }
}

function findChapter(content: Content, chapterId: number) {
  for (const module of content.modules.values()) {
    const chapter = module.chapters.find(({ id }) => id === chapterId)
    if (chapter) return chapter
  }
  throw badRequest('chapter_id: is unknown')
}

/** Returns a function that describes a module, with its completions by the person's habits. */
function createModuleLister(database: Database, userId: number) {
  const chapterCompletions = Map.groupBy(readAllChapterCompletions(database, userId), ({ chapter_id }) => chapter_id)
  const moduleCompletions = Map.groupBy(readAllModuleCompletions(database, userId), ({ module_id }) => module_id)

  return ({ id, version, module_number, chapters }: Module) => {
    const completions: Record<number, Record<number, object>> = {}
    for (const chapter of chapters) {
      for (const { user_habit_id, date } of chapterCompletions.get(chapter.id) ?? []) {
        completions[user_habit_id] ??= {}
        completions[user_habit_id][chapter.id] = {
          chapter_id: chapter.id,
          chapter_number: chapter.chapter_number,
          chapter_title: chapter.title,
          user_habit_id,
          date,
        }
      }
    }
    return {
      id,
      version,
      module_number,
      chapters: chapters.map(({ id, chapter_number, type }) => ({ id, chapter_number, type })),
      chapter_completions: completions,
      module_completions: Object.fromEntries(
        (moduleCompletions.get(id) ?? []).map(({ user_habit_id, date }) => [user_habit_id, { user_habit_id, date }]),
      ),
    }
  }
}
