import { StyleSheet } from 'react-native'
import { dw } from '@/ui/theme/dimensions'
import { AnimationOnbButton, type OnbButtonProps } from './AnimationOnbButton'

/** An answer on a card; two fit side by side. */
export const AnimationOnbCard = <Id extends string | number>(props: OnbButtonProps<Id>) => (
  <AnimationOnbButton rootStyle={styles.card} contentStyle={styles.content} {...props} />
)

const styles = StyleSheet.create({
  card: { width: dw(160) },
  content: { alignItems: 'center' },
})
