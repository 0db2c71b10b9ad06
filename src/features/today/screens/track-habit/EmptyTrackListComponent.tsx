/*
 * Centres a picture in the room its parent leaves free; flexGrow stretches the container, so the
 * picture isn't stuck to the top.
 */
import { Image, StyleSheet, View } from 'react-native'
import { dw } from '@/ui/theme/dimensions'

/** A day without anything to check off. */
export const EmptyTrackListComponent = () => (
  <View style={styles.container}>
    <Image source={require('./empty.png')} style={styles.picture} />
  </View>
)

const styles = StyleSheet.create({
  container: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: dw(125), height: dw(155), resizeMode: 'contain' },
})
