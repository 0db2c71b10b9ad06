import { StyleSheet } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { AnimationOnbButton, CHOSEN_SHADOW, type OnbButtonProps } from './AnimationOnbButton'

type Props<Id extends string | number> = OnbButtonProps<Id> & {
  /** Border colour of a chosen answer. */
  selectedColor?: string
}

/** An answer on a row of its own. */
export function AnimationOnbLine<Id extends string | number>(props: Props<Id>) {
  const { selectedColor = COLORS.TRANSPARENT, ...button } = props
  return (
    <AnimationOnbButton
      rootStyle={styles.row}
      contentStyle={styles.content}
      activeStyle={[styles.chosen, { borderColor: selectedColor }]}
      {...button}
    />
  )
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    alignSelf: 'center',
    width: dw(345),
    // Always has a width, so that nothing moves when the border becomes visible.
    borderWidth: dw(2),
    borderColor: COLORS.TRANSPARENT,
    borderRadius: dw(18),
    backgroundColor: COLORS.WHITE,
  },
  content: { flexDirection: 'row', alignItems: 'center' },
  chosen: { backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR, ...CHOSEN_SHADOW },
})
