/*
 * Checks the content for mistakes that its types cannot show, such as dead references, unknown
 * markup and gaps in numbering. The library is loaded once, and the tests only read it, so their
 * order does not matter. Some search the whole content as one JSON text, which also finds names
 * deep inside it, and others walk through its parts.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { Library } from './library.ts'
import { hasHash } from './media-names.ts'

const content = new Library().at('')
/**
 * `JSON.stringify` writes a Map as an empty object, so the values are taken out first. That
 * happens only for the parts themselves, and a Map further inside would be missing from the text.
 */
const text = JSON.stringify(Object.values(content).map(part => (part instanceof Map ? [...part.values()] : part)))

test('every picture, sound, film and page is there', () => {
  // Only files that exist get a hash.
  const missing = [...new Set(text.match(/\/media\/[\w.-]+/g))].filter(path => !hasHash(path))
  // Compared with an empty list and not by length, so a failure prints the missing names.
  assert.deepEqual(missing, [])
  const pages = [...text.matchAll(/\/pages\/([\w-]+)/g)].map(([, name]) => name!)
  assert.deepEqual(
    pages.filter(name => !(name in content.pages)),
    [],
  )
})

test('texts use only the markup that the app can show', () => {
  // Opening and closing tags both count, and attributes are ignored.
  const tags = new Set([...text.matchAll(/<\/?(\w+)/g)].map(([, name]) => name!))
  const known = ['p', 'strong', 'b', 'em', 'ul', 'ol', 'li', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'br', 'a']
  assert.deepEqual(
    [...tags].filter(tag => !known.includes(tag)),
    [],
  )
  const names = ['{{habit_name}}', '{{habit_name_capitalize}}', '{{user_name}}']
  assert.deepEqual(
    text.match(/\{\{.*?\}\}/g)!.filter(name => !names.includes(name)),
    [],
  )
})

test('whatever is named by its id exists, and no id means two things', () => {
  const { feed, insights, quizzes, stories, superStories, lists, catalogue, accounts } = content
  // The pattern for bonuses relies on the order of keys: `content` has to follow the type directly
  // and begin with `id`.
  const named = [
    ...feed.pages.flat(2),
    ...feed.carousel,
    ...[...stories.values()].flatMap(story => story.linked_article_id ?? []),
    ...superStories.flatMap(story => story.linked_insight ?? []),
    ...accounts.flatMap(account => account.likes),
    ...[...text.matchAll(/"bonus_\w+","content":\{"id":(\d+)/g)].map(([, id]) => Number(id)),
  ]
  assert.deepEqual(
    named.filter(id => !insights.has(id)),
    [],
  )
  // Insights and quizzes go through one set first, so an id that both have counts once. A story
  // with that id makes the list longer than its set, and the test fails.
  const ids = [...new Set([...insights.keys(), ...quizzes.keys()]), ...stories.keys()]
  assert.equal(new Set(ids).size, ids.length)
  const presets = [...lists.top_habits, ...lists.top_routines, ...lists.onboarding_habits]
  assert.ok(presets.every(id => catalogue.has(id)))
  // A Map holds one entry for each id, so a habit and a routine with the same id would make it
  // smaller than the sum.
  assert.equal(catalogue.size, content.habits.length + content.routines.length)
})

test('screen readers get the words of every slide', () => {
  for (const { title, files, texts } of [...content.stories.values(), ...content.superStories]) {
    assert.equal(texts.length, files.length, title)
  }
})

test('every number of right answers has one result', () => {
  for (const { id, questions, results } of content.quizzes.values()) {
    // Includes both ends: five questions have six possible numbers of right answers. Results of 0
    // to 2 and 2 to 5 would fail, because 2 fits both.
    for (let right = 0; right <= questions.length; right++) {
      const fitting = results.filter(({ min_value, max_value }) => min_value <= right && right <= max_value)
      assert.equal(fitting.length, 1, `${right} right answers in quiz ${id}`)
    }
  }
})

test('the app can play every chapter to its end', () => {
  for (const module of content.modules.values()) {
    for (const [index, chapter] of module.chapters.entries()) {
      const pages = chapter.blocks.flatMap(block => block.pages)
      // Ids follow from the position: the first chapter of module 11 is 111, and its first page is
      // 11101. Inserting a chapter or page therefore renumbers those after it.
      assert.deepEqual([chapter.id, chapter.chapter_number], [module.id * 10 + index + 1, index + 1])
      assert.deepEqual(
        pages.map(page => page.id),
        pages.map((_, position) => chapter.id * 100 + position + 1),
      )
      // The completion is sent on arrival at the last page, so there must be one before it.
      assert.ok(pages.length > 1, `chapter ${chapter.id}`)

      // In the last chapter it is sent at the animation; the pages after that belong to the end of the module.
      const animations = pages.flatMap((page, position) => (page.type === 'animation' ? position : []))
      // Only the last chapter has an animation, exactly one and not on its first page.
      const isLast = index === module.chapters.length - 1
      assert.equal(animations.length, isLast ? 1 : 0, `chapter ${chapter.id}`)
      if (isLast) assert.deepEqual([animations[0]! > 0, chapter.blocks.at(-1)!.type], [true, 'module_complete'])
    }
  }
  // The message about a short first chapter of a module lies over the habit until the chapter is done.
  const compulsory = [...content.modules.values()]
    .map(module => module.chapters[0]!)
    .filter(({ variant }) => variant === 'short')
  // By the numbering above, these are the first chapters of modules 11 and 21.
  assert.deepEqual(
    compulsory.map(({ id }) => id),
    [111, 211],
    'only the set-up may be compulsory',
  )
  // The guided first session opens this one and leaves it on its last page.
  const [first] = [...content.modules.values()][0]!.chapters
  // A Map keeps the order of insertion, so this is the module that was put in first.
  assert.deepEqual([first!.variant, first!.blocks.at(-1)!.pages.at(-1)!.type], ['short', 'exercise_complete'])
})
