import { useCallback, useRef } from 'react'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { CategoriesHandle } from './Categories'
import {
  CategoryItemDefaultComponent,
  type CategoryItemStyles,
  type DefaultCategory,
} from './CategoryItemDefaultComponent'

type Options<Id, Category> = CategoryItemStyles & {
  list: readonly Category[]
  currentItemId: Id
  onSelectItem: (id: Id) => void
}

/** The properties that `CategoriesList` needs to show plain names. */
export function useDefaultCategories<Id extends string | number, Category extends DefaultCategory<Id>>({
  list,
  currentItemId,
  onSelectItem,
  itemStyle,
  itemTextStyle,
  currItemStyle,
  currItemTextStyle,
}: Options<Id, Category>) {
  const refList = useRef<CategoriesHandle>(null)
  const select = useLatestCallback(onSelectItem)

  const renderItem = useCallback(
    ({ item }: { item: Category }) => (
      <CategoryItemDefaultComponent
        item={item}
        isCurrent={item.id === currentItemId}
        onSelectItem={select}
        itemStyle={itemStyle}
        itemTextStyle={itemTextStyle}
        currItemStyle={currItemStyle}
        currItemTextStyle={currItemTextStyle}
      />
    ),
    [currentItemId, select, itemStyle, itemTextStyle, currItemStyle, currItemTextStyle],
  )
  const keyExtractor = useCallback((item: Category) => String(item.id), [])
  const scrollToIndex = useCallback<CategoriesHandle['scrollToIndex']>(
    target => refList.current?.scrollToIndex(target),
    [],
  )
  const currentIndex = list.findIndex(({ id }) => id === currentItemId)
  return { currentIndex, refList, keyExtractor, scrollToIndex, renderItem }
}
