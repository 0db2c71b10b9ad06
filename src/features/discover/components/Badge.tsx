import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = { text?: string; color?: string; style?: StyleProp<ViewStyle> }

export const Badge = memo(function Badge({ text = '', color = COLORS.SILVER, style }: Props) {
  return (
    <View style={[styles.pill, { backgroundColor: color }, style]}>
      <TextComponent style={styles.text}>{text}</TextComponent>
    </View>
  )
})

const styles = StyleSheet.create({
  pill: { paddingHorizontal: dw(10), paddingVertical: dw(4), borderRadius: dw(12) },
  text: { fontSize: dw(11), lineHeight: dw(15), textAlign: 'center' },
})
