import { t } from '@/core/texts'
import type { PageOf } from '@/features/courses/state/page-records'

type FormPageRecord = PageOf<'form_single'> | PageOf<'form_multiple'>

export type FormField = {
  /** The label, or the text before the field. */
  textBefore: string
  textAfter?: string
  /** Text and answer form one sentence. */
  isSentence?: boolean
  hint: string
  /** The answer is used on the motivation picture, which limits its length. */
  useForPhoto: boolean
}

export function getFields(page: FormPageRecord): FormField[] {
  if (page.type === 'form_multiple') {
    return page.content.multiple_answers.map(({ field_name, field_hint, use_for_photo }) => ({
      textBefore: field_name,
      hint: field_hint,
      useForPhoto: use_for_photo,
    }))
  }
  const { text_before = '', text_after, hint, use_for_photo = false } = page.content
  const shownHint = hint ?? t<string>('CHAPTER.FORM.DEFAULT_PLACEHOLDER')
  const words = { textBefore: text_before, textAfter: text_after, isSentence: true }
  return [{ ...words, hint: shownHint, useForPhoto: use_for_photo }]
}

/** Answers by field index. Empty fields have no entry. */
export type Answers = Record<number, string>

export const withoutBlanks = (answers: Answers): Answers =>
  Object.fromEntries(
    Object.entries(answers)
      .map(([field, text]) => [field, text.trim()])
      .filter(([, text]) => text),
  )
