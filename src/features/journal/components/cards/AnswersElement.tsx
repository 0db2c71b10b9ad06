import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { REFLECTION_TYPES } from '@/features/journal/state/constants'
import type { ReflectionQuestion } from '@/features/journal/state/views'
import { dw } from '@/ui/theme/dimensions'
import { AnswerItem, GAP } from './AnswerItem'

type Props = {
  questions: readonly ReflectionQuestion[]
  /** Answers by question index. Missing ones belong to questions that the wizard hasn't reached. */
  answers?: readonly (string | null)[]
  type: string
  /** Shows placeholders for the remaining chips. */
  hasPlaces?: boolean
}

/** A chip for each question. */
export const AnswersElement = memo(function AnswersElement({ questions, answers = [], type, hasPlaces }: Props) {
  return (
    <View style={styles.row}>
      {questions.map(({ id, tag }, index) =>
        tag || hasPlaces ? (
          <AnswerItem
            key={id}
            tag={tag}
            isVisible={index in answers}
            isActive={Boolean(answers[index])}
            hasPlace={hasPlaces}
            isHabit={type === REFLECTION_TYPES.HABIT}
          />
        ) : null,
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  // Compensates for the gap after the last chip.
  row: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -GAP, paddingTop: dw(9) },
})
