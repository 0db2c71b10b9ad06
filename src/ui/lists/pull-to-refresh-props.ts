import type { ReactElement } from 'react'
import type { ScrollViewProps } from 'react-native'

export type PullToRefreshProps = {
  onRefresh: () => Promise<unknown>
  /** How far below the upper edge the loader shows. */
  top?: number
  /** The list. */
  children: ReactElement<Pick<ScrollViewProps, 'refreshControl'>>
}
