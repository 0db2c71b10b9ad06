import { cloneElement, useState } from 'react'
import { RefreshControl } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import type { PullToRefreshProps } from './pull-to-refresh-props'

/** Reloads a list that is pulled down at its top. The old items stay visible meanwhile. */
export function PullToRefresh({ onRefresh, top, children }: PullToRefreshProps) {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const refresh = async () => {
    setIsRefreshing(true)
    await onRefresh().catch(() => undefined)
    setIsRefreshing(false)
  }
  return cloneElement(children, {
    refreshControl: (
      <RefreshControl
        refreshing={isRefreshing}
        onRefresh={refresh}
        progressViewOffset={top}
        tintColor={COLORS.DULL_TEAL}
        colors={[COLORS.DULL_TEAL]}
      />
    ),
  })
}
