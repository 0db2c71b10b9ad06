import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { greet } from '@/features/journal/state/greeting'
import { getMoodText } from '@/features/journal/state/moods'
import { getSecondQuestion, type ReflectionQuestion } from '@/features/journal/state/views'
import type { ReflectionWizard } from './use-reflection-wizard'

/** The questions of a wizard. `group` is the key of its texts: DAY, HABIT or ROUTINE. */
export function useCommonTexts(wizard: ReflectionWizard, group: string, ownSecondQuestion?: ReflectionQuestion) {
  const name = useAppSelector(selectUserNameWithoutDefault)
  const { draft } = wizard.state
  const { secondQuestion } = wizard
  const mood = getMoodText(draft.mood).toLowerCase()
  const texts = `REFLECTION.SETTINGS.${group}`
  const first = draft.missed_habit ? 'QUESTION_SKIPPING' : 'QUESTION'
  const questions: ReflectionQuestion[] = [
    {
      id: 1,
      question: t(`${texts}.QUESTION.${first}`, { mood }),
      placeholder: t(`${texts}.QUESTION.PLACEHOLDER`, { mood }),
      tag: t('REFLECTION.SETTINGS.MOOD_REASON'),
    },
    (!secondQuestion && ownSecondQuestion) || getSecondQuestion(secondQuestion),
  ]
  return {
    name,
    mood,
    questions,
    titleMood: t<string>(`${texts}.${draft.missed_habit ? 'MOOD_SKIPPING' : 'MOOD'}`),
    titleQuestion: {
      question: greet(`${texts}.TITLE.QUESTION`, name),
      placeholder: t<string>(`${texts}.TITLE.PLACEHOLDER`),
    },
  }
}
