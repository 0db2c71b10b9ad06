/*
 * Connects the parts of the story player around one viewer, which holds the stories, the current
 * index and slide, and the pause. The hooks for links and saving work on that viewer, and their
 * callbacks travel to the layouts in a single handlers object. GestureHandler reports swipes, long
 * presses and closing back to the same viewer, so buttons and gestures change the same state. The
 * bookmark tip and the motivation modal lie above the stories.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { StyleSheet, View } from 'react-native'
import { AE } from '@/core/analytics/names'
import type { StoryScreenParams } from '@/core/navigation/route-params'
import { SHARED_ELEMENTS_ID } from '@/core/navigation/shared-elements'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { VisualMotivationPicsModalComponent } from '@/features/statistics/components/motivation/VisualMotivationPicsModalComponent'
import { HideableView } from '@/ui/animations/HideableView'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { WINDOW } from '@/ui/theme/dimensions'
import { fetchBookmark, setWatchedStoriesId } from '../../state/stories'
import { setOpeningStory } from '../../state/stories-slice'
import { GestureHandler, placeOf } from './GestureHandler'
import { StoryBookmarkTooltip } from './StoryBookmarkTooltip'
import { StoryLayout, type StoryHandlers } from './StoryLayout'
import { useStoryLinks } from './use-story-links'
import { useStorySaving } from './use-story-saving'
import { useStoryScreen } from './use-story-screen'
import { useStoryViewer } from './use-story-viewer'

/** The full-screen player of stories. */
export function InsightStoryScreen({ route }: StackScreenProps<{ INSIGHT_STORY: StoryScreenParams }>) {
  const { superStory, isOnlyBookmark, disableShared } = route.params.story
  const dispatch = useAppDispatch()
  const { isOpeningStory, isLoadingNextPage, pageInfo } = useAppSelector(({ stories }) => stories)
  // Comes before the other hooks because they take the viewer or its callbacks.
  const viewer = useStoryViewer(route.params.story)
  const { stories, index, slide, story, pause, setPause, events } = viewer
  const links = useStoryLinks(viewer)
  const saving = useStorySaving(route.params.story, viewer)
  const { animText, isReady } = useStoryScreen({
    onArrived: () => void dispatch(setWatchedStoriesId(story.id)),
    onFocus: viewer.resume,
    onBackPress: viewer.handleBackPress,
  })
  // Saved stories are loaded towards page 0: at page 2 the next request is for page 1, and at 0
  // canLoadMore is false. A pageInfo without a page counts as 0, so nothing is requested then.
  const { page = 0 } = pageInfo
  // Long presses, the layouts and the modal share one pause flag, so the last call decides.
  const setPauseOn = () => setPause(true)
  const setPauseOff = () => setPause(false)

  // The neighbours receive this object too. Its callbacks belong to the viewer and not to a
  // layout: onShare, for instance, reports the current story whichever layout calls it.
  const handlers: StoryHandlers = {
    onNextFile: viewer.handleNextFile,
    onPrevFile: viewer.handlePrevFile,
    onBackPress: viewer.handleBackPress,
    onShare: () => events.content(AE.CONTENT.share, story),
    setPauseOn,
    setPauseOff,
    switchStoryBookmark: saving.handleBookmark,
    onLike: saving.handleLike,
    toArticle: links.toArticle,
    toStoryLinkedInsight: links.toStoryLinkedInsight,
    onButtonAction: links.handleButtonAction,
  }
  return (
    <View style={styles.screen}>
      <GestureHandler
        ref={viewer.moves}
        currentStory={story}
        index={index}
        isFirstStory={index === 0}
        isLastStory={index === stories.length - 1}
        canLoadMore={Boolean(isOnlyBookmark) && !superStory && page > 0}
        isLoading={isLoadingNextPage}
        loadMore={() => dispatch(fetchBookmark(page - 1))}
        enabledSwipes={!disableShared}
        isOpeningStory={isOpeningStory}
        setOpeningStory={isOpening => void dispatch(setOpeningStory(isOpening))}
        onNextStory={viewer.handleNextStory}
        onPrevStory={viewer.handlePrevStory}
        onLongPress={setPauseOn}
        onLongPressOut={setPauseOff}
        onClose={viewer.handleBackPress}
      >
        {stories.map((each, place) => {
          const isCurrentStory = place === index
          // At index 3 the places 2, 3 and 4 are rendered, but only 3 until the screen is ready.
          // Leaving out the others moves nothing, because placeOf computes each position from the
          // index.
          if (!isCurrentStory && !(isReady && Math.abs(place - index) === 1)) return null
          // The key contains the type because a story and a super story with equal ids would
          // otherwise clash. It also keeps a neighbour mounted when it becomes the current story.
          // Neighbours are held on slide 0, paused and without the bookmark ref, so they do not
          // play and the tip measures the icon of the story on screen.
          return (
            <HideableView key={`${each.type}/${each.id}`} isHidden={!isCurrentStory} style={placeOf(place)}>
              <StoryLayout
                story={each}
                currentIndex={isCurrentStory ? slide : 0}
                isCurrentStory={isCurrentStory}
                pause={pause || !isCurrentStory}
                isOpeningStory={isOpeningStory}
                animText={animText}
                isNewLayout={superStory}
                hasHabit={isCurrentStory && links.hasHabit}
                refBookmarkView={isCurrentStory ? saving.refBookmarkView : undefined}
                handlers={handlers}
              />
            </HideableView>
          )
        })}
      </GestureHandler>
      <SharedElement id={SHARED_ELEMENTS_ID.ARTICLE_FROM_STORY} style={styles.articlePlace} />
      {saving.isTipShown && (
        <StoryBookmarkTooltip
          refView={saving.refBookmarkView}
          onPress={saving.handleGoInsight}
          onHide={saving.handleHideBookmarkTooltip}
        />
      )}
      <VisualMotivationPicsModalComponent
        ref={links.refVisualization}
        navigate={links.navigateMotivation}
        // After a choice the story stays paused, because another screen opens.
        onClose={pickedId => pickedId === null && setPause(false)}
      />
    </View>
  )
}

const { width, height } = WINDOW

/**
 * The screen clips at the window, so articlePlace, whose top is the full height, is laid out but
 * stays out of sight.
 */
const styles = StyleSheet.create({
  screen: { width, height, overflow: 'hidden' },
  /** The shared element of an article starts at the bottom edge. */
  articlePlace: {
    position: 'absolute',
    top: height,
    left: width / 4,
    width: width / 2,
    height: height / 2,
    pointerEvents: 'none',
  },
})
