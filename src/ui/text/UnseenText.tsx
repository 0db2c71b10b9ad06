import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { TextComponent, type TextComponentProps } from './TextComponent'

/** For screen readers only, where a picture or a video says the same to others. It lies at the top of its parent. */
export const UnseenText = (props: TextComponentProps) => (
  <View style={styles.place}>
    <TextComponent numberOfLines={1} {...props} style={styles.text} />
  </View>
)

const styles = StyleSheet.create({
  place: { position: 'absolute', top: dh(90), left: dw(25), right: dw(25), pointerEvents: 'none' },
  // Screen readers of phones pass over texts with an opacity of 0.
  text: { color: COLORS.TRANSPARENT },
})
