/*
 * Lays out a question, a row for each of its answers and an optional explanation. It holds no
 * choice of its own: a press goes up through onSelectAnswer, and the answer prop that comes back
 * marks the chosen row, locks all rows and fades in the explanation.
 */
import { Animated, Easing, StyleSheet } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TextComponent } from '@/ui/text/TextComponent'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { QuizQuestion } from '../state/records'
import { Answer } from './Answer'
import { getBaseAnimation } from './card-animations'

type Props = {
  question: QuizQuestion
  /** Index of the chosen answer. It can't be changed. */
  answer?: number
  isShowAllAnswersRight?: boolean
  animValue: Animated.Value
  /**
   * Gets the position in question.answers, the same number that later arrives as answer.
   */
  onSelectAnswer: (index: number) => void
}

/** A question with its answers, and an explanation after answering. */
export function QuizQuestionCard(props: Props) {
  const { question, answer, isShowAllAnswersRight = false, animValue, onSelectAnswer } = props
  // Compared with undefined because 0 is a valid choice: a plain truth test would leave the
  // question open after its first answer was picked.
  const didSelected = answer !== undefined
  // Used as opacity alone. The explanation takes up its space from the start, so the rows don't
  // jump when it appears, and aria-hidden keeps it from screen readers until then.
  const description = useFollowingValue(didSelected, { duration: 400, easing: Easing.ease })
  return (
    <Animated.View style={[styles.card, getBaseAnimation(animValue)]}>
      <TitleComponent style={styles.question}>{question.question}</TitleComponent>
      {question.answers.map((item, index) => (
        <Answer
          key={index}
          item={item}
          index={index}
          didSelected={didSelected}
          isSelected={index === answer}
          isShowAllAnswersRight={isShowAllAnswersRight}
          onPress={onSelectAnswer}
        />
      ))}
      {question.description ? (
        <Animated.View aria-hidden={!didSelected} aria-live="polite" style={{ opacity: description }}>
          <TextComponent style={styles.description}>{question.description}</TextComponent>
        </Animated.View>
      ) : null}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: dw(25), paddingTop: dh(28) },
  question: {
    ...FONT_STYLE.SEMI_BOLD,
    marginBottom: dh(22),
    paddingHorizontal: dw(15),
    fontSize: dw(22),
    lineHeight: dw(30),
    letterSpacing: dw(-0.4),
  },
  description: { marginTop: dh(10), fontSize: dw(16), lineHeight: dw(24), textAlign: 'center' },
})
