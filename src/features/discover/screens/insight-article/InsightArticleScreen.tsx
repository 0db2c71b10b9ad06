/*
 * Joins the state of the viewer with a sheet that can be pulled down and a row of pages that can
 * be swiped. `useInsightViewer` supplies the open item, its neighbours and `place`; these become
 * up to three pages, and a finished swipe goes back to `viewer.turn`, which yields a new `place`.
 * The sheet gets `viewer.leave`, and its `close` is what the pages call from their close buttons.
 * `position` is shared by the pages and the tutorial, which moves it to demonstrate a swipe.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import type { RouteParams } from '@/core/navigation/route-params'
import { getItemKey } from '@/core/navigation/shared-elements'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { PulledSheet } from '@/ui/articles/PulledSheet'
import { SwipePages } from '@/ui/articles/SwipePages'
import { usePulledSheet } from '@/ui/articles/use-pulled-sheet'
import { STATUS_BAR_STYLES, StatusBar } from '@/ui/StatusBar'
import { INSIGHT_TYPES } from '../../state/constants'
import { setSwipeTutorialShown } from '../../state/insight-slice'
import { InsightPage } from './InsightPage'
import { SwipeTutorial } from './SwipeTutorial'
import { useInsightViewer } from './use-insight-viewer'

/** The full-screen viewer for articles, media and quizzes. A swipe opens the next item. */
export function InsightArticleScreen({ route }: StackScreenProps<Pick<RouteParams, 'INSIGHT_ARTICLE'>>) {
  const { feed } = route.params
  const dispatch = useAppDispatch()
  const controller = useAnimationController()
  const viewer = useInsightViewer(feed)
  const { item, previous, next, place } = viewer
  const sheet = usePulledSheet(viewer.leave)
  const isFocus = useIsScreenFocused()
  const hasTutorial = useAppSelector(({ insight }) => !insight.swipeTutorialShown)
  // The initializer runs once, so the running animations and the views keep the same two values
  // across renders.
  const [{ position, animValueControlsVisible }] = useState(() => ({
    position: new Animated.Value(0),
    animValueControlsVisible: new Animated.Value(1),
  }))

  // The cleanup also runs when the screen unmounts, so the dark style returns even if the viewer
  // closes while it has focus.
  useEffect(() => {
    StatusBar.setNewStyle(isFocus ? STATUS_BAR_STYLES.LIGHT : STATUS_BAR_STYLES.DARK)
    return () => StatusBar.setNewStyle(STATUS_BAR_STYLES.DARK)
  }, [isFocus])
  const { follow } = sheet
  // Each page starts at the top.
  useEffect(() => follow(0), [place, follow])

  const showControls = (toValue: number) =>
    void controller.start(timing(animValueControlsVisible, { toValue, duration: 75, easing: Easing.ease }))
  // This runs for each touch and also from the tutorial's own button, so it must do nothing once
  // the tutorial has been shown.
  const closeTutorial = () => {
    if (!hasTutorial) return
    dispatch(setSwipeTutorialShown())
    // The demonstration may have been stopped halfway, with `position` at 0.05 for example, so the
    // pages slide back to the open one.
    void controller.start(timing(position, { toValue: place, duration: 200 }), 'position')
  }

  const { panValue, close } = sheet
  const common = { feed, viewer, isFocus, panValue, animValueControlsVisible, onPressClose: close, onScroll: follow }
  // Step -1 picks index 0, the previous item; 0 picks the open one and 1 the next. A missing
  // neighbour is dropped, so the first item of a list has two pages at most.
  const pages = ([-1, 0, 1] as const).flatMap(step => {
    const shown = [previous, item, next][step + 1]
    if (!shown) return []
    // The key comes from the item and not from the step. After a turn the same item has another
    // step, and its page can stay mounted while just `isDummy` changes.
    return { key: getItemKey(shown), step, content: <InsightPage {...common} item={shown} isDummy={step !== 0} /> }
  })
  return (
    <View
      style={styles.screen}
      // Any touch closes the tutorial and is passed on to the views below.
      onStartShouldSetResponderCapture={() => {
        closeTutorial()
        return false
      }}
    >
      <PulledSheet sheet={sheet} isEnabled={item.type !== INSIGHT_TYPES.QUIZ}>
        <SwipePages
          pages={pages}
          place={place}
          position={position}
          onTurn={viewer.turn}
          onDragStart={() => showControls(0)}
          onDragEnd={() => showControls(1)}
        />
      </PulledSheet>
      {hasTutorial && <SwipeTutorial position={position} onClose={closeTutorial} />}
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } })
