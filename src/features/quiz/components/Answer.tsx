/*
 * Draws one answer of a question as a radio row and reports its index when pressed. From the props
 * it derives whether the row now counts as right, as wrong or as neither, and that decides
 * colours, badge and spoken label. The right state is animated through one value, which slides the
 * fill in and then shows the tick; the wrong state appears at once. The row takes no presses once
 * the question is answered.
 */
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { QuizAnswer } from '../state/records'

type Props = {
  item: QuizAnswer
  index: number
  /** The question was answered, with this or another answer. */
  didSelected: boolean
  isSelected: boolean
  /** Every answer counts as right. */
  isShowAllAnswersRight: boolean
  onPress: (index: number) => void
}

/** An answer. After a choice, the right row fills with green and a wrong choice is marked with a cross. */
export function Answer(props: Props) {
  const { item, index, didSelected, isSelected, isShowAllAnswersRight, onPress } = props
  // False for all rows before a choice. If row 0 is chosen and row 1 is right, row 1 turns right
  // and row 0 wrong. With isShowAllAnswersRight the chosen row 0 turns right, and row 1 stays
  // plain.
  const isRight = didSelected && (isShowAllAnswersRight ? isSelected : item.is_right)
  const isWrong = isSelected && !isRight
  const reveal = useFollowingValue(isRight, { duration: 600, easing: Easing.ease })
  // The fill arrives at 0.85 and the tick fades in from 0.8, so at 0.9 the fill rests at 0 and the
  // tick has half its opacity. Without clamping, the fill would move on past the row's edge.
  const clamped = (inputRange: number[], outputRange: number[]) =>
    reveal.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  return (
    <TouchableComponent
      role="radio"
      aria-checked={isSelected}
      aria-label={
        isRight || isWrong ? t(`CONTROLS.STATE.${isRight ? 'RIGHT' : 'WRONG'}`, { name: item.answer }) : undefined
      }
      disabled={didSelected}
      onPress={() => onPress(index)}
      style={styles.row}
    >
      <View style={[styles.layer, styles.frame, isWrong && styles.frameWrong]} />
      <Animated.View
        style={[styles.layer, styles.fill, { transform: [{ translateX: clamped([0, 0.85], [-WIDTH, 0]) }] }]}
      />
      <TextComponent style={[styles.text, isRight && styles.textRight]}>{item.answer}</TextComponent>
      <Animated.View style={[styles.badge, { opacity: clamped([0.8, 1], [0, 1]) }]}>
        <Image source={IMAGES.ICON_DONE_SMALL_WHITE} resizeMode="contain" style={styles.sign} />
      </Animated.View>
      {isWrong && (
        <View style={[styles.badge, styles.badgeWrong]}>
          <Image source={require('./icon-cross-white.png')} resizeMode="contain" style={styles.cross} />
        </View>
      )}
    </TouchableComponent>
  )
}

/**
 * Width of the row and also the distance by which the fill starts to the left, so both must stay
 * equal for the fill to begin just out of sight.
 */
const WIDTH = dw(325)

/**
 * The row's hidden overflow cuts off the waiting fill and rounds its corners. The right padding of
 * 52 keeps text off the badge, which takes up 14 + 26 = 40 from the right edge.
 */
const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    width: WIDTH,
    minHeight: dw(54),
    marginBottom: dh(10),
    paddingVertical: dw(12),
    paddingLeft: dw(19),
    paddingRight: dw(52),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    overflow: 'hidden',
  },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  frame: { borderWidth: 1, borderColor: COLORS.LIGHT_PEACH, borderRadius: dw(15) },
  frameWrong: { borderColor: COLORS.PINKISH_GREY },
  fill: { backgroundColor: COLORS.DUCK_EGG_BLUE },
  text: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), lineHeight: dw(25) },
  textRight: { color: COLORS.DARK_AQUA },
  badge: {
    position: 'absolute',
    right: dw(14),
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(26),
    height: dw(26),
    borderRadius: dw(13),
    backgroundColor: COLORS.DARK_AQUA,
  },
  badgeWrong: { backgroundColor: COLORS.PINKISH_GREY },
  sign: { width: dw(14), height: dw(11) },
  cross: { width: dw(12), height: dw(12) },
})
