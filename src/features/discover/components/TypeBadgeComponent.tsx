import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { INSIGHT_TYPES } from '../state/constants'

const BADGES: Partial<Record<string, { icon: Picture; text: string }>> = {
  [INSIGHT_TYPES.REFLECTION_QUESTION]: { icon: require('./icon-journal.png'), text: 'INSIGHT.TYPE.REFLECTION' },
  [INSIGHT_TYPES.QUIZ]: { icon: require('./icon-quiz.png'), text: 'INSIGHT.TYPE.QUIZ' },
  [INSIGHT_TYPES.VIDEO]: { icon: require('./icon-video.png'), text: 'INSIGHT.TYPE.VIDEO' },
  [INSIGHT_TYPES.ARTICLE]: { icon: require('./icon-article.png'), text: 'INSIGHT.TYPE.ARTICLE' },
  [INSIGHT_TYPES.PODCAST]: { icon: require('./icon-podcast.png'), text: 'INSIGHT.TYPE.PODCAST' },
}

/** A badge in the corner of a picture that names the type of content. */
export const TypeBadgeComponent = memo(function TypeBadgeComponent({ type }: { type: string }) {
  const badge = BADGES[type]
  if (!badge) return null
  return (
    <View style={styles.layer}>
      <View style={styles.pill}>
        <Image source={badge.icon} style={styles.icon} />
        <TextComponent style={styles.text}>{t(badge.text)}</TextComponent>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', alignItems: 'flex-start' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: dw(10),
    paddingHorizontal: dw(10),
    paddingVertical: dw(5),
    borderRadius: dw(13),
    backgroundColor: getColorAlpha(COLORS.PROPER_BLACK, 0.3),
  },
  icon: { width: dw(16), height: dw(16), marginRight: dw(5) },
  text: { color: COLORS.WHITE, fontSize: dw(12), lineHeight: dw(16) },
})
