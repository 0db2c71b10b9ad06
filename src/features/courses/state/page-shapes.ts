import { isText, listOf, recordOf, type Shape } from '@/core/store/shapes'
import type { CoursePage } from './page-records'
import type { ModuleData } from './records'

const anyRecord = recordOf()

/** What the content of a page or of an article's element must have to be shown. By default any record will do. */
const CONTENTS: Record<string, Shape> = {
  course_article: listOf(anyRecord),
  list: recordOf({ items: listOf(anyRecord) }),
  selector: recordOf({ options: listOf(isText) }),
  form_multiple: recordOf({ multiple_answers: listOf(anyRecord) }),
}

const isComplete = ({ type, content }: { type: string; content?: unknown }) => (CONTENTS[type] ?? anyRecord)(content)

const withCompleteElements = (page: CoursePage): CoursePage =>
  page.type === 'course_article' ? { ...page, content: page.content.filter(isComplete) } : page

/** Leaves out what lacks a needed field, so that the rest of the module can be shown. */
export const withCompletePages = (module: ModuleData): ModuleData => ({
  ...module,
  chapters: module.chapters.map(chapter => ({
    ...chapter,
    blocks: chapter.blocks.map(block => ({
      ...block,
      pages: block.pages.filter(isComplete).map(withCompleteElements),
    })),
  })),
})
