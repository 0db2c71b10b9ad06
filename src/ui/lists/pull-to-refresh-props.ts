import type { ReactElement } from 'react'
import type { ScrollViewProps } from 'react-native'

export type PullToRefreshProps = {
  onRefresh: () => Promise<unknown>
  /** Distance of the loading indicator from the upper edge. */
  top?: number
  /** The list. */
  children: ReactElement<Pick<ScrollViewProps, 'refreshControl'>>
}
