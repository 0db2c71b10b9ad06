/*
 * Fills the placeholders in the texts of a module and returns a copy, so the module passed in
 * keeps its placeholders and can be filled again with other values. The work goes down from
 * chapters and blocks to pages, their elements and their button, and each type names the fields
 * that hold text. Fields with HTML get values escaped by `forHtml`, the others get them raw. A new
 * type or text field must be added here, or its placeholders stay visible.
 */
import { TYPES_BUTTONS } from './button-constants'
import { forHtml, sprintf, type TextParams } from './placeholders'
import type { ArticleElement, CoursePage, PageButton } from './page-records'
import type { ModuleData } from './records'

/** Returns a copy with the placeholders in the named fields replaced. Missing fields stay missing. */
function fill<Fields extends object>(fields: Fields, names: (keyof Fields)[], params: TextParams): Fields {
  // Without this check an absent field would reach `sprintf` as undefined and be added to the copy
  // as a key.
  const texts = names.filter(name => name in fields)
  return { ...fields, ...Object.fromEntries(texts.map(name => [name, sprintf(fields[name] as string, params)])) }
}

function fillButton(button: PageButton, params: TextParams) {
  if (button.type !== TYPES_BUTTONS.BIG) return button
  return fill(button, ['name', 'skip_name', 'input_hint', 'input_title'], params)
}

function fillElement(element: ArticleElement, params: TextParams): ArticleElement {
  switch (element.type) {
    case 'title':
      return { ...element, content: fill(element.content, ['text'], params) }
    case 'text':
      return { ...element, content: fill(element.content, ['text'], forHtml(params)) }
    case 'highlight':
      // Two passes, because the title is plain and the text is HTML. With one set of values, a
      // name with & would either show as `&amp;` in the title or go into the HTML unescaped.
      return { ...element, content: fill(fill(element.content, ['title'], params), ['text'], forHtml(params)) }
    case 'list': {
      const items = element.content.items.map(item => fill(fill(item, ['example'], params), ['text'], forHtml(params)))
      return { ...element, content: { ...fill(element.content, ['title'], params), items } }
    }
    default:
      return element
  }
}

function fillContent(page: CoursePage, params: TextParams): CoursePage {
  switch (page.type) {
    case 'course_article':
      return { ...page, content: page.content.map(element => fillElement(element, params)) }
    case 'form_single':
      return { ...page, content: fill(page.content, ['title', 'text_before', 'text_after', 'hint'], params) }
    case 'form_multiple': {
      const fields = page.content.multiple_answers.map(field => fill(field, ['field_hint', 'field_name'], params))
      // The filled answers must come after the spread, which still carries the unfilled ones under
      // the same key.
      return { ...page, content: { ...fill(page.content, ['title'], params), multiple_answers: fields } }
    }
    case 'exercise_complete': {
      const content = fill(page.content, ['title', 'exercise_name'], params)
      return { ...page, content: fill(content, ['text'], forHtml(params)) }
    }
    case 'reminder':
      return { ...page, content: fill(page.content, ['title'], params) }
    case 'selector':
      return { ...page, content: fill(page.content, ['title'], params) }
    case 'letter':
      // Unlike the text of an article, a letter's text is filled as plain text, so names go in
      // unescaped.
      return { ...page, content: fill(page.content, ['title', 'text', 'signature'], params) }
    case 'module_complete':
      return { ...page, content: fill(page.content, ['title', 'text'], params) }
    case 'selector_result':
      return { ...page, content: fill(page.content, ['highlight_title'], params) }
    default:
      return page
  }
}

function fillPage(page: CoursePage, params: TextParams): CoursePage {
  const filled = fillContent(page, params)
  // The check keeps a page without a button from gaining an empty `button` key.
  return filled.button ? { ...filled, button: fillButton(filled.button, params) } : filled
}

/** Replaces all placeholders in a module's texts. */
export const fillModule = (module: ModuleData, params: TextParams): ModuleData => ({
  ...module,
  chapters: module.chapters.map(chapter => ({
    ...chapter,
    blocks: chapter.blocks.map(block => ({ ...block, pages: block.pages.map(page => fillPage(page, params)) })),
  })),
})
