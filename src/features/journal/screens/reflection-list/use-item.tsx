/*
 * Draws each entry as a row of the timeline and works out from its neighbours in the list what the
 * row shows. The cards report when their sheet opens and closes, and both kinds write to one flag,
 * which the screen reads to stop swiping.
 */
import { useCallback, useMemo, useState } from 'react'
import { formatDate } from '@/core/dates/date'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { ReflectionCardFeed } from '@/features/journal/components/cards/ReflectionCardFeed'
import { ReflectionCardLarge } from '@/features/journal/components/cards/ReflectionCardLarge'
import type { JournalTab } from '@/features/journal/state/selectors'
import { getViewData, type ReflectionView } from '@/features/journal/state/views'
import type { CategoryEntry } from '@/ui/lists/categories/CategoryPage'
import { dw } from '@/ui/theme/dimensions'
import { LineComponent } from './LineComponent'

/** Ids are only unique within a category. */
const keyExtractor = (item: ReflectionView) => `${item.category}/${getViewData(item).id}`

/** Renders the entries of a list. While one is open, swiping between the lists is disabled. */
export function useItem(finishedRoutes: readonly RouteName[]) {
  const [visibleModal, setVisibleModal] = useState(false)
  // Kept stable, so that opening a sheet does not change renderItem and with it every row.
  const sheet = useMemo(
    () => ({ onOpenModal: () => setVisibleModal(true), onCloseModal: () => setVisibleModal(false) }),
    [],
  )

  const renderItem = useCallback(
    ({ item, index, list }: CategoryEntry<ReflectionView, JournalTab>) => {
      const { date } = getViewData(item)
      // Undefined for the first entry, which therefore starts a new day.
      const above = list[index - 1]
      // Compares the formatted dates, not the moments. For entries of 12, 12 and 11 June the first
      // and the third get a date. This relies on entries of one day standing together.
      const isNewDay = !above || formatDate(getViewData(above).date) !== formatDate(date)
      // Entries with a data field carry a mood and get the large card. The others have no mood, so
      // their dot stays plain, and they get the feed card.
      return (
        <LineComponent
          date={isNewDay ? date : null}
          mood={'data' in item ? item.data.mood : null}
          isFirst={index === 0}
          isLast={index === list.length - 1}
        >
          {'data' in item ? (
            <ReflectionCardLarge
              data={item.data}
              questions={item.questions}
              type={item.type}
              finishedRoutes={finishedRoutes}
              {...sheet}
              color={ReflectionCardLarge.COLORS.BROWN}
              isSmall
              style={styles.card}
            />
          ) : (
            <ReflectionCardFeed item={item} routeName={ROUTES.REFLECTION_LIST} isSmall width={dw(270)} {...sheet} />
          )}
        </LineComponent>
      )
    },
    [finishedRoutes, sheet],
  )
  return { renderItem, keyExtractor, visibleModal }
}

/**
 * Removes the side margins of the card, as the row already sets its place and width.
 */
const styles = { card: { marginHorizontal: 0 } }
