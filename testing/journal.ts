import type { ReflectionRecord, UserDiary, UserInsightAnswer } from '@/features/journal/state/records'

/** An entry about a day, or with a `user_habit_id` about a habit. */
export const aDiaryEntry = (id: number, date: string, fields: Partial<UserDiary> = {}): ReflectionRecord => ({
  id,
  type: 'diary',
  date,
  users_diary: {
    id,
    type: fields.user_habit_id ? 'habit' : 'daily',
    user_habit_id: null,
    mood: 4,
    reflection_name: `Entry ${id}`,
    life_spheres: [],
    general_answer: 'Plum cake',
    diary_answer: '',
    diary: { text: 'Who played a part in it?', hint: 'It was thanks to', tag: 'thanks to' },
    ...fields,
  },
})

export const anAnswer = (id: number, date: string, fields: Partial<UserInsightAnswer> = {}): ReflectionRecord => ({
  id,
  type: 'insight_answer',
  date,
  users_insight_answer: {
    id,
    insight_id: 1601,
    date,
    answer: 'The sea',
    insight: { question: 'What made you smile?', title: 'A reason to smile', preview: '' },
    ...fields,
  },
})
