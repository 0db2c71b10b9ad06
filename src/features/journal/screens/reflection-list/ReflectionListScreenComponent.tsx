/*
 * Joins the hooks of the journal into one screen: useJournalTabs supplies the tabs, the selection
 * and the loading status, the store supplies the entries, and useItem draws them. The strip of
 * tabs and the pages share one selection, so a press on a tab and a swipe both end in select. One
 * animated scroll value links the pages to the header that lies over them. The add button leads to
 * the choice of a subject and passes on the selected habit, if there is one.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { memo, useMemo, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getSourceForEvent } from '@/features/journal/state/event-sources'
import { selectReflections, type JournalTab } from '@/features/journal/state/selectors'
import { AddButton } from '@/ui/buttons/AddButton'
import { HEADER_FULL_HEIGHT } from '@/ui/headers/header-heights'
import { HeaderScrollableComponent } from '@/ui/headers/HeaderScrollableComponent'
import { CategoriesList } from '@/ui/lists/categories/CategoriesList'
import { useDefaultCategories } from '@/ui/lists/categories/use-default-categories'
import { IMAGES } from '@/ui/pictures/images'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'
import { EmptyComponent } from './EmptyComponent'
import { keyOfTab } from './use-fetch-pages'
import { useItem } from './use-item'
import { useJournalTabs } from './use-journal-tabs'

type Props = StackScreenProps<Pick<RouteParams, 'REFLECTION_LIST'>>

/**
 * A constant, so that a screen opened without params gets the same object on each render.
 */
const NO_PARAMS = {}
/**
 * The default must keep its identity, because renderItem is rebuilt when finishedRoutes changes.
 */
const TO_JOURNAL: RouteName[] = [ROUTES.REFLECTION_LIST]
const { habit } = AP.REFLECTION.start.success.reflection_type

/** The journal: all entries by day, with tabs for each type and each habit. */
export const ReflectionListScreenComponent = memo(function ReflectionListScreenComponent({ route, navigation }: Props) {
  const params = route.params ?? NO_PARAMS
  const { finishedRoutes = TO_JOURNAL } = params
  const { tabs, currentIndex, currentTab, select, refPage, listsLoading } = useJournalTabs(params)
  const entries = useAppSelector(selectReflections)
  // Same order as tabs and listsLoading, since the pages find their entries and status by index. A
  // list that has not been loaded may be missing here.
  const listsItems = useMemo(() => tabs.map(({ id }) => entries[keyOfTab(id)]), [tabs, entries])
  // visibleModal is true while the sheet of an entry is open and then turns off swiping between
  // the pages.
  const { renderItem, keyExtractor, visibleModal } = useItem(finishedRoutes)
  // Created once by the initialiser and never replaced, as the header and the list must follow the
  // same value.
  const [scrollValue] = useState(() => new Animated.Value(0))
  // A first guess until onLayout reports the real height. It becomes the bottom offset of the
  // lists, so that the last entry can scroll clear of the button.
  const [footerHeight, setFooterHeight] = useState(dh(65))
  // stripIndex is only the position at which the strip of tabs starts; currentIndex is the page
  // that is shown.
  const { currentIndex: stripIndex, ...strip } = useDefaultCategories<JournalTab['id'], JournalTab>({
    list: tabs,
    currentItemId: currentTab.id,
    onSelectItem: select,
  })
  const write = () => {
    // The second of two quick presses comes when the next screen is already opening.
    if (navigation.isFocused()) chooseSubject(currentTab, finishedRoutes)
  }

  // The controls come early in the tree but must lie on top, which zIndex does. With box-none they
  // let touches between the header and the button through to the list.
  return (
    <View style={styles.screen}>
      <Image source={IMAGES.BG_REFLECTION_BROWN} style={styles.background} />
      {/* Before the list, so that the keyboard and screen readers need not pass all entries. */}
      <View style={styles.controls}>
        <HeaderScrollableComponent
          title={t('REFLECTION.LIST.TITLE')}
          bg={IMAGES.BG_REFLECTION_BROWN}
          scrollValue={scrollValue}
          offsetTitle={dw(90) - HEADER_FULL_HEIGHT}
          onBackPress={navigationService.goBack}
        />
        <View style={styles.footer} onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
          <AddButton onPress={write} style={styles.add} />
        </View>
      </View>
      <CategoriesList
        listCategories={tabs}
        listsItems={listsItems}
        listsLoading={listsLoading}
        currCategoryIndex={currentIndex}
        renderItem={renderItem}
        renderItemCategory={strip.renderItem}
        refPage={refPage}
        refCategories={strip.refList}
        keyExtractorCategories={strip.keyExtractor}
        initialScrollIndexCategory={stripIndex}
        keyExtractorItem={keyExtractor}
        scrollValue={scrollValue}
        widthCategory={dw(445, true)}
        offsetTop={dw(90)}
        offsetBottom={footerHeight}
        bg={IMAGES.BG_REFLECTION_BROWN}
        ListEmptyComponent={EMPTY}
        disableSwipes={visibleModal}
        onChangeCategory={index => select(tabs[index].id)}
      />
    </View>
  )
})

/**
 * One shared element for all lists. It may stand below the component, because it is read only on
 * rendering, after the module has run.
 */
const EMPTY = <EmptyComponent />

/** Opens the screen to choose what to write about. */
function chooseSubject(tab: JournalTab, finishedRoutes: RouteName[]) {
  // Only the tabs of habits have a habit_id. On the others, such as All, userHabit is null, the
  // event says daily and no subject is preselected.
  const userHabit = 'habit_id' in tab ? tab : null
  trackEvent(AC.REFLECTION, AE.REFLECTION.start.open, {
    source: getSourceForEvent(ROUTES.REFLECTION_LIST),
    ...(userHabit
      ? { reflection_type: habit, habit_id: userHabit.habit_id, custom: userHabit.is_custom }
      : { reflection_type: 'daily' }),
  })
  // For a habit this is the id of the tab, the user's own habit, while the event above carries
  // habit_id. In the case of user habit 7 made from habit 17, 7 is passed on and 17 is tracked.
  navigationService.navigate(ROUTES.REFLECTION_SELECT, { finishedRoutes, currentReflection: userHabit?.id })
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { position: 'absolute', width: '100%', height: '100%' },
  controls: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  footer: { position: 'absolute', right: 0, bottom: BOTTOM_OFFSET, left: 0, pointerEvents: 'box-none' },
  add: { marginVertical: dw(20), marginRight: dw(20) },
})
