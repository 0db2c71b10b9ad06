/*
 * Connects the list and the header of Discover, which share the scroll value, the mode and the
 * focus but don't know each other. The hooks for focus and opening reach the list through its
 * handle, and the events read the current view through getView. The mode changes in
 * switchShowOnlyBookmark, called from the header, and also inside useDiscoverFocus.
 */
import { useRef, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { IMAGES } from '@/ui/pictures/images'
import { WINDOW } from '@/ui/theme/dimensions'
import { createFeedEvents } from './feed-events'
import { Header } from './Header'
import { List, type ListHandle } from './List'
import { useFeed } from './use-feed'
import { useFeedOpening } from './use-feed-opening'
import { useDiscoverFocus } from './use-discover-focus'

/** The Discover screen: articles, podcasts and videos, the newest first, or only the bookmarks. */
export function InsightScreen() {
  const list = useRef<ListHandle>(null)
  const [scrollYAnimatedValue] = useState(() => new Animated.Value(0))
  const feed = useFeed()
  // The handle is looked up at the time of the call and may be null, in which case nothing
  // scrolls.
  const scrollToTop = useLatestCallback(() => list.current?.scrollToTop())
  const scrollToItem = useLatestCallback<Parameters<ListHandle['scrollToItem']>, void>((...item) =>
    list.current?.scrollToItem(...item),
  )

  // Reads constants that are declared further down, so it must not be called until the
  // useDiscoverFocus line has run in this render.
  const getView = useLatestCallback(() => ({ isOnlyBookmark, isFocus, isPreviewEventEnabled: isFocus }))
  // Created once for the life of the screen, which is why it gets a function for the view and not
  // its values.
  const [events] = useState(() => createFeedEvents(getView))
  const { isFocus, isOnlyBookmark, setIsOnlyBookmark } = useDiscoverFocus({ events, feed, scrollToTop, scrollToItem })
  const opening = useFeedOpening({ events, getView, scrollToItem })

  const switchShowOnlyBookmark = useLatestCallback(() => {
    events.clearViewableItems()
    // The mode is still the old one here, so bookmarks are loaded on the way in and not on the way
    // out.
    if (!isOnlyBookmark) void feed.loadBookmarks(true)
    setIsOnlyBookmark(!isOnlyBookmark)
    // Jumps without animation, since the content is being replaced as a whole.
    list.current?.scrollToTop(false)
  })
  return (
    <View style={styles.screen}>
      <Image source={IMAGES.BG} style={styles.background} />
      <List
        ref={list}
        feed={feed}
        events={events}
        opening={opening}
        isOnlyBookmark={isOnlyBookmark}
        scrollYAnimatedValue={scrollYAnimatedValue}
      />
      <Header
        bg={IMAGES.BG}
        isFocus={isFocus}
        isOnlyBookmark={isOnlyBookmark}
        scrollYAnimatedValue={scrollYAnimatedValue}
        scrollToTop={scrollToTop}
        switchShowOnlyBookmark={switchShowOnlyBookmark}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { position: 'absolute', width: WINDOW.width, height: WINDOW.height },
})
