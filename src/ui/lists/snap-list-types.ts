import type { ReactNode, RefObject } from 'react'
import type { Animated, FlatList, FlatListProps, ScrollViewProps } from 'react-native'
import type { Motion } from './motion'

export type SnapListHandle = { scrollTo: (index: number, isAnimated?: boolean) => void }

/** Makes the whole list one control whose value a screen reader says and a keyboard changes. */
export type AdjustableValue = { label: string; text: string }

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
  | 'nestedScrollEnabled'
  | 'testID'
>

export type SnapListProps<Item> = PassedOn<Item> & {
  items: readonly Item[]
  keyOf: (item: Item, index: number) => string
  renderItem: (item: Item, index: number) => ReactNode
  /** Length of one place along the list, gaps included. It stops only at multiples of this. */
  size: number
  /** Room before the first and after the last item; half of what is left beside one item puts items in the middle. */
  pad?: number
  isVertical?: boolean
  /** A fling moves to the neighbour and no further. */
  oneByOne?: boolean
  startIndex?: number
  /** Follows the scroll offset, for items that change on their way. */
  scrollValue?: Animated.Value
  /** The place nearest to the stop has changed while the list moves. */
  onNearestChanged?: (index: number) => void
  /** A person has begun to move the list; `onRest` follows. */
  onDragStarted?: () => void
  /** The list stands still on an item. `isByHand` is false after `scrollTo`. */
  onRest?: (index: number, isByHand: boolean) => void
  adjustable?: AdjustableValue
  style?: FlatListProps<Item>['style']
}

/** What the phone's and the browser's way of stopping on items need. */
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
  /** Takes the offset that the list has now. */
  follow: (offset: number) => void
  /** Moves by so many items from where the list stands or is going to stop. */
  step: (items: number) => void
}

/** Properties that make React Native's list stop on its items. */
export type Snapping = ScrollViewProps & Pick<FlatListProps<unknown>, 'ListHeaderComponent'>
