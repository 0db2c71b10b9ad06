import { memo, useMemo } from 'react'
import { Animated, Easing, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native'
import type { ColorControls } from '@/features/courses/state/constants'
import { HideableView } from '@/ui/animations/HideableView'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { Progress } from '@/ui/headers/Progress'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dh, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { BackgroundPaint } from './BgComponent'
import { Controls, type ControlsProps } from './Controls'

type Props = Pick<ControlsProps, 'showBack' | 'showClose' | 'showSkip' | 'onBack' | 'onClose' | 'onSkip'> & {
  /** Number of pages and index of the current one. */
  count?: number
  current?: number
  /** The scroll offset of the page. */
  animationValue?: AnimatedNodeInput
  /** Exit of the page, from 1 to 0. */
  animValuePageFadeOut?: AnimatedNodeInput
  /** Opacity of the background at the top of the page and when scrolled. */
  backgroundOpacityStart?: AnimatedNodeInput
  backgroundOpacityEnd?: AnimatedNodeInput
  backgroundColor?: string
  backgroundImage?: Picture | null
  backgroundImageStyle?: StyleProp<ImageStyle>
  colorControls?: ColorControls
  visible?: boolean
  disabled?: boolean
  disabledClose?: boolean
}

const AT_0 = new Animated.Value(0)
const AT_1 = new Animated.Value(1)

/** The header of a chapter with progress, back and close. Its background appears when the page is scrolled. */
export const Header = memo(function Header(props: Props) {
  const { count = 0, current = 0, visible = true, disabled = false, showBack, showClose, showSkip } = props
  const { backgroundColor = COLORS.VERY_LIGHT_PINK_FIVE, backgroundImage, backgroundImageStyle } = props
  const translateY = useSlide(visible)
  const { shadow, background } = useScrolledStyles(props)
  return (
    <HideableView isHidden={!visible} style={[styles.header, { transform: [{ translateY }] }]}>
      <Animated.View style={[styles.shadow, { opacity: shadow }]} />
      <Animated.View style={[styles.background, { opacity: background }]}>
        <BackgroundPaint
          backgroundColor={backgroundColor}
          backgroundImage={backgroundImage}
          backgroundStyle={backgroundImageStyle}
        />
      </Animated.View>
      <View style={styles.content}>
        <Progress count={count} current={current} />
        <Controls
          color={props.colorControls}
          showBack={showBack}
          showClose={showClose}
          showSkip={showSkip}
          onBack={props.onBack}
          onClose={props.onClose}
          onSkip={props.onSkip}
          disabledBack={disabled}
          disabledClose={props.disabledClose ?? disabled}
        />
      </View>
    </HideableView>
  )
})

const HEIGHT = HEADER_HEIGHT + HEADER_OFFSET
const SLIDE_MS = 400

function useSlide(isVisible: boolean) {
  const place = useFollowingValue(isVisible, { duration: SLIDE_MS, easing: Easing.ease })
  // Includes the shadow, which must leave the screen too.
  return useMemo(() => place.interpolate({ inputRange: [0, 1], outputRange: [-HEIGHT - dh(10), 0] }), [place])
}

const SCROLLED = dh(20)

function useScrolledStyles({
  animationValue = AT_0,
  animValuePageFadeOut = AT_1,
  backgroundOpacityStart = AT_0,
  backgroundOpacityEnd = AT_1,
}: Props) {
  return useMemo(() => {
    const scrolled = between(animationValue, 0, SCROLLED)
    const shadow = Animated.multiply(animValuePageFadeOut, scrolled)
    const rise = Animated.multiply(shadow, Animated.subtract(backgroundOpacityEnd, backgroundOpacityStart))
    return { shadow, background: Animated.add(backgroundOpacityStart, rise) }
  }, [animationValue, animValuePageFadeOut, backgroundOpacityStart, backgroundOpacityEnd])
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, height: HEIGHT, pointerEvents: 'box-none' },
  shadow: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.1, radius: 4, offset: 2 }),
  },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  content: { flex: 1, paddingTop: HEADER_OFFSET, pointerEvents: 'box-none' },
})
