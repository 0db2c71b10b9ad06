import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getItemKey, SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { HtmlParser } from '@/ui/text/HtmlParser'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { FEATURED_TYPES } from '../featured-types'
import type { ContentItem } from './content-item'
import { HtmlBodyContent } from './HtmlBodyContent'

const { EXPERTS_SAY, FAQS_WITH_EXPERTS } = FEATURED_TYPES

/** The text of an article, from its title to the given end. */
export const Content = memo(function Content({ article, footer }: { article: ContentItem; footer?: ReactNode }) {
  const { title, featured_type, expert_text } = article
  const key = getItemKey(article)
  const isAnswer = featured_type === FAQS_WITH_EXPERTS
  return (
    <View style={styles.content}>
      <SharedElement id={ID.TITLE + key} style={styles.titleArea}>
        {title ? (
          <TextComponent role="heading" style={styles.title}>
            {title}
          </TextComponent>
        ) : null}
      </SharedElement>
      <SharedElement id={ID.TEXT + key}>
        {isAnswer && expert_text ? (
          <View style={styles.question}>
            <HtmlParser html={expert_text} tagsStyles={QUESTION_STYLES} />
          </View>
        ) : null}
        {isAnswer || featured_type === EXPERTS_SAY ? <Expert {...article} /> : null}
        <HtmlBodyContent article={article} />
        {footer}
      </SharedElement>
    </View>
  )
})

const Expert = ({ expert_photo, expert_name, expert_description }: ContentItem) => (
  <View style={styles.expert}>
    {expert_photo ? <CachedImage source={{ uri: expert_photo }} style={styles.photo} /> : null}
    <TextComponent style={styles.about}>
      <TextComponent style={[styles.about, styles.name]}>{expert_name ? `${expert_name}, ` : ''}</TextComponent>
      {expert_description}
    </TextComponent>
  </View>
)

// The box around the question has its own space.
const QUESTION_STYLES = { p: { marginBottom: 0 } }

const styles = StyleSheet.create({
  content: { paddingTop: dh(20), paddingHorizontal: dw(20) },
  titleArea: { marginBottom: dh(15) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), lineHeight: dh(25.02) },
  question: {
    marginBottom: dh(18),
    paddingHorizontal: dw(15),
    paddingVertical: dh(15),
    borderRadius: dw(15),
    backgroundColor: COLORS.VERY_LIGHT_PINK_FIVE,
  },
  expert: { flexDirection: 'row', alignItems: 'center', marginBottom: dh(18) },
  photo: { width: dw(30), height: dw(30), marginRight: dw(10), borderRadius: dw(15) },
  about: { flexShrink: 1, fontSize: dw(15), lineHeight: dw(22) },
  name: FONT_STYLE.SEMI_BOLD,
})
