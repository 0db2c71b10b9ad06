import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { questionImages } from '@/features/onboarding/components/question-images'
import { GOALS_BY_CATEGORY } from '@/features/onboarding/state/goals'
import { getGoals } from '@/features/onboarding/state/slice'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import { dw } from '@/ui/theme/dimensions'
import { EDGES_BOTTOM } from '@/ui/theme/safe-area-edges'
import { useFading } from '../use-fading'
import { GoalsListComponent } from './GoalsListComponent'
import { QuestionFrame } from './QuestionFrame'
import type { QuestionProps } from './types'

const EVENTS = AE.ONBOARDING.improve_area

/** Asks what people want to improve. Later steps show the answers. */
export function Goals({ category, onNext }: QuestionProps) {
  const common = { category_type: category.toLowerCase() }
  const goals = useAppSelector(getGoals)
  const hasGoals = goals.length > 0
  const fading = useFading(hasGoals, 400)
  const trackOpen = useEffectEvent(() => trackEvent(AC.ONBOARDING, EVENTS.open, common))
  useEffect(() => trackOpen(), [])

  const submit = () => {
    trackEvent(AC.ONBOARDING, EVENTS.success, { ...common, areas_count: goals.length })
    onNext()
  }
  return (
    <QuestionFrame
      title={t('ONBOARDING.TITLES.GOALS')}
      button={
        <SafeAreaView edges={EDGES_BOTTOM} style={[styles.foot, !hasGoals && styles.untouchable]}>
          <NextButtonComponent animationValue={fading} disabled={!hasGoals} onPress={submit} style={styles.button} />
        </SafeAreaView>
      }
    >
      <GoalsListComponent
        data={GOALS_BY_CATEGORY[category].map(id => ({ id, image: questionImages[id] }))}
        selectedItems={goals}
      />
    </QuestionFrame>
  )
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
  // A hidden button takes no touches from the cards below it.
  untouchable: { pointerEvents: 'none' },
  button: { marginBottom: dw(30) },
})
