import type { ICONS_NAMES } from './constants'

/** Built-in spheres have an id, custom ones a title. */
export type SphereRecord = { id: number } | { title: string }
/** In drafts and views custom spheres have the id -1. */
export type LifeSphere =
  { id: number; name: keyof typeof ICONS_NAMES; title?: undefined } | { id: -1; title: string; name?: undefined }

/** The second question of a reflection, for a type and a mood. */
export type Diary = {
  diary_id: number
  /** 1 to 5; 6 for a missed habit. */
  mood: number
  text: string
  hint: string
  tag: string
}
export type DiaryKind = 'daily' | 'habit'

export type UserDiary = {
  id: number
  type: DiaryKind
  user_habit_id?: number | null
  mood: number
  reflection_name: string
  life_spheres: SphereRecord[]
  general_answer: string
  diary_answer: string
  /** It is about a day on which the habit was missed. */
  missed_habit?: boolean
  /** The second question as it was asked. */
  diary?: Pick<Diary, 'text' | 'hint' | 'tag'> | null
}

export type UserInsightAnswer = {
  id: number
  insight_id: number
  date: string
  answer: string
  insight: { question: string; title?: string; preview?: string }
}

/** An entry of the journal. Its id is not that of the diary or the answer in it. */
export type ReflectionRecord = { id: number; date: string } & (
  | { type: 'diary'; users_diary: UserDiary; users_insight_answer?: undefined }
  | { type: 'insight_answer'; users_insight_answer: UserInsightAnswer; users_diary?: undefined }
)

/** Page 0 holds the oldest entries. */
export type JournalPage = { data: ReflectionRecord[]; page: number }

export type DiaryPayload = {
  /** When an entry is changed. */
  id?: number
  user_habit_id?: number
  diary_id?: number
  date: string
  general_answer: string
  diary_answer: string
  reflection_name: string
  life_spheres: SphereRecord[]
  mood?: number
  missed_habit: boolean
}

/** A question about a habit, to be answered in the journal. */
export type HabitReflectionQuestion = {
  /** The id of the question as a Discover item. */
  id?: number
  insight_id: number
  question: string
  title?: string
  preview?: string
  habit_id: number
  habit_category_id?: number
}
/** By catalogue habit id. */
export type HabitReflectionQuestions = Record<number, HabitReflectionQuestion>
