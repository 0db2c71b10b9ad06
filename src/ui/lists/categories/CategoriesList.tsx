import { memo, useContext, useEffect, useState, type ReactElement, type ReactNode, type RefObject } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { EMPTY_ARR } from '@/core/store/empty'
import { ShadowComponent } from '@/ui/headers/ShadowComponent'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { DESIGN_HEIGHT, dh, WINDOW } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import type { LoadingState } from '../LoadingList'
import { Categories, type CategoriesHandle } from './Categories'
import type { PassedOn } from './CategoryItemsList'
import { CategoryPage, type CategoryEntry, type CategoryPageHandle } from './CategoryPage'
import { useCategorySwitch } from './use-category-switch'
import { useHeaderMovement } from './use-header-movement'
import { usePageSwipe } from './use-page-swipe'
import { useSwipeInterpolate } from './use-swipe-interpolate'

type Props<Item, Category> = PassedOn<Item> & {
  listCategories: readonly Category[]
  /** The items of each category, in the same order. */
  listsItems: readonly (readonly Item[] | undefined)[]
  /** For items that are loaded page by page: the state of each list. It replaces `onEndScroll`. */
  listsLoading?: readonly LoadingState[]
  /** Controlled by the parent, also after a swipe. */
  currCategoryIndex: number
  renderItem: (entry: CategoryEntry<Item, Category>) => ReactElement | null
  renderItemCategory: (entry: { item: Category }) => ReactNode
  keyExtractorCategories: (category: Category, index: number) => string
  keyExtractorItem: (item: Item, index: number) => string
  /** From the left edge of one list to that of the next. */
  widthCategory?: number
  /** Space for a header above the category names. */
  offsetTop?: number
  /** Space for a button below the items. */
  offsetBottom?: number
  initialScrollIndexCategory?: number
  /** Set to the scroll offset of the current list. */
  scrollValue?: Animated.Value
  /** The page of the current category. */
  refPage?: RefObject<CategoryPageHandle | null>
  /** If given, the name of the current category is scrolled to the centre. */
  refCategories?: RefObject<CategoriesHandle | null> | null
  enableSafeArea?: boolean
  /** The background of the screen. The category names show their part of it, so that items disappear behind them. */
  bg?: Picture
  style?: StyleProp<ViewStyle>
  /** Called after a swipe to the next or previous category. */
  onChangeCategory?: (index: number, previous: number) => void
  onEndScroll?: (() => void) | null
  disableSwipes?: boolean
}

function CategoriesListView<Item, Category>({
  listCategories,
  listsItems,
  listsLoading,
  currCategoryIndex: askedIndex,
  renderItem,
  renderItemCategory,
  keyExtractorCategories,
  keyExtractorItem,
  widthCategory = WINDOW.width,
  offsetTop = 0,
  offsetBottom = 0,
  initialScrollIndexCategory = 0,
  scrollValue,
  refPage,
  refCategories,
  enableSafeArea = true,
  bg,
  style,
  onChangeCategory,
  onEndScroll,
  disableSwipes = false,
  ...listProps
}: Props<Item, Category>) {
  // The index is -1 until the categories are loaded.
  const currCategoryIndex = Math.max(0, askedIndex)
  const insets = useContext(SafeAreaInsetsContext)
  const topInset = enableSafeArea ? (insets?.top ?? 0) : 0
  const bottomInset = enableSafeArea ? (insets?.bottom ?? 0) : 0
  const names = useGettingSize({ aroundChanges: true })
  const [ownScrollValue] = useState(() => new Animated.Value(0))
  const scroll = scrollValue ?? ownScrollValue

  const { shown, position, restAt, slideMs, swipeTo, returnToRest } = useCategorySwitch({
    wanted: currCategoryIndex,
    width: widthCategory,
  })
  const canNext = shown.index < listCategories.length - 1
  const canPrev = shown.index > 0
  const translateX = useSwipeInterpolate({
    animValue: position,
    restAt,
    canNext,
    canPrev,
    width: widthCategory,
    coff: 1.2,
  })
  const isAtRest = slideMs === null && shown.index === currCategoryIndex
  const swipe = usePageSwipe({
    isEnabled: !disableSwipes,
    position,
    restAt,
    canNext,
    canPrev,
    onReturned: returnToRest,
    onTurned(direction, travelled) {
      const index = shown.index + direction
      void swipeTo(index, travelled)
      onChangeCategory?.(index, shown.index)
    },
  })

  const { moves, onScrolled } = useHeaderMovement({ scroll, headerHeight: offsetTop, slideMs })
  useEffect(() => {
    refCategories?.current?.scrollToIndex({ index: currCategoryIndex, viewPosition: 0.5 })
  }, [refCategories, currCategoryIndex])

  const pages = getPages(shown, currCategoryIndex).filter(({ index }) => index in listCategories)
  return (
    <View style={[styles.frame, { pointerEvents: isAtRest ? 'auto' : 'none' }, style]}>
      <Animated.View onLayout={names.handleLayout} style={[styles.names, { top: topInset + offsetTop }, moves.names]}>
        <Animated.View style={[styles.namesBackground, moves.namesBackground]}>
          {bg ? (
            <Animated.Image source={bg} style={[styles.picture, { top: -topInset - offsetTop }, moves.picture]} />
          ) : null}
        </Animated.View>
        <Categories
          ref={refCategories}
          list={listCategories}
          renderItem={renderItemCategory}
          keyExtractor={keyExtractorCategories}
          initialScrollIndex={initialScrollIndexCategory}
        />
        <ShadowComponent scrollYAnimatedValue={scroll} />
      </Animated.View>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View style={[styles.row, { opacity: names.height === null ? 0 : 1 }]}>
          {pages.map(({ index, place }) => {
            const category = listCategories[index]
            const isCurrent = index === shown.index
            return (
              <CategoryPage<Item, Category>
                key={keyExtractorCategories(category, index)}
                ref={isCurrent ? refPage : undefined}
                category={category}
                items={listsItems[index] ?? (EMPTY_ARR as unknown as Item[])}
                loading={listsLoading?.[index]}
                renderItem={renderItem}
                keyExtractor={keyExtractorItem}
                isCurrent={isCurrent}
                isNeeded={isCurrent || index === currCategoryIndex}
                isScrolling={slideMs === null}
                scrollValue={scroll}
                onScrolled={onScrolled}
                onEndScroll={onEndScroll}
                top={topInset + offsetTop + (names.height ?? 0)}
                bottom={bottomInset + offsetBottom}
                style={{
                  width: widthCategory,
                  // The neighbouring lists are shifted up, so they have to be longer.
                  bottom: isCurrent ? 0 : -offsetTop,
                  // Each page is moved on its own, because on phones views outside the bounds of their parent get no
                  // touches.
                  transform: [
                    { translateX: Animated.add(translateX, place * widthCategory) },
                    { translateY: isCurrent ? 0 : moves.sideList },
                  ],
                }}
                {...listProps}
              />
            )
          })}
        </View>
      </GestureDetector>
    </View>
  )
}

/**
 * The shown category and one page on each side. If a category further away was chosen, it is rendered in place of the
 * neighbour, so that it slides in directly.
 */
function getPages(shown: { index: number; place: number }, wanted: number) {
  const previous = wanted < shown.index ? wanted : shown.index - 1
  const next = wanted > shown.index ? wanted : shown.index + 1
  return [
    { index: previous, place: shown.place - 1 },
    { index: shown.index, place: shown.place },
    { index: next, place: shown.place + 1 },
  ]
}

/** The names of the categories in a row, and below it a list for each category. The lists can be swiped like pages. */
export const CategoriesList = memo(CategoriesListView) as typeof CategoriesListView

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  row: { flex: 1 },
  names: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
  namesBackground: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: COLORS.VERY_LIGHT_PINK_TWO },
  picture: { position: 'absolute', width: '100%', height: dh(DESIGN_HEIGHT) },
})
