/*
 * Derives the wizard's translated texts from the draft and the stored user name. It keeps no
 * state, so a change of mood or missed_habit gives new wording on the next render.
 */
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { greet } from '@/features/journal/state/greeting'
import { getMoodQuestion } from '@/features/journal/state/views'
import type { ReflectionWizard } from './use-reflection-wizard'

/** The questions of a wizard. `group` is the key of its texts: DAY, HABIT or ROUTINE. */
export function useCommonTexts({ state: { draft }, secondQuestion }: ReflectionWizard, group: string) {
  const name = useAppSelector(selectUserNameWithoutDefault)
  // With group HABIT and missed_habit set, the mood title comes from
  // REFLECTION.SETTINGS.HABIT.MOOD_SKIPPING.
  const texts = `REFLECTION.SETTINGS.${group}`
  return {
    name,
    questions: [getMoodQuestion(group, draft.mood, draft.missed_habit), secondQuestion],
    titleMood: t<string>(`${texts}.${draft.missed_habit ? 'MOOD_SKIPPING' : 'MOOD'}`),
    titleQuestion: {
      question: greet(`${texts}.TITLE.QUESTION`, name),
      placeholder: t<string>(`${texts}.TITLE.PLACEHOLDER`),
    },
  }
}
