/*
 * Provides the close button that lies over a page's picture, and the opacity it shares with the
 * video controls. Two values are combined natively by multiplication, so either one can hide the
 * controls without a render.
 */
import { useMemo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { HEADER_OFFSET } from '@/ui/theme/dimensions'
import { Controls } from '../../components/content-layout/Controls'
import type { PageProps } from './page-props'

type Props = Pick<PageProps, 'animValueControlsVisible' | 'panValue' | 'scrollValue' | 'onPressClose'>

/** Hides the controls while the page is swiped or pulled down. */
export function useControlsOpacity({
  animValueControlsVisible,
  panValue,
}: Pick<Props, 'animValueControlsVisible' | 'panValue'>) {
  return useMemo(() => {
    // Pulling reverses the value: at a `panValue` of 0.25 this is 0.75, and with controls at 0.5
    // the result is 0.375. Clamping keeps it between 0 and 1.
    const left = panValue.interpolate({ inputRange: [0, 1], outputRange: [1, 0], extrapolate: 'clamp' })
    return Animated.multiply(animValueControlsVisible, left)
  }, [animValueControlsVisible, panValue])
}

/** The close button on the picture of a page. */
export function PageControls({ onPressClose, scrollValue, ...values }: Props) {
  return (
    <Animated.View style={[styles.strip, { opacity: useControlsOpacity(values) }]}>
      <Controls isAbsolute={false} scrollValue={scrollValue} onClosePress={onPressClose} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: HEADER_OFFSET, left: 0, right: 0, pointerEvents: 'box-none' },
})
