/*
 * Sets an `AnimationOnbButton` as a wide row with picture and text side by side; props are spread
 * last, so a caller's `rootStyle` or `contentStyle` replaces the one given here.
 */
import { StyleSheet } from 'react-native'
import { dw } from '@/ui/theme/dimensions'
import { AnimationOnbButton, type OnbButtonProps } from './AnimationOnbButton'

/** An answer on a row of its own. */
export const AnimationOnbLine = <Id extends string | number>(props: OnbButtonProps<Id>) => (
  <AnimationOnbButton rootStyle={styles.row} contentStyle={styles.content} {...props} />
)

const styles = StyleSheet.create({
  row: { alignSelf: 'center', width: dw(345) },
  content: { flexDirection: 'row', alignItems: 'center' },
})
