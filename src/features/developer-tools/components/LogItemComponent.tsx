/*
 * Renders one logged request as a wrapping row of id, path, method, duration and status. Texts and
 * warning colours come from `request-state`, which also keeps the duration running while the
 * request is open.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RequestLogEntry } from '@/core/app-status/slice'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { getDurationColor, getStatusColor, getStatusText, useDuration } from './request-state'

/**
 * `memo` spares rows whose entry kept its reference when the list around them renders again.
 */
export const LogItemComponent = memo(function LogItemComponent({ item }: { item: RequestLogEntry }) {
  // The ticking state lives in the row, so an open request re-renders its own row and not the
  // list.
  const duration = useDuration(item)
  return (
    <View style={styles.row}>
      <TextComponent style={styles.text}>{item.id}</TextComponent>
      <TextComponent style={[styles.text, styles.path]}>{item.path}</TextComponent>
      <TextComponent style={styles.text}>{item.method}</TextComponent>
      <TextComponent style={[styles.text, getDurationColor(duration)]}>{`Duration: ${duration}`}</TextComponent>
      <TextComponent style={[styles.text, getStatusColor(item)]}>{getStatusText(item)}</TextComponent>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: dw(8), paddingHorizontal: dw(10), paddingVertical: dw(2) },
  text: { fontSize: dw(12) },
  path: { ...FONT_STYLE.SEMI_BOLD, flexShrink: 1 },
})
