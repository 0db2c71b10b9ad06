import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SuperStoryItem } from '@/features/discover/state/records'

type Covered = { visibleLargeMessage: boolean; inTutorial: boolean }

type Props = {
  userHabitId: number | string
  /** The habits card, over which the coach's large bubble lies. */
  children: (covered: Covered) => ReactNode
  isReady: boolean
  show: boolean
  showLargeMessage?: boolean
  showSmallMessage?: boolean
  scrollTo: (place: { x?: number; y?: number; animated?: boolean }) => void
  toSuperstory: (story: SuperStoryItem, disableShared?: boolean) => void
}

// PROVISIONAL: the coach says nothing yet; only its place on Today is kept.
export const CoachComponent = memo(function CoachComponent({ children }: Props) {
  return <View style={styles.place}>{children(SILENT)}</View>
})

const SILENT: Covered = { visibleLargeMessage: false, inTutorial: false }

const styles = StyleSheet.create({ place: { flex: 1, width: '100%', justifyContent: 'center' } })
