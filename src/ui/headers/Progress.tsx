/*
 * Draws `count` bars of equal width and colours those up to and including `current`. It keeps no
 * state, so the caller moves it on by passing another index.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'

type Props = {
  count?: number
  /** Index of the last active bar. */
  current?: number
  activeBarColor?: string
  inactiveBarColor?: string
}

/** A row of bars that shows which step has been reached. */
export const Progress = memo(function Progress({
  count = 0,
  current = 0,
  activeBarColor = COLORS.BLUE_GREEN,
  inactiveBarColor = COLORS.DUST_STORM,
}: Props) {
  // With a count of 5 and a current of 1, bars 0 and 1 are active and the reported value is 2. The
  // minimum stops a current of 7 from reporting more than 5.
  return (
    <View
      role="progressbar"
      aria-label={t('CONTROLS.PROGRESS')}
      aria-valuemin={0}
      aria-valuemax={count}
      aria-valuenow={Math.min(current + 1, count)}
      style={styles.row}
    >
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[styles.bar, { backgroundColor: index <= current ? activeBarColor : inactiveBarColor }]}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', marginBottom: dh(-4), paddingHorizontal: dw(7) },
  bar: { flex: 1, height: dh(4), marginHorizontal: dw(2), borderRadius: dw(2) },
})
