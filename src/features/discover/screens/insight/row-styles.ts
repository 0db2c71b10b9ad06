import { StyleSheet } from 'react-native'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** Shared styles of the rows between the cards. */
export const rowStyles = StyleSheet.create({
  row: { marginBottom: dh(20) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginBottom: dh(10),
    paddingHorizontal: dw(15),
    fontSize: dw(18),
    lineHeight: dw(24),
    letterSpacing: -dw(0.46),
  },
  // Lists clip their content, such as the shadows of cards.
  list: { marginVertical: -dw(10) },
  cell: { flexGrow: 1, paddingVertical: dw(10) },
})
