/*
 * Shows the lower end of a screen: a large button and, if wanted, a text below it that skips. The
 * block fades in when it is mounted, and the skip text has a fade of its own, so it can appear
 * later while the button stays as it is.
 */
import { memo } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { Button } from '@/ui/buttons/Button'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  /** Without a title there is no button. */
  title?: string | null
  onPress?: () => void
  isShowSkip?: boolean
  skipText?: string
  onSkipPress?: () => void
}

export const BottomBlockComponent = memo(function BottomBlockComponent(props: Props) {
  const { title, onPress, isShowSkip = false, skipText, onSkipPress } = props
  const opacity = useFollowingValue(true, APPEARING)
  // This hook runs even while the skip text is hidden, since hooks must be called in the same
  // order on each render.
  const skipOpacity = useFollowingValue(isShowSkip, APPEARING)
  return (
    <Animated.View style={[styles.block, { opacity }]}>
      {title ? <Button size={Button.SIZE.LARGE} title={title} onPress={onPress} /> : null}
      {isShowSkip && (
        <Animated.View style={[styles.skip, { opacity: skipOpacity }]}>
          <TouchableTextComponent
            text={skipText}
            textStyle={styles.skipText}
            onPress={onSkipPress}
            style={styles.skipArea}
          />
        </Animated.View>
      )}
    </Animated.View>
  )
})

/**
 * Kept outside the component, so each render passes the same object.
 */
const APPEARING = { from: 0, duration: 300, easing: Easing.ease }

/**
 * The height is fixed, so the content above doesn't move when the button is missing or the skip
 * text appears. The skip area takes all the space the button leaves, which makes it easy to hit.
 */
const styles = StyleSheet.create({
  block: { height: dw(110), alignItems: 'center' },
  skip: { flex: 1, alignSelf: 'stretch' },
  skipArea: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  skipText: {
    ...FONT_STYLE.SEMI_BOLD,
    fontSize: dw(16),
    color: COLORS.WHITE,
    textShadowColor: getColorAlpha(COLORS.PROPER_BLACK, 0.3),
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
})
