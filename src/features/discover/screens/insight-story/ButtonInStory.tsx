/*
 * Draws a one-line button and drops presses that come too soon after the last accepted one. The
 * end of the block is kept in a ref, so it outlives renders without causing any, and two buttons
 * never block each other.
 */
import { memo, useRef } from 'react'
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  title: string
  onPress: () => void
  /** Ignores further presses within this time, in milliseconds. */
  gap?: number
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

export const ButtonInStory = memo(function ButtonInStory({ title, onPress, gap = 0, style, titleStyle }: Props) {
  const blockedUntil = useRef(0)
  const press = () => {
    const now = performance.now()
    // With a gap of 1000, a press at 5000 blocks until 6000: one at 5400 is dropped without
    // extending the block, one at 6000 passes. With the default of 0 nothing is held back for any
    // time.
    if (now < blockedUntil.current) return
    blockedUntil.current = now + gap
    onPress()
  }
  return (
    <TouchableComponent hasOpacity={false} stylePress={styles.pressed} onPress={press} style={[styles.button, style]}>
      <TextComponent numberOfLines={1} style={[styles.title, titleStyle]}>
        {title}
      </TextComponent>
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: dh(44),
    paddingHorizontal: dw(30),
    borderRadius: dh(28),
    backgroundColor: COLORS.BLUE_GREEN,
  },
  pressed: { transform: [{ scale: 0.96 }] },
  title: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE, fontSize: dw(16) },
})
