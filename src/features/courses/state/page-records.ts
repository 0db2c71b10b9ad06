import type { ActionButton, TypeButton } from './button-constants'
import type { TypePicker, TypeSettings, TypeTransition } from './constants'

/** Texts are captions or text keys. */
export type PageButton = {
  type: TypeButton
  name?: string
  /** Adds a skip button below a big one. */
  skip?: boolean
  skip_name?: string
  action?: ActionButton
  reflection_type?: 'habit' | 'daily' | 'question' | 'routine'
  community_url?: string
  input_title?: string
  input_hint?: string
  /** Text colour of a skip button. */
  color?: string
}

type ImageFields = { file: string; size: 'large' | 'medium' | 'small'; type?: 'lead' | 'inline' }
type TitleFields = { text: string; style: 'title' | 'subtitle'; align?: 'left' | 'center' | 'right' }
/** `text` is HTML here, in highlights and in list items. */
type TextFields = { text: string }
type HighlightFields = {
  type: 'example' | 'tip' | 'custom'
  icon?: string
  title?: string
  text: string
  colour?: string
}
export type ListItem = { title?: string; text?: string; image?: string; example?: string }
export type ListFields = { title?: string; type: 'numbered' | 'bullets'; items: ListItem[] }

export type ArticleElement =
  | { type: 'image'; content: ImageFields }
  | { type: 'title'; content: TitleFields }
  | { type: 'text'; content: TextFields }
  | { type: 'highlight'; content: HighlightFields }
  | { type: 'list'; content: ListFields }

export type BonusArticle = {
  id: number
  title: string
  type: 'article' | 'quiz' | 'podcast'
  time?: number | string
  preview?: string
  file?: string
  text?: string
  description?: string
  badge?: string
  quote_author?: string
  quote_text?: string
  in_bookmarks?: boolean
  in_carousel?: boolean
  first_rate?: number
  second_rate?: number
  featured_type?: string
}

export type BonusQuiz = {
  id: number
  title: string
  type: 'quiz'
  description?: string
  preview?: string
  time_to_pass?: number
  lang_id?: string
  published?: boolean
  results?: { title: string; description: string; preview: string; min_value: number; max_value: number }[]
}

export type FormField = { field_name: string; field_hint: string; use_for_photo: boolean }

/** The content of each page type. */
export type PageContents = {
  course_article: ArticleElement[]
  selector: {
    title?: string
    options: string[]
    other_limit: number
    /** The answer is used as the text on the motivation picture. */
    use_for_photo?: boolean
    /** The answer is part of the text on the "selector_result" page. */
    use_for_result?: boolean
  }
  selector_result: { highlight_icon?: string; highlight_title?: string }
  infographic: { file: string }
  bonus_article: BonusArticle
  exercise_complete: { exercise_name: string; icon: string; title: string; text: string }
  module_complete: { image?: string; title?: string; text?: string }
  letter: { title: string; text: string; signature: string; photo: string }
  reminder: {
    title?: string
    notification_type: 'back_to_course' | 'daily_reflection' | 'habit_reflection'
    picker_time?: string
  }
  habit_reminder: { title?: string; subtitle?: string; hidden_card?: boolean }
  video: { id?: number; file: string; preview?: string; duration?: number; full_screen?: boolean }
  animation: { url: string; audio?: string; sound?: string }
  share_bonus: { file: string; title: string }
  form_single: {
    title: string
    text_before?: string
    text_after?: string
    hint?: string
    examples?: string[]
    use_for_photo?: boolean
  }
  form_multiple: { title: string; multiple_answers: FormField[]; examples?: string[] }
  bonus_quiz: BonusQuiz
  week_days: { title?: string }
  picker: { title?: string; subtitle?: string; picker_type: TypePicker; dayCycle?: boolean }
}

export type PageOf<Type extends keyof PageContents> = {
  id: number
  type: Type
  content: PageContents[Type]
  button?: PageButton
  setting_type?: TypeSettings
}

type Common = { id?: undefined; button?: PageButton; setting_type?: undefined }
type Bare<Type extends string> = Common & { type: Type; content?: undefined }

/** Pages that the chapter player adds by itself. */
export type PlayerPage =
  | (Common & { type: 'transition'; content: { typeTransition: TypeTransition } })
  | Bare<'loader'>
  | Bare<'course_complete'>
  | Bare<'course_complete_investment'>

export type CoursePage = { [Type in keyof PageContents]: PageOf<Type> }[keyof PageContents] | PlayerPage

/** Data that is loaded before a page is shown: the animation file. */
export type PageExtraData = { source: unknown }
