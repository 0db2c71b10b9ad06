import type { CoursePage, PageButton } from '@/features/courses/state/page-records'
import type { ChapterBlock, CourseChapter } from '@/features/courses/state/records'
import { BREAK_MODULE_COMPLETE_BUTTON, getComponentButton } from './page-buttons'
import { getChapterCompletionPagesIndexes, mergePages, type PageListOptions } from './page-lists'

const aPage = (type: string, fields: object = {}) => ({ type, content: {}, ...fields }) as CoursePage
const toMap: PageButton = { type: 'big', action: 'open_journey' }
const reminder = (notification_type: string) => aPage('reminder', { content: { notification_type } })

type Block = [type: ChapterBlock['type'] | null, ...pages: (string | CoursePage)[]]
const aChapter = (variant: CourseChapter['variant'], ...blocks: Block[]) =>
  ({
    id: 1,
    variant,
    blocks: blocks.map(([type, ...pages]) => ({
      type,
      pages: pages.map(page => (typeof page === 'string' ? aPage(page) : page)),
    })),
  }) as unknown as CourseChapter

const text = aChapter('default', [null, 'letter', 'letter'])
const end = aChapter('default', [null, 'letter', 'animation'], ['module_complete', 'module_complete'])
const withMap = aChapter(
  'default',
  [null, aPage('letter', { button: toMap })],
  [null, aPage('video', { button: toMap })],
)
const asking = aChapter(
  'short',
  ['reminder', 'letter', reminder('back_to_course')],
  [null, 'letter', reminder('daily_reflection')],
)

test.each<[string, CourseChapter[], PageListOptions, string[], number[]]>([
  [
    'a module',
    [text, text, end],
    {},
    ['letter letter transition', 'letter letter transition', 'letter animation module_complete'],
    [2, 2, 1],
  ],
  [
    'the end of a course',
    [text, end],
    { isLastModule: true },
    ['letter letter transition', 'letter animation module_complete course_complete course_complete_investment'],
    [2, 1],
  ],
  // The course is finished even if the congratulations are closed.
  [
    'the end of a course without an animation',
    [text],
    { isLastModule: true },
    ['letter letter course_complete course_complete_investment'],
    [1],
  ],
  [
    'a chapter that would have no page left',
    [aChapter('short', ['reminder', reminder('back_to_course')])],
    { reminders: { back_to_course: true } },
    ['reminder'],
    [0],
  ],
  ['short chapters', [aChapter('short', [null, 'letter'])], { isLastModule: true }, ['letter'], [0]],
  [
    'a single page before the end',
    [aChapter('default', [null, 'letter'])],
    { isLastModule: true },
    ['letter course_complete course_complete_investment'],
    [1],
  ],
  [
    'opened from settings',
    [end, asking],
    { isFromSettings: true },
    ['letter animation transition', 'letter reminder'],
    [2, 1],
  ],
  [
    'ways to the map',
    [withMap, withMap],
    { isLastModule: true },
    ['video transition', 'course_complete course_complete_investment'],
    [1, 1],
  ],
  ['reminders that are off', [asking], {}, ['letter reminder letter reminder'], [3]],
  ['reminders that are on', [asking], { reminders: { back_to_course: true, daily_reflection: true } }, ['letter'], [0]],
  ['an unknown page', [aChapter('short', [null, 'letter', 'hologram', 'video'])], {}, ['letter video'], [1]],
  ['a summary without answers', [aChapter('short', [null, 'selector', 'selector_result'])], {}, ['selector'], [0]],
  [
    'a summary',
    [aChapter('short', [null, aPage('selector', { content: { use_for_result: true } }), 'selector_result'])],
    {},
    ['selector selector_result'],
    [1],
  ],
])('%s: its pages, and those that complete the chapters', (_, chapters, options, expected, completionPages) => {
  const lists = mergePages(chapters, options)
  expect(lists.map(pages => pages.map(({ type }) => type).join(' '))).toEqual(expected)
  expect(getChapterCompletionPagesIndexes(lists)).toEqual(completionPages)
})

test('which button a page shows', () => {
  const own: PageButton = { type: 'big', name: 'Own', skip: true }
  const name = (...args: Parameters<typeof getComponentButton>) =>
    getComponentButton(...args)
      ?.name?.split('.')
      .slice(1)
  const [[, , moduleEnd]] = mergePages([end], { needConverted: true })

  expect(getComponentButton()).toBeNull()
  expect(getComponentButton(aPage('loader'))).toBeNull()
  expect(getComponentButton(aPage('selector'))).toBeNull()
  expect(getComponentButton(aPage('course_article'))).toEqual({ type: 'small' })
  expect(getComponentButton(aPage('reminder'))).toMatchObject({ type: 'big', skip: true })
  expect(getComponentButton(aPage('selector'), { hasDraft: true, isSkipAllowed: false })).toEqual({ type: 'small' })
  expect(getComponentButton(aPage('letter', { button: own }), { isSkipAllowed: false })).toEqual({
    ...own,
    skip: false,
  })
  expect(own.skip).toBe(true)
  expect(getComponentButton(aPage('bonus_quiz', { button: own }))).toMatchObject({
    name: 'Own',
    action: 'open_bonus_quiz',
  })
  expect(getComponentButton(aPage('exercise_complete', { button: own }))).toEqual({ type: 'small' })
  expect(name(aPage('exercise_complete'), { isFirstSession: true })).toEqual([
    'EXERCISE_COMPLETE',
    'BUTTON_FIRST_SESSION',
  ])
  expect(getComponentButton(moduleEnd)).toBe(BREAK_MODULE_COMPLETE_BUTTON)
  expect(name(moduleEnd, { isFromSettings: true })).toEqual(['EXERCISE_COMPLETE', 'BUTTON_FROM_SETTINGS'])
  expect(getComponentButton(aPage('module_complete', { button: toMap }))).toMatchObject({
    skip: true,
    action: 'open_journey',
  })
})
