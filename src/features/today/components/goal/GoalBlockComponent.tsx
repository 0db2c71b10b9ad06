/*
 * Lays out the numbers 1 to 3 in a centred row, each on top of a circle picture. Nothing here
 * depends on progress or state, so it takes no props.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** One number below each of the three stairs. */
export const GoalBlockComponent = memo(function GoalBlockComponent() {
  return (
    <View style={styles.row}>
      {[1, 2, 3].map(goalNumber => (
        <GoalIconComponent key={goalNumber} goalNumber={goalNumber} />
      ))}
    </View>
  )
})

/**
 * The picture is positioned absolutely and comes first, so it takes no space in the layout and the
 * number is drawn over its centre. Each icon takes 65 units with its margins, 195 for the row.
 */
const GoalIconComponent = ({ goalNumber }: { goalNumber: number }) => (
  <View style={styles.icon}>
    <Image source={require('./circle.png')} style={styles.background} />
    <TextComponent style={styles.number}>{goalNumber}</TextComponent>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: dw(10) },
  icon: { width: dw(55), height: dw(55), marginHorizontal: dw(5), alignItems: 'center', justifyContent: 'center' },
  background: { position: 'absolute', width: dw(55), height: dw(55) },
  number: { ...FONT_STYLE.BOLD, fontSize: dw(18), color: COLORS.DULL_TEAL },
})
