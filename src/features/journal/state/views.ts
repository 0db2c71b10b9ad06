import { parseDate } from '@/core/dates/date'
import { t } from '@/core/texts'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { REFLECTION_CATEGORIES, REFLECTION_TYPES, SPHERES_LIST } from './constants'
import type { ReflectionInsightView } from './insight-answers'
import { getMoodText, MOODS_BY_VALUE, type Mood } from './moods'
import type { DiaryKind, LifeSphere, ReflectionRecord, SphereRecord, UserDiary } from './records'

export type ReflectionQuestion = {
  id: 1 | 2
  question: string
  /** The start of a sentence for the answer. */
  placeholder: string
  /** Shown on the entry's card once the question is answered. */
  tag: string
}

type Diary = Extract<ReflectionRecord, { type: 'diary' }>
type InsightAnswer = Extract<ReflectionRecord, { type: 'insight_answer' }>

export type ReflectionDiaryData = {
  /** The id for editing and deleting. */
  id: number
  user_habit_id: number | null
  title: string
  /** The catalogue's habit id. */
  habit_id: number | null
  is_custom: boolean | null
  subtitle: string
  mood: Mood | null
  spheres: LifeSphere[]
  answers: string[]
  date: Date
  missed_habit: boolean
}

/** An entry about a day or a habit, prepared for display. */
type ReflectionDiaryView = {
  data: ReflectionDiaryData
  questions: ReflectionQuestion[]
  category: typeof REFLECTION_CATEGORIES.DIARY
  type: DiaryKind
  user_habit_id: number | null
}

export type ReflectionView = ReflectionDiaryView | ReflectionInsightView

/** The part of a view that holds the id and the date. */
export const getViewData = (view: ReflectionView) => ('data' in view ? view.data : view)

type Habit = Pick<UserHabitMerged, 'name' | 'habit_id' | 'is_custom'>

export const transformReflectionForView = (record: ReflectionRecord, userHabit?: Habit | null): ReflectionView =>
  record.type === REFLECTION_CATEGORIES.DIARY
    ? transformReflectionDiaryForView(record, userHabit)
    : transformReflectionInsightAnswerForView(record)

function transformReflectionDiaryForView(
  { users_diary: diary, date }: Diary,
  userHabit?: Habit | null,
): ReflectionDiaryView {
  const isDaily = diary.type === REFLECTION_TYPES.DAILY
  const mood = MOODS_BY_VALUE[diary.mood] ?? null
  const user_habit_id = isDaily ? null : (diary.user_habit_id ?? null)
  return {
    data: {
      id: diary.id,
      user_habit_id,
      title: diary.reflection_name ?? '',
      habit_id: isDaily ? null : (userHabit?.habit_id ?? null),
      is_custom: isDaily ? null : (userHabit?.is_custom ?? false),
      subtitle: isDaily ? t('REFLECTION.LIST.DAILY_REFLECTION') : (userHabit?.name ?? ''),
      mood,
      spheres: (diary.life_spheres ?? []).flatMap(toSphere),
      answers: [diary.general_answer ?? '', diary.diary_answer ?? ''],
      date: parseDate(date),
      missed_habit: Boolean(diary.missed_habit),
    },
    questions: [
      getMoodQuestion(isDaily ? 'DAY' : 'HABIT', mood, !isDaily && diary.missed_habit),
      getSecondQuestion(diary.diary),
    ],
    category: REFLECTION_CATEGORIES.DIARY,
    type: diary.type,
    user_habit_id,
  }
}

/** Unknown built-in spheres come from a newer version of the app and are ignored. */
function toSphere(sphere: SphereRecord | null): LifeSphere[] {
  if (!sphere) return []
  if ('id' in sphere && sphere.id !== undefined) return SPHERES_LIST.filter(({ id }) => id === sphere.id)
  return [{ id: -1, title: ('title' in sphere && sphere.title) || '' }]
}

/** The first question. `group` is the key of its texts: DAY, HABIT or ROUTINE. */
export function getMoodQuestion(group: string, moodOfEntry: Mood | null, isMissed = false): ReflectionQuestion {
  const mood = getMoodText(moodOfEntry).toLowerCase()
  const texts = `REFLECTION.SETTINGS.${group}.QUESTION`
  return {
    id: 1,
    question: t(`${texts}.${isMissed ? 'QUESTION_SKIPPING' : 'QUESTION'}`, { mood }),
    placeholder: t(`${texts}.PLACEHOLDER`, { mood }),
    tag: t('REFLECTION.SETTINGS.MOOD_REASON'),
  }
}

/** Entries may have no second question, if they were saved before it was loaded. */
export const getSecondQuestion = (diary?: UserDiary['diary'] | null): ReflectionQuestion => ({
  id: 2,
  question: diary?.text ?? '',
  placeholder: diary?.hint ?? '',
  tag: diary?.tag ?? '',
})

const transformReflectionInsightAnswerForView = ({
  id: reflection_id,
  users_insight_answer: { id, insight_id, date, answer, insight },
}: InsightAnswer): ReflectionInsightView => ({
  id,
  reflection_id,
  insight_id,
  category: REFLECTION_CATEGORIES.INSIGHT_ANSWER,
  date: parseDate(date),
  question: insight?.question ?? '',
  title: insight?.title,
  answer: answer ?? '',
  preview: insight?.preview,
})
