/*
 * Shows the catalogue as pages of cards, one page per category, under a strip of tabs and a header
 * that follows the scrolling. The route param decides between habits and routines, which changes
 * the data, the title and the analytics category. Taps on the strip and page changes in the list
 * go through the same handler, which sets the chosen category; strip and list are then both drawn
 * from it. Pressing a card opens the habit's page, and in the habit catalogue a floating button
 * starts one of the user's own.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { memo, useCallback, useEffect, useMemo, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { SHARED_ELEMENTS_ID } from '@/core/navigation/shared-elements'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { HEADER_FULL_HEIGHT } from '@/ui/headers/header-heights'
import { HeaderScrollableComponent } from '@/ui/headers/HeaderScrollableComponent'
import { CategoriesList } from '@/ui/lists/categories/CategoriesList'
import type { CategoryEntry } from '@/ui/lists/categories/CategoryPage'
import { useDefaultCategories } from '@/ui/lists/categories/use-default-categories'
import { LoadAgainComponent } from '@/ui/lists/LoadAgainComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, WINDOW } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HabitCardComponent, type PressedHabit } from '../../components/HabitCardComponent'
import { TYPES_HABIT } from '../../state/habit-constants'
import { fetchMissingLists } from '../../state/missing-catalogue'
import type { CatalogueHabit } from '../../state/records'
import { createUserHabitDraftAC, updateOpenSelectHabitsAction, updateOpenSelectRoutinesAction } from '../../state/slice'
import { AddOwnHabitComponent } from './AddOwnHabitComponent'
import { TOP_CATEGORY_ID, useCatalogue } from './use-catalogue'

type Props = StackScreenProps<Pick<RouteParams, 'HABIT_SELECT'>>

/** The catalogue of habits or routines. */
export const HabitSelectScreenComponent = memo(function HabitSelectScreenComponent({ route }: Props) {
  // The params are optional as a whole, and without them the screen shows habits.
  const { typeHabit = TYPES_HABIT.HABIT } = route.params ?? {}
  const isRoutines = typeHabit === TYPES_HABIT.ROUTINE
  const category = isRoutines ? AC.ROUTINE : AC.HABIT
  const dispatch = useAppDispatch()
  const { tabs, pages } = useCatalogue(isRoutines)
  // The choice is kept as an id and not as an index, so it stays correct when the tabs change
  // order. If category 7 is chosen and vanishes, the top tab is shown, but the state still holds
  // 7, so its tab is selected again should it return.
  const [chosenId, setChosenId] = useState<number>(TOP_CATEGORY_ID)
  // The category may be missing after a refresh.
  const currentId = tabs.some(({ id }) => id === chosenId) ? chosenId : TOP_CATEGORY_ID
  // One value for the header and the list: the list's scrolling moves the header without rendering
  // the screen again.
  const [scrollValue] = useState(() => new Animated.Value(0))
  // A first estimate until the layout of the floating button reports its real height. Routines
  // have no such button, so there the estimate stays as the space at the end of the list.
  const [footerHeight, setFooterHeight] = useState(dh(65))

  const reportOpening = useLatestCallback(() => {
    dispatch(isRoutines ? updateOpenSelectRoutinesAction() : updateOpenSelectHabitsAction())
    trackEvent(category, AE.HABIT_ROUTINE.list.open)
  })
  // The callback is the only dependency, so the opening is reported on mounting and again only if
  // the callback's identity changes.
  useEffect(reportOpening, [reportOpening])

  // The top tab is reported as 'top' because its id is a constant of the app and not the id of a
  // category.
  const choose = useLatestCallback((id: number) => {
    trackEvent(category, AE.HABIT_ROUTINE.category.select, { category_id: id === TOP_CATEGORY_ID ? 'top' : id })
    setChosenId(id)
  })
  // The index is taken out for the list of pages, while the rest configures the strip of tabs.
  // Both come from the same current id, which keeps them in step.
  const { currentIndex, ...strip } = useDefaultCategories({
    list: tabs,
    currentItemId: currentId,
    onSelectItem: choose,
    itemStyle: styles.tab,
    currItemStyle: styles.currentTab,
    currItemTextStyle: styles.currentTabText,
  })

  // The key must be built just as in `renderCard`, or the transition finds no matching card. A
  // press on habit 12 in category 3 gives "12/3" in both places.
  const open = useLatestCallback(({ habitId, type, hasTopLabel, hasNewLabel }: PressedHabit) => {
    trackEvent(category, AE.HABIT_ROUTINE.view.click)
    const fromTop = currentId === TOP_CATEGORY_ID
    const keyShare = `${habitId}/${currentId}`
    navigationService.navigate(ROUTES.HABIT_INFO, { habitId, type, fromTop, hasTopLabel, hasNewLabel, keyShare })
  })
  // The id here is that of the card's own page and not of the current tab. A habit that is in the
  // top tab and in a category may be mounted twice, and the page's id keeps the two keys apart.
  // The top label is shown only outside the top tab, where it tells something new.
  const renderCard = useCallback(
    ({ item, category: { id } }: CategoryEntry<CatalogueHabit, { id: number }>) => (
      <HabitCardComponent habit={item} keyShare={`${item.id}/${id}`} showTop={id !== TOP_CATEGORY_ID} onPress={open} />
    ),
    [open],
  )
  // Shown in a page without cards. It loads only the missing lists for the current type, and the
  // element is reused until that type changes.
  const missing = useMemo(
    () => <LoadAgainComponent load={() => dispatch(fetchMissingLists(typeHabit))} />,
    [dispatch, typeHabit],
  )
  // The draft is created without a catalogue habit, unlike on a habit's page, and before
  // navigating, so that it is in the store when the name screen opens.
  const addOwn = () => {
    trackEvent(category, AE.HABIT_ROUTINE.add_custom.open)
    dispatch(createUserHabitDraftAC())
    navigationService.navigate(ROUTES.ADD_HABIT_NAME, { isHabitCreation: true })
  }

  // The controls come first in the tree but are drawn over the list, thanks to their `zIndex`.
  // Their container covers the whole screen, and `box-none` lets the touches between the header
  // and the button through to the list.
  return (
    <View style={styles.screen}>
      <Image source={IMAGES.BG_REFLECTION_BROWN} style={styles.background} />
      {/* Before the list, so that the keyboard and screen readers need not pass all habits. */}
      <View style={styles.controls}>
        <HeaderScrollableComponent
          title={t(isRoutines ? 'HABIT_SELECT.TITLE_ROUTINES' : 'HABIT_SELECT.TITLE_HABITS')}
          bg={IMAGES.BG_REFLECTION_BROWN}
          scrollValue={scrollValue}
          offsetTitle={OFFSET_TITLE}
          bounceCof={0.2}
          onBackPress={navigationService.goBack}
        />
        {!isRoutines && <AddOwnHabitComponent onPress={addOwn} onMeasured={setFooterHeight} />}
      </View>
      <CategoriesList
        listCategories={tabs}
        listsItems={pages}
        currCategoryIndex={currentIndex}
        renderItem={renderCard}
        renderItemCategory={strip.renderItem}
        refCategories={strip.refList}
        keyExtractorCategories={strip.keyExtractor}
        keyExtractorItem={getKey}
        scrollValue={scrollValue}
        widthCategory={WINDOW.width}
        offsetTop={OFFSET_TITLE + HEADER_FULL_HEIGHT}
        offsetBottom={footerHeight}
        bg={IMAGES.BG_REFLECTION_BROWN}
        initialNumToRender={CARDS_ON_SCREEN}
        ListEmptyComponent={missing}
        onChangeCategory={index => choose(tabs[index].id)}
      />
      <SharedElement id={SHARED_ELEMENTS_ID.EMPTY_BUTTON} style={styles.placeOfStart} />
    </View>
  )
})

/**
 * Used by the header and in the list's top offset, so that the first cards start below the title;
 * change it for both together.
 */
const OFFSET_TITLE = dw(17)
/** Only the visible cards are rendered at first, so that tabs open fast. A fourth card only fits on long screens. */
const CARDS_ON_SCREEN = WINDOW.height > 2 * WINDOW.width ? 4 : 3
/**
 * Defined outside the component, so that its identity stays the same between renders. List keys
 * must be strings, hence the conversion.
 */
const getKey = ({ id }: CatalogueHabit) => String(id)

/**
 * `top: '100%'` puts `placeOfStart` just below the visible area, so the button comes in from the
 * bottom edge. It takes no touches and stays invisible.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  controls: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  tab: { marginHorizontal: dw(12), borderRadius: dw(4) },
  currentTab: {
    justifyContent: 'center',
    height: dw(30),
    marginHorizontal: dw(2),
    paddingHorizontal: dw(10),
    borderBottomWidth: 0,
    borderRadius: dw(15),
    backgroundColor: COLORS.DULL_TEAL,
  },
  currentTabText: {
    ...FONT_STYLE.REGULAR,
    color: COLORS.WHITE,
    fontSize: dw(16),
    letterSpacing: -dw(0.41),
    textAlign: 'center',
  },
  /** The start of the transition of the "Start" button on a habit's page. */
  placeOfStart: {
    position: 'absolute',
    top: '100%',
    left: 0,
    width: WINDOW.width,
    height: dw(90),
    pointerEvents: 'none',
  },
})
