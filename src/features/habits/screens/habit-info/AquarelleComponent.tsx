/*
 * Draws a decorative picture that spans its parent's width at the bottom, inside a shared element
 * whose id ends in the given suffix.
 */
import { memo } from 'react'
import { Image, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { dw } from '@/ui/theme/dimensions'

type Props = {
  /** Suffix of the shared element id. */
  id: string
  /**
   * Applied after the default box style, so it can override the position.
   */
  style?: StyleProp<ViewStyle>
}

/** The watercolour picture at the bottom of a page. */
export const AquarelleComponent = memo(function AquarelleComponent({ id, style }: Props) {
  return (
    <SharedElement id={`${ID.AQUARELLE}/${id}`} style={[styles.box, style]}>
      <Image source={IMAGES.BG_COMMENTS} style={styles.picture} />
    </SharedElement>
  )
})

/**
 * Width comes from left and right, height from the ratio: a parent 375 wide gives a height of 447.
 * The box hangs dw(50) below its parent and lets touches through.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', right: 0, bottom: -dw(50), left: 0, aspectRatio: 125 / 149, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%', resizeMode: 'stretch' },
})
