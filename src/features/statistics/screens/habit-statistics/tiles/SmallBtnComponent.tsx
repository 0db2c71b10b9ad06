/*
 * Draws a card with a picture that rises above its top edge, a number with an optional total, and
 * a title. The number goes through `useCountUp`, while the total stands still beside it. Without a
 * handler the tile is disabled.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { useCountUp } from './use-count-up'

type Props = {
  icon: Picture
  title: string
  /**
   * Undefined is shown as a dash, 0 as a plain 0 without counting.
   */
  value?: number
  /** The total, shown after the value. */
  subValue?: number
  isCounting?: boolean
  onPress?: () => void
}

/** A tile with a number and a picture. */
export const SmallBtnComponent = memo(function SmallBtnComponent(props: Props) {
  const { icon, title, value, subValue, isCounting, onPress } = props
  // With a value of 3 and a total of 12 the text runs from "0/12" to "3/12". The total is compared
  // with undefined below, so a total of 0 still appears as "/0".
  const shown = useCountUp(value, isCounting)
  return (
    <TouchableComponent disabled={!onPress} hasOpacity={false} style={styles.tile} onPress={onPress}>
      <View style={styles.card}>
        <Image source={icon} style={styles.icon} />
        <View style={styles.row}>
          <TextComponent style={styles.value}>{shown}</TextComponent>
          {subValue === undefined ? null : <TextComponent style={styles.subValue}>/{subValue}</TextComponent>}
        </View>
        <TextComponent style={styles.title}>{title}</TextComponent>
      </View>
    </TouchableComponent>
  )
})

/**
 * The picture rises 25 above the card, and the tile's top margin of 40 leaves 15 free above it.
 * Inside the card, 84 - 25 + 4 = 63 goes to the picture and 40 to the number. A title of two lines
 * then ends at 63 + 40 - 2 + 30 = 131, just within the height of 135.
 */
const styles = StyleSheet.create({
  tile: { width: dw(165), marginTop: dw(40), borderRadius: dw(15) },
  card: {
    height: dw(135),
    alignItems: 'center',
    borderRadius: dw(15),
    backgroundColor: COLORS.ICE_BLUE,
    ...createShadow({ color: COLORS.SPRUCE, opacity: 0.1, radius: 4, offset: 2 }),
  },
  icon: { width: dw(105), height: dw(84), marginTop: dw(-25), marginBottom: dw(4), resizeMode: 'contain' },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  value: { ...FONT_STYLE.BOLD, color: COLORS.SPRUCE, fontSize: dw(32), lineHeight: dw(40) },
  subValue: {
    ...FONT_STYLE.SEMI_BOLD,
    marginBottom: dw(2),
    marginLeft: dw(2),
    color: COLORS.SPRUCE,
    fontSize: dw(20),
    lineHeight: dw(29),
  },
  title: { marginTop: dw(-2), fontSize: dw(12), lineHeight: dw(15), textAlign: 'center' },
})
