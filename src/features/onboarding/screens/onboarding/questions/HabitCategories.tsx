import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { setUserPropertyConstant } from '@/features/account/state/profile'
import { questionImages } from '@/features/onboarding/components/question-images'
import type { OnboardingCategory } from '@/features/onboarding/state/goals'
import { setOnboardingDataAC } from '@/features/onboarding/state/slice'
import { dw } from '@/ui/theme/dimensions'
import { AnswerRow } from './AnswerRow'
import { QuestionFrame } from './QuestionFrame'
import type { QuestionProps } from './types'

const EVENTS = AE.ONBOARDING.category
const PICTURES = { MENTAL: questionImages.MENTAL_BIG, PHYSICAL: questionImages.PHYSICAL_BIG }
const CATEGORIES = ['MENTAL', 'PHYSICAL'] as const

/** Asks for the category that people want to improve. The following steps depend on it. */
export function HabitCategories({ category, onNext }: QuestionProps) {
  const dispatch = useAppDispatch()
  useEffect(() => trackEvent(AC.ONBOARDING, EVENTS.open), [])

  const choose = (chosen: OnboardingCategory) => {
    const name = chosen.toLowerCase()
    trackEvent(AC.ONBOARDING, EVENTS.success, { type: name })
    dispatch(setUserPropertyConstant('user_category', name))
    onNext()
    // Goals of the other category would stay selected without being visible.
    dispatch(setOnboardingDataAC(chosen === category ? { category } : { category: chosen, goals: [] }))
  }
  return (
    <QuestionFrame title={t('ONBOARDING.TITLES.HABIT_CATEGORIES')}>
      <View style={styles.rows}>
        {CATEGORIES.map(id => (
          <AnswerRow
            key={id}
            id={id}
            size="large"
            title={t(`ONBOARDING.HABIT_CATEGORIES.${id}`)}
            image={PICTURES[id]}
            onPress={choose}
          />
        ))}
      </View>
    </QuestionFrame>
  )
}

const styles = StyleSheet.create({ rows: { gap: dw(14) } })
