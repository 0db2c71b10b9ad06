/*
 * Shows one question whose texts are looked up by its id and the answer keys, and moves on with
 * the first tap. The same component serves questions in a row, so what differs between them comes
 * through the props. Opening and answering are tracked under the number of the screen.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { t } from '@/core/texts'
import { questionImages } from '@/features/onboarding/components/question-images'
import type { VariantsParams } from '@/features/onboarding/state/questions'
import { dw } from '@/ui/theme/dimensions'
import { AnswerRow } from './AnswerRow'
import { QuestionFrame } from './QuestionFrame'
import type { QuestionProps } from './types'

const EVENTS = AE.ONBOARDING.habit_question_n
/**
 * Matched to the answers by position, not by meaning, so only the first three answers get a
 * picture.
 */
const PICTURES = [questionImages.TOTALLY_READY, questionImages.NOT_REALLY, questionImages.NOT_SURE]

/** A multiple-choice question about daily life. Several of them follow each other. */
export function VariantList({ id, answers, screenNumber, category, onNext }: QuestionProps & VariantsParams) {
  const common = { category_type: category.toLowerCase() }
  const trackOpen = useEffectEvent(() => trackEvent(AC.ONBOARDING, EVENTS.open(screenNumber), common))
  // React keeps this component mounted when the next question has the same type. Without `id`
  // here, only the first of them would be tracked as opened.
  useEffect(() => trackOpen(), [id])

  // Counts from 1: the third answer, at index 2, is reported as 3.
  const choose = (response: number) => {
    trackEvent(AC.ONBOARDING, EVENTS.success(screenNumber), { ...common, response })
    onNext()
  }
  return (
    <QuestionFrame title={t(`ONBOARDING.QUESTION.${id}`)}>
      <View style={styles.rows}>
        {answers.map((answer, i) => (
          <AnswerRow
            key={id + answer}
            id={id + answer}
            title={t(`ONBOARDING.ANSWERS.${id}.${answer}`)}
            image={PICTURES[i]}
            onPress={() => choose(i + 1)}
          />
        ))}
      </View>
    </QuestionFrame>
  )
}

// Some of these titles have three lines.
const styles = StyleSheet.create({ rows: { gap: dw(12), marginTop: dw(10) } })
