/*
 * Stacks one story of the viewer: the slide picture lies lowest, with the tap zones, the top
 * controls and the footer over it. The slide index, the pause and the transition state come in as
 * props and user input leaves through the handlers, so the one piece of state kept here is the
 * slide whose picture has settled. That state ties the pictures to the progress bars, because a
 * bar may not run before its picture is in place. Neighbours of the shown story get neither tap
 * zones nor screen reader texts.
 */
import { useEffect, useState, type Ref } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { getStoryImageId } from '@/core/navigation/shared-element-pairs'
import { t } from '@/core/texts'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { UnseenText } from '@/ui/text/UnseenText'
import { dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { describeUrl } from '../../components/content-layout/describe-url'
import { getSlidePictures, loadSlides } from '../../components/prepare-story'
import { share, SHARE_TYPES } from '../../components/share'
import type { InsightItem, StoryItem, SuperStoryItem } from '../../state/records'
import { FooterComponent } from './FooterComponent'
import { ProgressArray } from './ProgressArray'
import { SlidePictures } from './SlidePictures'
import { CLASSIC_LOOK, NEW_LOOK } from './story-look'
import { TapZones, type TapHandlers } from './TapZones'
import { TopControls } from './TopControls'

type Story = StoryItem | SuperStoryItem

export type StoryHandlers = TapHandlers & {
  onBackPress: () => void
  /** Called when the story is shared. */
  onShare: () => void
  /**
   * isInBookmark is the state wanted after the tap, not the present one: a story whose
   * in_bookmarks is false is passed with true.
   */
  switchStoryBookmark: (story: Story, isInBookmark: boolean) => void
  /**
   * isLiked is the new state as well. The layout calls this for items of type 'story' and ignores
   * likes on super stories.
   */
  onLike: (story: StoryItem, isLiked: boolean) => void
  toArticle: (story: StoryItem) => void
  toStoryLinkedInsight: (item: InsightItem) => void
  onButtonAction: () => void
}

type Props = {
  story: Story
  currentIndex: number
  /** False for the neighbours of the shown story. */
  isCurrentStory: boolean
  pause: boolean
  /** A transition between stories is running. */
  isOpeningStory: boolean
  /** Runs from 1 to 0 while the screen opens. */
  animText: Animated.Value
  isNewLayout?: boolean
  isUseAdditionalButtons?: boolean
  hasHabit?: boolean
  refBookmarkView?: Ref<View>
  handlers: StoryHandlers
}

/**
 * How long the progress bar of a slide takes, chosen by whether describeUrl finds a video in the
 * slide's file.
 */
const SECONDS = { PICTURE: 5, VIDEO: 15 }

/** One story: the slide with its controls, and the footer. */
export function StoryLayout(props: Props) {
  const { story, currentIndex, isCurrentStory, pause, isOpeningStory, animText, refBookmarkView, handlers } = props
  const { isNewLayout = false, isUseAdditionalButtons = true, hasHabit = false } = props
  const { files, preview } = story
  const look = isNewLayout ? NEW_LOOK : CLASSIC_LOOK
  // An index without a file, as in a story with no files, gives an empty string, so that the code
  // below always has a string.
  const file = files[currentIndex] ?? ''
  const words = story.texts?.[currentIndex]
  // Slides count from 0 in code but from 1 for people: index 0 of 5 files is announced as slide 1
  // of 5.
  const place = t('CONTROLS.SLIDE', { slide: currentIndex + 1, count: files.length })
  // No slide has index -1, so the progress bar waits until SlidePictures reports the first settled
  // picture. After a change of slide the old index no longer equals currentIndex, which holds the
  // bar again.
  const [settledIndex, setSettledIndex] = useState(-1)
  // The controls are hidden while the story is held.
  const pauseFade = useFollowingValue(!(pause && isCurrentStory), { from: 1, duration: 300 })
  // Reverses animText into an opacity: 0.25 becomes 0.75. Clamping keeps the result between 0 and
  // 1 if the value runs past either end.
  const shown = animText.interpolate({ inputRange: [0, 1], outputRange: [1, 0], extrapolate: 'clamp' })

  // The void drops the result of loadSlides, since React takes whatever an effect returns for its
  // cleanup function.
  useEffect(() => void loadSlides({ files, preview }), [files, preview])

  // Pauses before sharing, so that the slide can't advance meanwhile, and resumes once share
  // resolves. onShare runs before the outcome is known.
  const sharePicture = async () => {
    handlers.setPauseOn()
    handlers.onShare()
    await share(SHARE_TYPES.STORY, { url: file })
    handlers.setPauseOff()
  }
  // The type decides the target: a plain story leads to its article, a super story to its linked
  // insight. A super story without one does nothing.
  const showLinked = () => {
    if (story.type === 'story') handlers.toArticle(story)
    else if (story.linked_insight) handlers.toStoryLinkedInsight(story.linked_insight)
  }
  return (
    <View style={styles.page}>
      <SharedElement id={getStoryImageId(story)} style={{ height: look.pictureHeight }}>
        <SlidePictures
          pictures={getSlidePictures(story)}
          height={look.pictureHeight}
          currentIndex={currentIndex}
          onSettled={setSettledIndex}
        />
      </SharedElement>
      {isCurrentStory && (
        <>
          <UnseenText role="heading">{story.title}</UnseenText>
          <UnseenText aria-live="polite">{words ? `${place}: ${words}` : place}</UnseenText>
          <TapZones isEnabled={!isOpeningStory} handlers={handlers} />
        </>
      )}
      <Animated.View style={[styles.top, { opacity: Animated.multiply(shown, pauseFade) }]}>
        <TopControls
          look={look}
          isInBookmark={story.in_bookmarks}
          hasAdditionalButtons={isUseAdditionalButtons}
          refBookmarkView={refBookmarkView}
          onShare={() => void sharePicture()}
          onBookmark={() => handlers.switchStoryBookmark(story, !story.in_bookmarks)}
          onClose={handlers.onBackPress}
        >
          <ProgressArray
            length={files.length}
            currentIndex={currentIndex}
            duration={describeUrl(file).video ? SECONDS.VIDEO : SECONDS.PICTURE}
            isCurrentStory={isCurrentStory}
            isRunning={!pause && !isOpeningStory && settledIndex === currentIndex}
            next={handlers.onNextFile}
            backgroundStyle={look.backgroundStyle}
            progressStyle={look.progressStyle}
          />
        </TopControls>
      </Animated.View>
      <Animated.View style={[styles.footer, look.footer, { opacity: shown }]}>
        <FooterComponent
          story={story}
          currentIndex={currentIndex}
          hasHabit={hasHabit}
          onLike={() => story.type === 'story' && handlers.onLike(story, !story.is_liked)}
          onShowArticle={showLinked}
          onButtonAction={handlers.onButtonAction}
        />
      </Animated.View>
    </View>
  )
}

/**
 * The top and footer cover parts of the tap zones. With box-none their own empty areas take no
 * touches, so taps beside the buttons still reach the zones below.
 */
const styles = StyleSheet.create({
  page: { flex: 1, marginTop: HEADER_OFFSET },
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: dw(25),
    pointerEvents: 'box-none',
  },
})
