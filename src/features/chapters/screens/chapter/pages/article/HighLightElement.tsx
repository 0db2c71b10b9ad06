import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { CachedImage } from '@/ui/pictures/CachedImage'
import type { Picture } from '@/ui/pictures/images'
import { HtmlParser } from '@/ui/text/HtmlParser'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { CARD_LOOK } from './article-text'
import type { ElementProps } from './element-props'

/** Types with a default title and icon. */
const HEADS: Partial<Record<string, { icon: Picture; title: string }>> = {
  example: { icon: require('../../example.png'), title: 'CHAPTER.ARTICLE.HIGHLIGHT.EXAMPLE' },
  tip: { icon: require('../../tip.png'), title: 'CHAPTER.ARTICLE.HIGHLIGHT.TIP' },
}

/** A highlighted card: a tip, an example, or one with its own title. */
export function HighLightElement({ fields, isFirst }: ElementProps<'highlight'>) {
  const head = HEADS[fields.type]
  const icon = fields.icon ? { uri: fields.icon } : head?.icon
  const title = fields.title || (head && t(head.title))
  return (
    <View style={[styles.card, !isFirst && styles.below, fields.colour ? { backgroundColor: fields.colour } : null]}>
      {icon || title ? (
        <View style={styles.head}>
          {icon ? <CachedImage source={icon} resizeMode="contain" style={styles.icon} /> : null}
          {title ? (
            <TextComponent role="heading" style={styles.title}>
              {title}
            </TextComponent>
          ) : null}
        </View>
      ) : null}
      <HtmlParser {...CARD_LOOK} html={fields.text} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: dw(345),
    marginHorizontal: dw(15),
    padding: dw(20),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  below: { marginTop: dh(15) },
  head: { flexDirection: 'row', alignItems: 'center', gap: dw(10) },
  icon: { width: dw(40), height: dw(40) },
  title: { ...FONT_STYLE.SEMI_BOLD, flexShrink: 1, fontSize: dw(24), lineHeight: 1.33 * dw(24) },
})
