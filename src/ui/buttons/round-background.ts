import { StyleSheet } from 'react-native'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

/** Keeps a small sign readable on a picture. */
export const { roundBackground } = StyleSheet.create({
  roundBackground: {
    width: dw(28),
    height: dw(28),
    borderRadius: dw(14),
    backgroundColor: getColorAlpha(COLORS.WHITE, 0.5),
  },
})
