/*
 * Loads the JSON files of the content, checks them against their schemas and hands out the result
 * with a public address in front of its media and page addresses. `Library` reads the files once,
 * when it is constructed, and keeps them as one JSON string. `at` turns that string into objects
 * for each new public address and caches them. Callers with the same address share the same
 * objects, so a change made by one would be seen by the others.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import * as z from 'zod'
import { accountRecord } from './account-records.ts'
import { courseRecord, type Module } from './course-records.ts'
import {
  diaryRecord,
  feedRecord,
  insightRecord,
  pageRecord,
  quizRecord,
  storyRecord,
  superStoryRecord,
  type Insight,
} from './feed-records.ts'
import { addHash } from './media-names.ts'
import {
  categoryRecord,
  habitRecord,
  listsRecord,
  routineRecord,
  type CatalogueHabit,
  type Routine,
} from './records.ts'

const FOLDER = import.meta.dirname

/**
 * Each key serves as the file's path without ".json" and as the key of the parsed result:
 * 'courses/1' is read from courses/1.json. A new key therefore needs its file, or loading throws.
 */
const FILES = {
  categories: z.array(categoryRecord),
  habits: z.array(habitRecord),
  routines: z.array(routineRecord),
  lists: listsRecord,
  'courses/1': courseRecord,
  'courses/2': courseRecord,
  insights: z.array(insightRecord),
  quizzes: z.array(quizRecord),
  feed: feedRecord,
  stories: z.array(storyRecord),
  'super-stories': z.array(superStoryRecord),
  diaries: z.array(diaryRecord),
  accounts: z.array(accountRecord),
  pages: z.record(z.string(), pageRecord),
}

type Files = { [Name in keyof typeof FILES]: z.infer<(typeof FILES)[Name]> }

function readFiles() {
  const files: Record<string, unknown> = {}
  for (const [name, schema] of Object.entries(FILES)) {
    const path = join(FOLDER, `${name}.json`)
    // `safeParse` returns the mistake instead of throwing it, so that the message below can name
    // the file.
    const result = schema.safeParse(JSON.parse(readFileSync(path, 'utf8')))
    if (!result.success) throw new Error(`server/content/${name}.json has a mistake:\n${z.prettifyError(result.error)}`)
    // Stores the parsed output and not the raw JSON, because it holds the defaults, such as a
    // `title_position` of "top".
    files[name] = result.data
  }
  // The cast holds because the loop has filled every key of FILES or thrown.
  return files as Files
}

/**
 * If two items share an id, the later one replaces the earlier without an error.
 */
function byId<Item extends { id: number }>(items: Item[]) {
  return new Map(items.map(item => [item.id, item]))
}

/**
 * Habits and routines share the map `catalogue`, so their ids must differ from each other: a
 * routine would replace a habit with the same id. For a quiz, the fields of its feed entry are
 * spread last and win over those of the quiz record.
 */
function arrange(files: Files) {
  const quizzes = byId(files.quizzes)
  const findQuiz = (id: number) => {
    const quiz = quizzes.get(id)
    if (!quiz) throw new Error(`server/content/quizzes.json lacks quiz ${id}`)
    return quiz
  }
  const modules = [...files['courses/1'].modules, ...files['courses/2'].modules]
  return {
    categories: files.categories,
    habits: files.habits,
    routines: files.routines,
    catalogue: byId<CatalogueHabit | Routine>([...files.habits, ...files.routines]),
    lists: files.lists,
    courses: [files['courses/1'], files['courses/2']],
    modules: byId<Module>(modules),
    insights: byId<Insight>(
      files.insights.map(item => (item.type === 'quiz' ? { ...findQuiz(item.id), ...item } : item)),
    ),
    quizzes,
    feed: files.feed,
    stories: byId(files.stories),
    superStories: files['super-stories'],
    diaries: files.diaries,
    accounts: files.accounts,
    pages: files.pages,
  }
}

export type Content = ReturnType<typeof arrange>

/**
 * The sample content, read and validated once. The addresses of media and pages start with the given public address.
 */
export class Library {
  /**
   * The pattern matches "/media/" directly after a quotation mark, where a JSON string begins.
   * Hashes are added here, before any public address, because `addHash` needs the bare path and
   * reads the picture from disk.
   */
  private text = JSON.stringify(readFiles()).replace(/(?<=")\/media\/[\w.-]+/g, addHash)
  private copies = new Map<string, Content>()

  at(publicAddress: string) {
    let content = this.copies.get(publicAddress)
    if (!content) {
      // `$&` puts the matched "/media/" or "/pages/" back after the public address. Parsing anew
      // gives each public address objects of its own.
      content = arrange(JSON.parse(this.text.replace(/(?<=")\/(media|pages)\//g, `${publicAddress}$&`)))
      // The address comes from the request's `Host`, so the number of copies needs a limit.
      if (this.copies.size > 20) this.copies.clear()
      // Comes after the clearing, so the new copy stays. The map grows to 21 copies; the next new
      // address empties it and starts again at one.
      this.copies.set(publicAddress, content)
    }
    return content
  }
}

export function findCourse(content: Content, id: number, version: number) {
  return content.courses.find(course => course.id === id && course.version === version)
}
