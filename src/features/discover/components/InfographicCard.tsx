import { memo } from 'react'
import { StyleSheet } from 'react-native'
import type { InsightItem } from '../state/records'
import { CommonCard } from './CommonCard'
import type { GetSource } from './use-content-actions'

type Props = { item: InsightItem; getSourceForAnalytics?: GetSource }

export const InfographicCard = memo(function InfographicCard(props: Props) {
  return <CommonCard {...props} showFooter imageStyles={styles.square} />
})

const styles = StyleSheet.create({
  square: { aspectRatio: 1, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
})
