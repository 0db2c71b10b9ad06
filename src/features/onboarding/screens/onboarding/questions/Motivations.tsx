/*
 * Shows the list of motivations and keeps the chosen ones in local state until the button is
 * pressed. Choices reach analytics as they are made, while the submit event carries only their
 * number. The button is enabled, and its animated value moves, as soon as one answer is chosen.
 */
import { useEffect, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { t } from '@/core/texts'
import { BottomButtonComponent } from '@/features/onboarding/components/BottomButtonComponent'
import { questionImages } from '@/features/onboarding/components/question-images'
import { useFading } from '../use-fading'
import { MotivationListComponent } from './MotivationListComponent'
import { QuestionFrame } from './QuestionFrame'
import type { QuestionProps } from './types'

const EVENTS = AE.ONBOARDING.means
const IDS = ['VISIBLE_PROGRESS', 'SUCCESS_STORIES', 'CHALLENGES', 'EXPERTS_ADVICE', 'INSIGHTFUL_CONTENT'] as const
const MOTIVATIONS = IDS.map(id => ({ id, image: questionImages[id], text: `ONBOARDING.MOTIVATIONS.${id}` }))
type Motivation = (typeof IDS)[number]

/** Asks what keeps people motivated. */
export function Motivations({ category, onNext }: QuestionProps) {
  const [chosen, setChosen] = useState<Motivation[]>([])
  // Drives both the fading and `disabled`, so removing the last choice locks the button again.
  const hasChosen = chosen.length > 0
  const fading = useFading(hasChosen, 400)
  useEffect(() => trackEvent(AC.ONBOARDING, EVENTS.open), [])

  // `isActive` is the state after the tap, so taking a choice back tracks nothing.
  const tap = (id: Motivation, isActive: boolean) => {
    if (isActive) trackEvent(AC.ONBOARDING, EVENTS.select, { means_type: id.toLowerCase() })
    // Works on the latest list, so quick taps do not overwrite each other. Unselecting CHALLENGES
    // in [CHALLENGES, SUCCESS_STORIES] leaves [SUCCESS_STORIES].
    setChosen(ids => (isActive ? [...ids, id] : ids.filter(other => other !== id)))
  }
  const submit = () => {
    const category_type = category.toLowerCase()
    trackEvent(AC.ONBOARDING, EVENTS.success, { category_type, means_count: chosen.length })
    onNext()
  }
  return (
    <QuestionFrame
      title={t('ONBOARDING.TITLES.MOTIVATIONS')}
      button={
        <BottomButtonComponent animationValue={fading} disabled={!hasChosen} hasBackground={false} onPress={submit} />
      }
    >
      <MotivationListComponent data={MOTIVATIONS} selectedItems={chosen} onPress={tap} />
    </QuestionFrame>
  )
}
