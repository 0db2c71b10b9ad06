/*
 * Draws one entry of the request log: path and method, then status and duration in colours from
 * shared helpers, then the details as JSON. It is memoized, so a new render of the list skips an
 * entry whose item is still the same object.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RequestLogEntry } from '@/core/app-status/slice'
import {
  getDurationColor,
  getStatusColor,
  getStatusText,
  useDuration,
} from '@/features/developer-tools/components/request-state'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { JsonComponent } from '../data/JsonComponent'

export const RequestItemComponent = memo(function RequestItemComponent({ item }: { item: RequestLogEntry }) {
  const { id, path, method, body, result, startDateTime, endTime, url } = item
  // This is a hook, so it must run on each render, before any condition that might be added.
  const duration = useDuration(item)
  // The keys are what the reader sees. A missing body becomes null, because JSON has no undefined
  // and would drop the key.
  const details = {
    ID: id,
    body: body ?? null,
    result,
    start: startDateTime,
    // Padded to the length of "start", so that the times are aligned.
    'end  ': endTime ?? 'In process',
    url,
  }
  return (
    <View style={styles.item}>
      <TextComponent style={styles.path}>{`${path}   ${method}`}</TextComponent>
      <View style={styles.row}>
        <TextComponent style={[styles.state, getStatusColor(item)]}>{getStatusText(item)}</TextComponent>
        <TextComponent style={[styles.state, getDurationColor(duration)]}>{`Duration: ${duration}ms`}</TextComponent>
      </View>
      <JsonComponent data={details} />
    </View>
  )
})

const styles = StyleSheet.create({
  item: { paddingVertical: dw(8), borderTopWidth: 1, borderTopColor: COLORS.LIGHT_PEACH },
  path: FONT_STYLE.BOLD,
  row: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: dw(4) },
  state: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(12) },
})
