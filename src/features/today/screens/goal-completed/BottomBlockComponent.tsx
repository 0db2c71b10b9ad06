import { memo, useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { timing } from '@/ui/animations/combinators'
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
  const opacity = useAppearing(true)
  const skipOpacity = useAppearing(isShowSkip)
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

/** An opacity that animates from 0 to 1 once `isWanted` is set. */
function useAppearing(isVisible: boolean) {
  const [value] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (!isVisible) return
    const appear = timing(value, { toValue: 1, duration: 300, easing: Easing.ease })
    appear.start()
    return () => appear.stop()
  }, [isVisible, value])
  return value
}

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
