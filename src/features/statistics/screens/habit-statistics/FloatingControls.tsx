/*
 * Keeps the back button and the optional button for the full picture over the top of the screen.
 * The scroll position drives them in two ways: an interpolation shrinks them, and a listener makes
 * them inert once the picture is gone, since a view scaled to 0 is still mounted.
 */
import { memo, useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { SHARED_ELEMENTS_ID } from '@/core/navigation/shared-elements'
import { t } from '@/core/texts'
import { BackButton } from '@/ui/buttons/BackButton'
import { SignButton } from '@/ui/buttons/SignButton'
import { setInert } from '@/ui/lists/set-inert'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { dw, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { CONTROLS_SHRINK, PICTURE_GONE } from './layout'

type Props = {
  scrollValue: Animated.Value
  /** Without it the button for the full picture is hidden. */
  onExpand?: () => void
}

/** The buttons on the picture. They scale down when it scrolls away. */
export const FloatingControls = memo(function FloatingControls({ scrollValue, onExpand }: Props) {
  // Halfway between the two limits the scale is 0.5. Without the clamp the buttons would grow
  // above 1 before the range and turn up mirrored, with a negative scale, after it.
  const scale = scrollValue.interpolate({
    inputRange: [CONTROLS_SHRINK, PICTURE_GONE],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  })
  // Around the shared element, whose children are rendered twice during transitions.
  const view = useRef<View>(null)
  // The scroll value belongs to the parent and may outlive this component, so the listener has to
  // be removed or it would pile up with each mount. It runs only when the value changes.
  useEffect(() => {
    const listener = scrollValue.addListener(({ value }) => setInert(view.current, value >= PICTURE_GONE))
    return () => scrollValue.removeListener(listener)
  }, [scrollValue])
  // Applied to each button and not to the row, so each one shrinks towards its own centre.
  const shrinking = { transform: [{ scale }] }
  return (
    <View ref={view} style={styles.top}>
      <SharedElement id={SHARED_ELEMENTS_ID.CONTROLS} style={styles.row}>
        <Animated.View style={shrinking}>
          <BackButton hasBg iconColor="BLACK" style={styles.back} onPress={navigationService.goBack} />
        </Animated.View>
        {onExpand ? (
          <Animated.View style={shrinking}>
            <SignButton
              hasBg
              icon={IMAGES.ICON_RESIZE_BLACK}
              accessibilityLabel={t('CONTROLS.WHOLE_PICTURE')}
              iconStyle={styles.expand}
              onPress={onExpand}
            />
          </Animated.View>
        ) : null}
      </SharedElement>
    </View>
  )
})

/**
 * With box-none the two wrappers take no touches themselves, so the space between the buttons
 * still lets the content below be scrolled and pressed.
 */
const styles = StyleSheet.create({
  top: {
    position: 'absolute',
    top: 0,
    width: dw(375),
    height: HEADER_OFFSET + HEADER_HEIGHT,
    pointerEvents: 'box-none',
  },
  row: {
    position: 'absolute',
    top: HEADER_OFFSET,
    width: dw(375),
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: dw(10),
    pointerEvents: 'box-none',
  },
  back: { marginLeft: 0 },
  expand: { width: dw(16), height: dw(16) },
})
