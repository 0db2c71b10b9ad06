/*
 * Shows a centered quote and its author between two images of quotation marks. The painted image
 * is rendered first and positioned absolutely, so it lies behind the text and takes no space in
 * the layout. The dash is drawn even if `author` is empty, so the parent decides whether there is
 * a quote to show.
 */
import { memo } from 'react'
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { text?: string; author?: string; styleContainer?: StyleProp<ViewStyle> }

/** A quote between quotation marks, on a painted background. */
export const Quote = memo(function Quote({ text = '', author = '', styleContainer }: Props) {
  return (
    <View style={[styles.quote, styleContainer]}>
      <Image source={require('./dab.webp')} resizeMode="stretch" style={styles.paint} />
      <Image source={require('./quotation-marks-top.png')} style={styles.marks} />
      <TextComponent style={styles.text}>{text}</TextComponent>
      <TextComponent style={styles.author}>– {author}</TextComponent>
      <Image source={require('./quotation-marks-bottom.png')} style={styles.marks} />
    </View>
  )
})

/**
 * The negative offsets let the paint reach dw(26) above and dw(30) below the block, so neighbors
 * need room for it. It has no left or right, so `alignItems` centers it.
 */
const styles = StyleSheet.create({
  quote: { alignItems: 'center', width: '100%', paddingHorizontal: dw(40) },
  paint: { position: 'absolute', top: dw(-26), bottom: dw(-30), width: dw(375), height: 'auto' },
  marks: { width: dw(26), height: dw(17) },
  text: {
    ...FONT_STYLE.SEMI_BOLD_ITALIC,
    marginTop: dh(12),
    color: COLORS.SPRUCE,
    fontSize: dw(18),
    lineHeight: dw(25.02),
    textAlign: 'center',
  },
  author: {
    marginVertical: dh(8),
    color: COLORS.COCOA,
    fontSize: dw(15),
    lineHeight: dw(25.05),
    textAlign: 'center',
  },
})
