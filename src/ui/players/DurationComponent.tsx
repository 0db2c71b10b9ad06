import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { formatLength } from '@/core/dates/time'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'

/** The remaining time, given in seconds. */
export const DurationComponent = memo(function DurationComponent({ progress }: { progress: number }) {
  return <TextComponent style={styles.text}>{formatLength(Math.max(0, progress))}</TextComponent>
})

const styles = StyleSheet.create({
  // Digits of one width, so that the time does not tremble.
  text: { fontSize: dw(26), textAlign: 'center', fontVariant: ['tabular-nums'] },
})
