import { memo } from 'react'
import type { InsightItem } from '../state/records'
import { CommonCard } from './CommonCard'
import type { GetSource } from './use-content-actions'

type Props = { item: InsightItem; getSourceForAnalytics?: GetSource }

export const QuoteCard = memo(function QuoteCard(props: Props) {
  return <CommonCard {...props} />
})
