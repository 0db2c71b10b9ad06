/*
 * Shows the first card of a quiz, with its title, an optional duration and the description. Title
 * and text sit in separate shared elements, and the parent's animated value styles the card as a
 * whole.
 */
import { memo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { getItemKey, SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { t } from '@/core/texts'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { Quiz } from '../state/records'
import { getBaseAnimation } from './card-animations'

/** The start card, with description and duration. */
export const StartQuiz = memo(function StartQuiz({ quiz, animValue }: { quiz: Quiz; animValue: Animated.Value }) {
  // Without minutes, or with 0, the line for the duration is left out.
  const { title, description, time_to_pass: minutes } = quiz
  // Must be the key that QuizLayout uses for the later cards. Their TEXT element then has the same
  // id as the one here, and the text keeps one identity from step to step.
  const key = getItemKey(quiz)
  return (
    <Animated.View style={[styles.card, getBaseAnimation(animValue)]}>
      <SharedElement id={ID.TITLE + key}>
        <TextComponent role="heading" style={styles.title}>
          {title}
        </TextComponent>
      </SharedElement>
      <SharedElement id={ID.TEXT + key}>
        {minutes ? <TextComponent style={styles.time}>{t('QUIZ.TIME_TO_PASS', { minutes })}</TextComponent> : null}
        <TextComponent style={styles.description}>{description}</TextComponent>
      </SharedElement>
    </Animated.View>
  )
})

/**
 * Nothing is centred here, unlike on the question and result cards, so the text begins at the
 * card's side padding.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: dw(20), paddingTop: dh(20) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(26), lineHeight: dw(34), letterSpacing: dw(-0.67) },
  time: { marginTop: dh(8), color: COLORS.DUSTY_ORANGE, fontSize: dw(15), lineHeight: dw(22) },
  description: { marginTop: dh(12), fontSize: dw(18), lineHeight: dw(27) },
})
