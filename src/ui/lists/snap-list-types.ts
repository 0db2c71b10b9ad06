import type { ReactNode, RefObject } from 'react'
import type { Animated, FlatList, FlatListProps, ScrollViewProps } from 'react-native'
import type { Motion } from './motion'

export type SnapListHandle = { scrollTo: (index: number, isAnimated?: boolean) => void }

/** Makes the whole list one adjustable control for screen readers and keyboards. */
type AdjustableValue = { label: string; index: number; text: string }

type PassedOn<Item> = Pick<
  FlatListProps<Item>,
  | 'extraData'
  | 'scrollEnabled'
  | 'bounces'
  | 'onViewableItemsChanged'
  | 'viewabilityConfig'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'initialNumToRender'
  | 'maxToRenderPerBatch'
  | 'windowSize'
  | 'testID'
>

export type SnapListProps<Item> = PassedOn<Item> & {
  items: readonly Item[]
  keyOf: (item: Item, index: number) => string
  renderItem: (item: Item, index: number) => ReactNode
  /** Length of one item, including the gap. The list stops only at multiples of this. */
  size: number
  /** Padding before the first and after the last item. To centre items, use half of the space that one leaves free. */
  pad?: number
  isVertical?: boolean
  /** A swipe moves by one item at most. */
  oneByOne?: boolean
  startIndex?: number
  /** Set to the scroll offset, for items that are animated by it. */
  scrollValue?: Animated.Value
  /** Called while the list moves, when another item is nearest to the position where it stops. */
  onNearestChanged?: (index: number) => void
  /** Called when a person starts to move the list. `onRest` follows. */
  onDragStarted?: () => void
  /** Called when the list has stopped at an item. `isByHand` is false after `scrollTo`. */
  onRest?: (index: number, isByHand: boolean) => void
  adjustable?: AdjustableValue
  style?: FlatListProps<Item>['style']
}

/** The options of `useSnapping` on phones and in browsers. */
export type SnappingOptions = {
  list: RefObject<FlatList | null>
  count: number
  size: number
  pad: number
  isVertical: boolean
  oneByOne: boolean
  startIndex: number
  adjustable?: AdjustableValue
  motion: Motion
  /** Call it with the list's current scroll offset. */
  follow: (offset: number) => void
  /** Moves by this many items from the position where the list stops or will stop. */
  step: (items: number) => void
}

/** Properties that make the list stop at its items. */
export type Snapping = ScrollViewProps & Pick<FlatListProps<unknown>, 'ListHeaderComponent'>
