import { memo, useMemo, type ComponentProps } from 'react'
import { Animated, StyleSheet, Text } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE, LARGEST_ZOOM } from '@/ui/theme/fonts'
import { Heading } from './Heading'

export type TextComponentProps = ComponentProps<typeof Animated.Text> & {
  /** The style holds animated values. */
  isAnimated?: boolean
}

/** The base of all texts. `style` overrides the default style. */
export const TextComponent = memo(function TextComponent({ style, isAnimated = false, ...rest }: TextComponentProps) {
  const styleList = useMemo(() => [styles.text, style], [style])
  const text = isAnimated ? (
    <Animated.Text maxFontSizeMultiplier={LARGEST_ZOOM} {...rest} style={styleList} />
  ) : (
    <Text
      suppressHighlighting={rest.role === 'heading'} // A pressed title would turn grey on iPhones.
      maxFontSizeMultiplier={LARGEST_ZOOM}
      {...(rest as ComponentProps<typeof Text>)}
      style={styleList as TextStyles}
    />
  )
  return rest.role === 'heading' && !('aria-level' in rest) ? <Heading>{text}</Heading> : text
})

type TextStyles = ComponentProps<typeof Text>['style']

const styles = StyleSheet.create({
  text: { ...FONT_STYLE.REGULAR, color: COLORS.BLACK, fontSize: dw(14) },
})
