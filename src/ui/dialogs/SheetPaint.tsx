import { Image, StyleSheet } from 'react-native'
import type { Picture } from '@/ui/pictures/images'
import { dh, dw } from '@/ui/theme/dimensions'

/** The painted background at the bottom of a dialog's sheet. Render it before the content. */
export const SheetPaint = ({ source }: { source: Picture }) => <Image source={source} style={styles.paint} />

const styles = StyleSheet.create({
  paint: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    // A low sheet squeezes the paint a little, which nobody sees.
    height: '100%',
    maxHeight: dw(330),
    borderTopLeftRadius: dh(25),
    borderTopRightRadius: dh(25),
    resizeMode: 'stretch',
  },
})
