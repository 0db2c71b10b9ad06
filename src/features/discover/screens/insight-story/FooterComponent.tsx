/*
 * Chooses what stands at the foot of a story from its type, the current slide and the state of its
 * habit. A plain story shows its likes on every slide, and a button if an article is linked. A
 * super story gets at most one button, on its last slide, where getStoryEnd supplies the title and
 * decides which callback a press runs.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_30 } from '@/ui/theme/hit-slops'
import { LikeIcon } from '../../components/ContentIcons'
import { formatCountNumber } from '../../components/format-count-number'
import type { StoryItem, SuperStoryItem } from '../../state/records'
import { ButtonInStory } from './ButtonInStory'
import { getStoryEnd } from './story-end'

type Props = {
  story: StoryItem | SuperStoryItem
  currentIndex: number
  /** The story's habit still exists. */
  hasHabit: boolean
  onLike: () => void
  onShowArticle: () => void
  onButtonAction: () => void
}

/**
 * In milliseconds. A double tap would otherwise run the callback twice, for example while another
 * screen is opening.
 */
const GAP = 1000

/**
 * The footer of a story, with a like button and a link to its article; for a super story, the button on its last slide.
 */
export function FooterComponent(props: Props) {
  const { story, currentIndex, hasHabit, onLike, onShowArticle, onButtonAction } = props
  if (story.type === 'story') {
    // The button below depends on the type of linked_article_page and not on its truth, so page 0
    // still gets a button, while null gets none.
    const { is_liked, likes_count, linked_article_page } = story
    return (
      <>
        <View style={styles.likes}>
          <LikeIcon
            isLiked={is_liked}
            icon={is_liked ? IMAGES.ICON_LIKE_ORANGE : IMAGES.ICON_UNLIKE_BROWN}
            iconStyle={!is_liked && styles.white}
            hitSlop={HIT_SLOP_30}
            onPress={onLike}
          />
          <TextComponent style={styles.count}>{formatCountNumber(likes_count)}</TextComponent>
        </View>
        {typeof linked_article_page === 'number' && (
          <ButtonInStory title={t('STORIES.BTN_ARTICLE')} gap={GAP} onPress={onShowArticle} />
        )}
      </>
    )
  }
  // With three files only index 2 asks getStoryEnd. An empty list gives -1, which index 0 does not
  // match, so nothing is shown.
  const end = currentIndex === story.files.length - 1 ? getStoryEnd(story, hasHabit) : null
  if (!end) return null
  return (
    <ButtonInStory
      title={end.title}
      gap={GAP}
      onPress={end.isInsight ? onShowArticle : onButtonAction}
      style={styles.large}
      titleStyle={styles.largeTitle}
    />
  )
}

const styles = StyleSheet.create({
  likes: { position: 'absolute', left: dw(25), flexDirection: 'row', alignItems: 'center' },
  white: { tintColor: COLORS.WHITE },
  count: { marginLeft: dw(8), color: COLORS.WHITE, fontSize: dw(15) },
  large: { width: '76%', height: dh(55), paddingHorizontal: dw(10), backgroundColor: COLORS.DUSTY_ORANGE },
  largeTitle: { fontSize: dw(20) },
})
