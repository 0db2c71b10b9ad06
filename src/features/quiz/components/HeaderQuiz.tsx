/*
 * Stacks a progress bar on a header row, and passes the title and both handlers on to that row
 * untouched.
 */
import { StyleSheet, View } from 'react-native'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { Progress } from '@/ui/headers/Progress'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'

type Props = {
  count: number
  current: number
  title?: string
  /**
   * QuizLayout leaves this undefined on the start card, where there is no earlier step to return
   * to.
   */
  onBackPress?: () => void
  onClosePress?: () => void
}

/** The progress of the quiz above its title. */
export function HeaderQuiz({ count, current, ...row }: Props) {
  return (
    <View style={styles.column}>
      <Progress count={count} current={current} inactiveBarColor={COLORS.SEASHELL_PEACH} />
      <HeaderComponent {...row} style={styles.row} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'stretch', paddingTop: dh(3) },
  row: { flex: 1 },
})
