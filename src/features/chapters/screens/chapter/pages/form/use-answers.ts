import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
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

const withoutBlanks = (answers: Answers): Answers =>
  Object.fromEntries(
    Object.entries(answers)
      .map(([field, text]) => [field, text.trim()])
      .filter(([, text]) => text),
  )

const NONE: Answers = {}

/**
 * The answers of a form and the focused field. Only one of several fields is open at a time; a single field always is.
 */
export function useAnswers(fields: FormField[], isSingle: boolean, stored: Answers = NONE) {
  const [texts, setTexts] = useState(stored)
  const [openField, setOpenField] = useState<number | null>(isSingle || !stored[0] ? 0 : null)
  const [focusedField, setFocusedField] = useState<number | null>(null)
  const answers = withoutBlanks(texts)

  // Stored answers may load after the page has opened. Text that was typed by then is kept.
  const [seen, setSeen] = useState(stored)
  if (seen !== stored) {
    setSeen(stored)
    if (seen === NONE) {
      const missing = Object.entries(stored).filter(([field]) => !answers[Number(field)])
      setTexts({ ...texts, ...Object.fromEntries(missing) })
      if (openField !== null && stored[openField] && !answers[openField]) {
        setFocusedField(null)
        if (!isSingle) setOpenField(null)
      }
    }
  }

  // On Android a field keeps the focus when the person closes the keyboard with the system's back button.
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setFocusedField(openField)),
      Keyboard.addListener('keyboardDidHide', () => setFocusedField(null)),
    ]
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [openField])

  const write = (field: number, text: string) => setTexts(before => ({ ...before, [field]: text }))
  const close = (field: number) => {
    const unlessLeft = (current: number | null) => (current === field ? null : current)
    setFocusedField(unlessLeft)
    if (!isSingle) setOpenField(unlessLeft)
  }
  /** The field for a chosen example: the open one, or else the first empty one. */
  const fieldForExample = openField ?? fields.findIndex((_, field) => !answers[field])

  return {
    texts,
    answers,
    isAnswered: Object.keys(answers).length > 0,
    /** There are unsaved changes. */
    isEdited: fields.some((_, field) => answers[field] !== stored[field]),
    openField,
    focusedField,
    write,
    open: setOpenField,
    focus: setFocusedField,
    close,
    canTakeExample: fieldForExample in fields,
    takeExample(text: string) {
      const { useForPhoto } = fields[fieldForExample]
      write(fieldForExample, useForPhoto ? text.slice(0, TEXT_LIMITS.FORM_USE_FOR_PHOTO) : text)
      close(fieldForExample)
      Keyboard.dismiss()
    },
  }
}
