import { StyleSheet, View } from 'react-native'
import type { ListFields, ListItem } from '@/features/courses/state/page-records'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { HtmlParser } from '@/ui/text/HtmlParser'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { ITEM_LOOK } from './article-text'
import type { ElementProps } from './element-props'

export const ListElement = ({ fields: { title, type, items }, isFirst }: ElementProps<'list'>) => (
  <View style={[styles.column, !isFirst && styles.below]}>
    {title ? (
      <TextComponent role="heading" style={styles.title}>
        {title}
      </TextComponent>
    ) : null}
    {items.map((item, index) => (
      <Item key={index} {...item} type={type} number={index + 1} />
    ))}
  </View>
)

type ItemProps = ListItem & { type: ListFields['type']; number: number }

function Item({ type, number, image, title, text, example }: ItemProps) {
  const isBulleted = type === 'bullets'
  return (
    <View>
      {image ? <CachedImage source={{ uri: image }} resizeMode="contain" style={styles.image} /> : null}
      {title ? (
        <TextComponent style={styles.itemTitle}>
          {isBulleted ? '• ' : ''}
          {title}
        </TextComponent>
      ) : null}
      {text ? (
        <View style={styles.text}>
          {!isBulleted && (
            <View style={styles.numberBox}>
              <TextComponent style={styles.number}>{number}</TextComponent>
            </View>
          )}
          <HtmlParser {...ITEM_LOOK} html={isBulleted && !title ? `<ul><li>${text}</li></ul>` : text} />
        </View>
      ) : null}
      {example ? <TextComponent style={styles.example}>{example}</TextComponent> : null}
    </View>
  )
}

const TEXT = { fontSize: dw(20), lineHeight: 1.5 * dw(20) }

const styles = StyleSheet.create({
  column: { paddingHorizontal: dw(25) },
  below: { marginTop: dh(10) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), lineHeight: dw(32) },
  image: { alignSelf: 'center', width: dw(200), height: dw(150), marginTop: dh(35), marginBottom: dh(10) },
  itemTitle: { ...FONT_STYLE.SEMI_BOLD, ...TEXT, marginTop: dh(15) },
  text: { marginTop: dh(10) },
  // A large, pale number behind the text.
  numberBox: { position: 'absolute', left: dw(-20), top: dw(-30), bottom: dw(-30), justifyContent: 'center' },
  number: { ...FONT_STYLE.BOLD, height: dw(139), color: COLORS.DUST_STORM, fontSize: dw(102), lineHeight: dw(139) },
  example: { ...FONT_STYLE.SEMI_BOLD_ITALIC, ...TEXT, marginTop: dh(10), color: COLORS.DARK_AQUA },
})
