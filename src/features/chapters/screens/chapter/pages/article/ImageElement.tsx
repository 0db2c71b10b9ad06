import { Image, StyleSheet, View } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import type { Picture } from '@/ui/pictures/images'
import { dh, dw } from '@/ui/theme/dimensions'
import type { ElementProps } from './element-props'

export function ImageElement({ fields: { file, size, type }, isFirst }: ElementProps<'image'>) {
  const isLead = type === 'lead'
  const place = isFirst ? isLead && styles.underHeader : styles.below
  return (
    <View style={[styles.image, isLead ? styles.lead : styles[size], place]}>
      <CachedImage source={{ uri: file }} resizeMode="contain" style={styles.fill} />
      {isLead && <Image source={PAPER_EDGE} style={styles.edge} />}
    </View>
  )
}

/** Blends the bottom of a large picture into the page's background. */
const PAPER_EDGE = require('../../paper-edge.png') as Picture

const styles = StyleSheet.create({
  image: { alignSelf: 'center', marginBottom: dh(5) },
  lead: { width: dw(375), height: dw(350) },
  large: { width: dw(255), height: dw(185) },
  medium: { width: dw(200), height: dw(150) },
  small: { width: dw(130), height: dw(110) },
  fill: { flex: 1 },
  // One unit lower, otherwise a thin line of the picture stays visible.
  edge: { position: 'absolute', left: 0, bottom: -1, width: dw(375), height: dw(26) },
  underHeader: { marginTop: dh(-34) },
  below: { marginTop: dh(15) },
})
