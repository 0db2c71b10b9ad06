/*
 * Draws one row with an optional picture, a title and a date, all taken from the props, and keeps
 * no state.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { DateStatic } from '@/features/journal/components/cards/DateStatic'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'

/**
 * memo compares these props shallowly, so a new Date object for the same moment still renders the
 * card again.
 */
type Props = { date: Date; image?: string; title: string }

/** A compact card of a new entry. */
export const ReflectionSmallCardComponent = memo(function ReflectionSmallCardComponent({ date, image, title }: Props) {
  // Without an image, or with an empty string, the picture is left out and the title moves to the
  // left. The title takes the free width with flex: 1, which keeps the date at the right end.
  return (
    <View style={styles.card}>
      {image ? <CachedImage source={{ uri: image }} resizeMode="cover" style={styles.picture} /> : null}
      <TextComponent style={styles.title}>{title}</TextComponent>
      <DateStatic date={date} />
    </View>
  )
})

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: dw(10),
    paddingRight: dw(20),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  picture: { width: dw(84), height: dw(66), borderRadius: dw(9) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    flex: 1,
    marginHorizontal: dw(14),
    fontSize: dw(16),
    lineHeight: dw(21),
    letterSpacing: dw(-0.41),
  },
})
