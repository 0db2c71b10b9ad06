/*
 * Draws the progress through the questions as a row of equal bars below the top safe area, and
 * tells screen readers the same position as a number. It is computed from the two props alone.
 */
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { EDGES_TOP } from '@/ui/theme/safe-area-edges'

/**
 * `questionsIndex` counts from 0, `flowLength` from 1.
 */
type Props = { flowLength: number; questionsIndex: number }

/** One bar per question, filled up to the current one. */
export function ProgressComponent({ flowLength, questionsIndex }: Props) {
  // With 7 questions and index 2, bars 0, 1 and 2 are filled and the announced value is 3 of 7.
  // The current question counts as filled, so the row is never empty at the first one.
  return (
    <SafeAreaView edges={EDGES_TOP}>
      <View
        role="progressbar"
        aria-label={t('CONTROLS.PROGRESS')}
        aria-valuemin={0}
        aria-valuemax={flowLength}
        aria-valuenow={questionsIndex + 1}
        style={styles.row}
      >
        {Array.from({ length: flowLength }, (_, i) => (
          <View key={i} style={[styles.bar, i <= questionsIndex && styles.filled]} />
        ))}
      </View>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingTop: dw(14), paddingHorizontal: dw(7.5) },
  bar: {
    flex: 1,
    height: dw(4),
    marginHorizontal: dw(2.5),
    borderRadius: dw(2),
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
  },
  filled: { backgroundColor: COLORS.FADED_ORANGE },
})
