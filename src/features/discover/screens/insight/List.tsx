/*
 * Builds the entries of the feed or of the bookmarks from the store and shows them in one
 * paginated list, with the stories and routines as its header. The mode selects the data and the
 * request status together. The same entries serve for rendering and for scrolling to an item, so
 * an index found in them fits the list. Rows inside the list scroll sideways through handles kept
 * in rows.
 */
import { useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react'
import { Animated, StyleSheet, View, type FlatList } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { COLLAPSED_AT } from '@/ui/headers/use-collapse'
import { LoadingList } from '@/ui/lists/LoadingList'
import { PullToRefresh } from '@/ui/lists/PullToRefresh'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { dh, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { TAB_BAR_FULL_HEIGHT } from '@/ui/theme/tab-bar'
import type { StoryPlace } from '../../state/constants'
import { isFeatured } from '../../state/feed-view'
import { selectFeed, selectFeedBookmark } from '../../state/insight-selectors'
import type { InsightId } from '../../state/records'
import { findPlace, getEntries, type ListEntry } from './entries'
import { FeedEntryComponent } from './FeedEntryComponent'
import type { FeedEvents } from './feed-events'
import { ListEmpty } from './ListEmpty'
import { ListHeader } from './ListHeader'
import { createRowHandles } from './row-handles'
import { ShimmerListComponent } from './Shimmers'
import type { FeedOpening } from './use-feed-opening'
import type { useFeed } from './use-feed'
import { useNextPage } from './use-next-page'
import { useViewing } from './use-viewing'

export type ListHandle = {
  /**
   * For a story, place names the row to scroll. Without it nothing happens.
   */
  scrollToItem: (id: InsightId, type: string, place?: StoryPlace) => void
  scrollToTop: (animated?: boolean) => void
}

type Props = {
  ref?: Ref<ListHandle>
  feed: ReturnType<typeof useFeed>
  events: FeedEvents
  opening: FeedOpening
  isOnlyBookmark: boolean
  scrollYAnimatedValue: Animated.Value
}

/** Rows of stories and routines above the paginated feed. */
export function List(props: Props) {
  const { ref, feed, events, opening, isOnlyBookmark, scrollYAnimatedValue } = props
  const fullFeed = useFilledFeed()
  const bookmarks = useAppSelector(selectFeedBookmark)
  const view = isOnlyBookmark ? bookmarks : fullFeed
  const stories = useAppSelector(state => (isOnlyBookmark ? state.stories.bookmarkStories : state.stories.newStories))
  // These exist only among the bookmarks, so there is no choice by mode.
  const superStories = useAppSelector(state => state.stories.bookmarkSuperStories)
  const status = feed.status[isOnlyBookmark ? 'feedBookmark' : 'feed']
  const storiesStatus = feed.status[isOnlyBookmark ? 'storiesBookmark' : 'stories']
  const superStatus = feed.status.superStoriesBookmark

  // Empty while the first page loads, so that the placeholders show instead of old entries. Only
  // the number of stories matters here, so a change inside a story doesn't rebuild the entries.
  const entries = useMemo(
    () => (status === 'loading' ? [] : getEntries(view, stories.length > 0, isOnlyBookmark)),
    [status, view, stories.length, isOnlyBookmark],
  )
  const nextPage = useNextPage({ view, isOnlyBookmark, isCleared: feed.isEmpty && !isOnlyBookmark })

  const list = useRef<FlatList<ListEntry>>(null)
  // One set of handles for the life of the list, filled by the refs of the header, footer and
  // carousels.
  const [rows] = useState(createRowHandles)
  // Has no dependencies on purpose of freshness: the handle is renewed with each render and so
  // searches the current entries and stories.
  useImperativeHandle(ref, () => ({
    scrollToTop: (animated = true) => list.current?.scrollToOffset({ offset: 0, animated }),
    scrollToItem(id, type, place = null) {
      // Stories aren't entries of their own but cards in a row, so the row is scrolled and the
      // list stays where it is.
      if (type === 'story') {
        const index = stories.findIndex(story => story.id === id)
        if (index >= 0 && place) rows.scrollTo(place, index)
        return
      }
      const found = findPlace(entries, id, type)
      if (!found) return
      // Centres the entry without animation. An entry that isn't rendered yet may be out of reach,
      // which onScrollToIndexFailed ignores.
      list.current?.scrollToIndex({ index: found.index, viewPosition: 0.5, animated: false })
      const { group } = found
      // Inside a carousel the index must count only the featured items, as the row shows no
      // others. With items 7, 8 and 9, of which 7 isn't featured, item 9 is at index 1 and not 2.
      if (group)
        rows.scrollTo(
          group.id!,
          group.items.filter(isFeatured).findIndex(item => item.id === id),
        )
    },
  }))

  const { isEndReached, ...viewing } = useViewing(events, view)
  const onScroll = useScrollEvent(scrollYAnimatedValue, { end: COLLAPSED_AT })

  const storiesProps = { data: stories, isOnlyBookmark, toStory: opening.toStory, ...viewing.stories }
  // Serves both the pull and the retry of a first load that failed.
  const reload = () => (isOnlyBookmark ? feed.loadBookmarks() : feed.refresh())
  // Decides between the text for no bookmarks and no text at all, so it is false for the whole
  // feed.
  const isEmpty = isOnlyBookmark && !stories.length && !superStories.length
  // There are no bookmarks only if all three requests return none.
  const statuses = isEmpty ? [status, storiesStatus, superStatus] : [status]
  // Loading goes before failed: of "loaded", "failed" and "loading" the result is "loading". So a
  // failure shows only once nothing is pending, and "loaded" only if neither is left.
  const emptyStatus = (['loading', 'failed'] as const).find(each => statuses.includes(each)) ?? 'loaded'
  // With entries on screen, the status and the retry belong to the next page. Without them, they
  // belong to the first load.
  return (
    <PullToRefresh onRefresh={reload} top={HEADER_OFFSET + dh(60)}>
      <LoadingList
        ref={list}
        ListType={Animated.FlatList}
        items={entries}
        status={entries.length ? nextPage.status : emptyStatus}
        onTryAgain={entries.length ? nextPage.load : reload}
        hasMore={nextPage.hasMore}
        onLoadMore={nextPage.load}
        onEndReachedThreshold={1}
        waiting={<ShimmerListComponent />}
        empty={isEmpty ? <ListEmpty /> : null}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <FeedEntryComponent
            entry={item}
            events={events}
            opening={opening}
            rows={rows}
            isEndReached={isEndReached}
            stories={storiesProps}
            featured={viewing.featured}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <ListHeader
            ref={rows.ref('header')}
            {...storiesProps}
            superStories={superStories}
            isLoading={storiesStatus === 'loading'}
            isLoadingSuperStories={superStatus === 'loading'}
          />
        }
        // The item isn't rendered yet.
        onScrollToIndexFailed={() => undefined}
        viewabilityConfigCallbackPairs={viewing.list as never}
        onScroll={onScroll}
        scrollEventThrottle={16}
        maxToRenderPerBatch={1}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        style={styles.list}
      />
    </PullToRefresh>
  )
}

/** Keeps showing the old feed until the first page of the reloaded one arrives. */
function useFilledFeed() {
  // A feed that is being reloaded has no pages for a while.
  const view = useAppSelector(selectFeed)
  const [filled, setFilled] = useState(view)
  // Sets state while rendering, which React allows if it comes to an end. The comparison with
  // filled does that, as the next pass finds them equal.
  if (view.pages.length && view !== filled) setFilled(view)
  return view.pages.length ? view : filled
}

/**
 * Entries without an id are keyed by type alone, so there can be just one of each such type. The
 * prefixes keep the two kinds of keys apart.
 */
const keyOf = (entry: ListEntry) => ('id' in entry ? `item/${entry.id}/${entry.type}` : `banner/${entry.type}`)

/**
 * Defined outside the component, so that it stays the same component type and the gaps aren't
 * mounted anew with each render.
 */
const Gap = () => <View style={styles.gap} />

/**
 * The paddings leave room for the header above and the tab bar below, which cover parts of the
 * list.
 */
const styles = StyleSheet.create({
  list: { flex: 1, marginTop: HEADER_OFFSET },
  content: { paddingTop: dh(94), paddingBottom: TAB_BAR_FULL_HEIGHT + dh(20) },
  gap: { height: dh(20) },
})
