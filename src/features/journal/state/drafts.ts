import { formatDate } from '@/core/dates/date'
import { t } from '@/core/texts'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { MOOD_SKIPPING_VALUE, type Mood } from './moods'
import type { Diary, DiaryPayload, LifeSphere, SphereRecord } from './records'

/** An entry that is being written. */
export type ReflectionDraft = {
  title: string
  /** The name of the habit, or "Daily Reflection". */
  subtitle: string
  /** Answers by question index. Null for skipped questions. */
  answers: (string | null)[]
  mood: Mood | null
  date: Date
  spheres: LifeSphere[]
  /** Set when a saved entry is edited. */
  id?: number
  user_habit_id?: number | null
  /** The catalogue's habit id. */
  habit_id?: number | null
  category_id?: number | null
  is_custom?: boolean | null
  /** It is about a day on which the habit was missed. */
  missed_habit?: boolean
}

export const createDraft = (): ReflectionDraft => ({
  title: '',
  subtitle: '',
  answers: [],
  mood: null,
  date: new Date(),
  spheres: [],
})

/** The subject of an entry about the day. */
export const DAY_SUBJECT = { id: 0, habit_id: 0 } as const
export type ReflectionSubject = typeof DAY_SUBJECT | UserHabitMerged

/** Creates the draft of an entry about the day or a habit. */
export function transformReflectionForCreate<Fields extends object>(subject: ReflectionSubject, fields?: Fields) {
  const userHabit = 'type' in subject ? subject : null
  return {
    ...fields,
    user_habit_id: userHabit?.id ?? null,
    habit_id: subject.habit_id ?? null,
    category_id: userHabit?.category_id ?? null,
    subtitle: userHabit ? userHabit.name : t('REFLECTION.REFL_DAY.MESSAGE'),
    is_custom: Boolean(userHabit?.is_custom),
  }
}

/** The key of the second question in `diaries`. */
export const getQuestionKey = ({ mood, missed_habit }: ReflectionDraft) =>
  missed_habit ? MOOD_SKIPPING_VALUE : (mood?.value ?? 0)

/** Converts a draft to the request body. */
export function transformReflectionForSend(
  draft: ReflectionDraft,
  diaries: Partial<Record<number, Diary>>,
  isEdit = false,
): DiaryPayload {
  const { id, user_habit_id, date, answers, title, spheres, mood, missed_habit = false } = draft
  return {
    user_habit_id: user_habit_id ?? undefined,
    diary_id: diaries[getQuestionKey(draft)]?.diary_id,
    date: formatDate(date),
    general_answer: answers[0] ?? '',
    diary_answer: answers[1] ?? '',
    reflection_name: title,
    life_spheres: spheres.map(toRecord),
    mood: mood?.value,
    missed_habit,
    ...(isEdit && { id }),
  }
}

const toRecord = (sphere: LifeSphere): SphereRecord =>
  sphere.title === undefined ? { id: sphere.id } : { title: sphere.title }
