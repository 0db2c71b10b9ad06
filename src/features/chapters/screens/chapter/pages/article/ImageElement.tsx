import { StyleSheet, View } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { dh, dw } from '@/ui/theme/dimensions'
import { PaperEdge } from '../PaperEdge'
import type { ElementProps } from './element-props'

export function ImageElement({ fields: { file, size, type }, isFirst }: ElementProps<'image'>) {
  const isLead = type === 'lead'
  const place = isFirst ? isLead && styles.underHeader : styles.below
  return (
    <View style={[styles.image, isLead ? styles.lead : styles[size], place]}>
      <CachedImage source={{ uri: file }} resizeMode="contain" style={styles.fill} />
      {isLead && <PaperEdge />}
    </View>
  )
}

const styles = StyleSheet.create({
  image: { alignSelf: 'center', marginBottom: dh(5) },
  // In whole units, otherwise rounding may leave a line of the page beside the picture.
  lead: { width: dw(375), height: Math.ceil(dw(350)) },
  large: { width: dw(255), height: dw(185) },
  medium: { width: dw(200), height: dw(150) },
  small: { width: dw(130), height: dw(110) },
  fill: { flex: 1 },
  underHeader: { marginTop: dh(-34) },
  below: { marginTop: dh(15) },
})
