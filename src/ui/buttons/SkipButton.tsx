import { memo } from 'react'
import { Animated, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_15 } from '@/ui/theme/hit-slops'
import { TouchableComponent } from './TouchableComponent'

type Props = {
  /** "Skip" when left out. */
  title?: string | null
  onPress?: () => unknown
  /** Opacity of the text. */
  animValue?: AnimatedNodeInput
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  styleText?: StyleProp<TextStyle>
}

const SHOWN = new Animated.Value(1)

/** A text button in the top right corner of its parent. */
export const SkipButton = memo(function SkipButton({
  title,
  onPress,
  animValue = SHOWN,
  disabled,
  style,
  styleText,
}: Props) {
  return (
    <TouchableComponent
      onPress={() => onPress?.()}
      disabled={disabled}
      hasOpacity={false}
      hitSlop={HIT_SLOP_15}
      style={[styles.body, style]}
    >
      <TextComponent isAnimated style={[styles.text, { opacity: animValue }, styleText]}>
        {title || t('CHAPTER.SKIP_BUTTON')}
      </TextComponent>
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({
  body: { position: 'absolute', top: 0, right: dw(10), padding: dw(10) },
  text: { color: COLORS.COCOA, fontSize: dw(18), letterSpacing: dw(-0.46), textAlign: 'center' },
})
