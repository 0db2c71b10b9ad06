/*
 * Lays out a setting as a line with its title on the left and an optional value on the right,
 * followed by whatever rows the caller passes as children.
 */
import { memo, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = {
  title?: string
  /** The current value as text. */
  value?: string | null
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A setting of the habit with its title and rows. */
export const Section = memo(function Section({ title = '', value, children, style }: Props) {
  // A null, undefined or empty value leaves out the right-hand text, so callers can pass an empty
  // description. The style of the caller comes last and overrides the margin of the section.
  return (
    <View style={[styles.section, style]}>
      <View style={styles.head}>
        <TextComponent style={styles.text}>{title}</TextComponent>
        {value ? <TextComponent style={[styles.text, styles.value]}>{value}</TextComponent> : null}
      </View>
      {children}
    </View>
  )
})

const styles = StyleSheet.create({
  section: { marginTop: dw(10) },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: dw(12), marginHorizontal: dw(5) },
  text: { letterSpacing: dw(-0.36) },
  value: { color: COLORS.SPRUCE },
})
