/*
 * Shows the row of content cards on Today and reports taps and views to its parent. The requested
 * content passes through two stages before it is drawn: it waits for a pause in touches, then for
 * the change animation, which yields the `shown` content. Everything below that point works with
 * `shown`, so the cards, the habit they are reported for and the viewed indexes belong together
 * even while the current habit is already another one. The parent reaches the row through the
 * handle in `ref`.
 */
import { memo, useDeferredValue, useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { useSkipWithoutTarget } from '@/features/coach/components/first-session/use-skip-without-target'
import { useAnimationChangeItem } from '@/features/coach/components/use-animation-change-item'
import { useTodayIsStill } from '@/features/coach/state/today-phase'
import { NewArticleCard } from '@/features/discover/components/NewArticleCard'
import { feedViewabilityTimes } from '@/features/discover/state/constants'
import type { InsightId } from '@/features/discover/state/records'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { getIsFirstSessionThirdCoach } from '@/features/onboarding/state/first-session-selectors'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { whileLaidOut } from '@/platform/frame/covered-screen'
import { SnapList } from '@/ui/lists/SnapList'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { TutorialThirdComponent } from './TutorialThirdComponent'
import { useAfterTouches } from './use-after-touches'
import { equalsItems, isExist, useRequestedContent, type ContentItem } from './use-requested-content'
import { useTrackViewableItems } from './use-track-viewable-items'

export type CarouselHandle = {
  scrollToItem: (id: InsightId, type: string) => void
  /** Forgets which cards were reported as viewed, so that they are reported again. */
  clearLastViewable: () => void
  /**
   * Gives 2 until a first card has been reported.
   */
  getLastViewableItemIndex: () => number
}

type CarouselProps = {
  ref?: Ref<CarouselHandle>
  userHabitId: TodayItem['id']
  isModeMany: boolean
  /** `userHabitId` is the habit for which the item was shown. */
  toItem: (item: ContentItem, userHabitId: TodayItem['id']) => void
  onAddToWatched: (item: ContentItem, index: number, userHabitId: TodayItem['id']) => void
  /**
   * Handed on to the tutorial step, which uses it to move the page and not this row.
   */
  scrollTo: (place: { x?: number; y?: number; animated?: boolean }) => void
}

/** A carousel of articles, podcasts and videos for the current habit, or for all of them. */
export const CarouselComponent = memo(function CarouselComponent(props: CarouselProps) {
  const { ref, userHabitId, isModeMany, toItem, onAddToWatched, scrollTo } = props
  const row = useRef<SnapListHandle>(null)
  // Both ways of scrolling the row are tied to this view through `whileLaidOut`, so it has to wrap
  // the row.
  const section = useRef<View>(null)
  const isTutorialStep = useTodayIsStill(useAppSelector(getIsFirstSessionThirdCoach))
  // Rendering the content of every card that is swiped past would make the swipes stutter.
  const requested = useAfterTouches(useRequestedContent(userHabitId, isModeMany), SETTLED_MS)
  const { animValue, item: shown } = useAnimationChangeItem(requested, { equals: equalsItems, isExist })
  const { data } = shown
  // Without cards the tour has nothing to point at, so the step is given up when it is due and the
  // list is empty.
  useSkipWithoutTarget(FIRST_SESSION_FLOW_STEPS.COACH_3, isTutorialStep && !data.length)
  // False in the first render and true in a deferred one right after, so the screen appears before
  // the cost of mounting the list is paid.
  const hasRow = useDeferredValue(true, false)
  const { handleViewable, clearLastViewable, getLastViewableItemIndex } = useTrackViewableItems(shown, onAddToWatched)

  // Takes the habit from `shown` and not from the prop. After a swipe from habit 7 to habit 8 the
  // row may still hold cards of 7, and a tap on one of them must count for 7.
  const openItem = useLatestCallback((item: ContentItem) => toItem(item, shown.userHabitId))

  // New content starts at its first card, without an animation. The effect depends on `data`
  // alone, so other renders leave the scroll position as it is.
  useLayoutEffect(() => whileLaidOut(section.current, () => row.current?.scrollTo(0, false)), [data])
  useImperativeHandle(
    ref,
    () => ({
      scrollToItem(id, type) {
        // Both the id and the type are compared, because items of different types can have the
        // same id. An item that is no longer in the row gives -1 and the row stays where it is.
        const index = data.findIndex(item => item.id === id && item.type === type)
        // The viewer calls this while it still covers this screen.
        if (index >= 0) whileLaidOut(section.current, () => row.current?.scrollTo(index, false))
      },
      clearLastViewable,
      getLastViewableItemIndex,
    }),
    [data, clearLastViewable, getLastViewableItemIndex],
  )

  // With no cards the section stays mounted and keeps its height, and is just hidden from screen
  // readers. The tutorial gets the same emptiness check as the skip above, so one of the two
  // applies while the step is due.
  return (
    <TutorialThirdComponent isVisible={isTutorialStep && data.length > 0} scrollTo={scrollTo}>
      <Animated.View ref={section} style={{ opacity: animValue }} aria-hidden={!data.length}>
        <TextComponent style={styles.title}>{t('TODAY.DISCOVER_SECTION.TITLE')}</TextComponent>
        {hasRow ? (
          <SnapList
            ref={row}
            items={data}
            keyOf={({ type, id }) => `${type}/${id}`}
            renderItem={item => (
              <View style={styles.cell}>
                <NewArticleCard item={item} onPress={openItem} />
              </View>
            )}
            size={CELL_WIDTH}
            pad={dw(12) - NewArticleCard.MARGIN_HORIZONTAL}
            bounces={false}
            initialNumToRender={4}
            windowSize={5}
            style={styles.row}
            viewabilityConfig={VIEWING}
            onViewableItemsChanged={handleViewable}
          />
        ) : (
          <View style={styles.row} />
        )}
      </Animated.View>
    </TutorialThirdComponent>
  )
})

/** A little longer than the cards take to settle after a swipe. */
const SETTLED_MS = 400

/**
 * The distance from one card to the next, with a margin on both sides. It has to match the real
 * width of a card, or the row would snap beside the cards. The `pad` of the list subtracts one
 * such margin, so the edge of the first card, and not of its cell, is `dw(12)` from the side.
 */
const CELL_WIDTH = NewArticleCard.WIDTH + 2 * NewArticleCard.MARGIN_HORIZONTAL

/**
 * Defined outside the component, so the list receives the same object in every render.
 */
const VIEWING = {
  itemVisiblePercentThreshold: feedViewabilityTimes.CONTENT_PERCENT_VISIBLE,
  minimumViewTime: feedViewabilityTimes.PREVIEW_TIME,
  waitForInteraction: false,
}

/**
 * The row's height includes the `dw(10)` of padding above a card and `dw(7)` below it. The
 * placeholder uses the same style, so nothing below moves when the real list replaces it.
 */
const styles = StyleSheet.create({
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(16), letterSpacing: -dw(0.36), paddingHorizontal: dw(15) },
  // A fixed height, even while it is empty.
  row: { height: NewArticleCard.HEIGHT + dw(10) + dw(7) },
  cell: { paddingTop: dw(10) },
})
