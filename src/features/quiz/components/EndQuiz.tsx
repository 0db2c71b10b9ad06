/*
 * Shows the closing card of a quiz: a heading, a picture if there is one, and a description. The
 * parent picks the result and owns the animated value, from which getBaseAnimation makes the
 * card's style.
 */
import { memo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { QuizResult } from '../state/records'
import { getBaseAnimation } from './card-animations'

/**
 * Just the title is required, so that a quiz without results can pass { title } alone. The picture
 * is then left out and the description stays empty.
 */
type Props = { endQuizContent: Pick<QuizResult, 'title'> & Partial<QuizResult>; animValue: Animated.Value }

/** The result of the quiz. */
export const EndQuiz = memo(function EndQuiz({ endQuizContent: { title, preview, description }, animValue }: Props) {
  return (
    <Animated.View style={[styles.card, getBaseAnimation(animValue)]}>
      <TextComponent role="heading" style={styles.title}>
        {title}
      </TextComponent>
      {preview ? <CachedImage source={{ uri: preview }} resizeMode="cover" style={styles.picture} /> : null}
      <TextComponent style={styles.description}>{description}</TextComponent>
    </Animated.View>
  )
})

/**
 * Both sides of the picture are measured with dh, so they follow the same screen dimension.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: dw(30), paddingVertical: dh(20) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    color: COLORS.DARK_AQUA,
    fontSize: dw(26),
    lineHeight: dw(34),
    letterSpacing: dw(-0.67),
    textAlign: 'center',
  },
  picture: { width: dh(160), height: dh(112), marginVertical: dh(18), borderRadius: dw(15) },
  description: { fontSize: dw(18), lineHeight: dw(27), textAlign: 'center' },
})
