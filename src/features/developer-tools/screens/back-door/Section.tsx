/*
 * Shows a title row that opens and closes the content below it. A single boolean drives the
 * content, the title colour, the arrow and the expanded state told to screen readers.
 */
import { useState, type ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { title: string; children?: ReactNode; initialVisible?: boolean }

/** An expandable section. Its content is only mounted while open, so it is always up to date. */
export function Section({ title, children, initialVisible = false }: Props) {
  const [visible, setVisible] = useState(initialVisible)
  return (
    <View style={styles.section}>
      <TouchableComponent
        onPress={() => setVisible(!visible)}
        hasOpacity={false}
        aria-expanded={visible}
        style={styles.head}
      >
        <TextComponent style={[styles.title, visible && styles.titleOpen]}>{title}</TextComponent>
        <Image source={IMAGES.ICON_MORE} style={[styles.arrow, visible && styles.arrowOpen]} />
      </TouchableComponent>
      {visible && <View style={styles.content}>{children}</View>}
    </View>
  )
}

/**
 * The open arrow is the same image mirrored vertically, so no second icon is needed.
 */
const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: COLORS.LIGHT_PEACH },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: dh(48) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(20), letterSpacing: dw(-0.5) },
  titleOpen: { color: COLORS.SPRUCE },
  arrow: { width: dw(14), height: dw(14), marginRight: dw(8) },
  arrowOpen: { transform: [{ scaleY: -1 }] },
  content: { paddingBottom: dh(15) },
})
