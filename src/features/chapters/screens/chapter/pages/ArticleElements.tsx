/*
 * Renders the elements of an article page. Element finds the component for an element's type in
 * the table at the end and passes it the content and whether it comes first. The components leave
 * out parts that have no value, and texts in HTML go through HtmlParser with one of three shared
 * looks. Sizes are scaled with dw and dh.
 */
import { memo, type ComponentProps, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import type { ArticleElement, ListFields, ListItem } from '@/features/courses/state/page-records'
import { CachedImage } from '@/ui/pictures/CachedImage'
import type { Picture } from '@/ui/pictures/images'
import { HtmlParser } from '@/ui/text/HtmlParser'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { PaperEdge } from './PaperEdge'

/**
 * Picks the member of the union for each type name, so Elements['image']['content'] has exactly
 * the fields of an image.
 */
type Elements = { [Type in ArticleElement['type']]: Extract<ArticleElement, { type: Type }> }

/**
 * Without an argument it covers the fields of any element, which Element needs because it learns
 * the type only at run time.
 */
type ElementProps<Type extends ArticleElement['type'] = ArticleElement['type']> = {
  fields: Elements[Type]['content']
  /** The first element of the page has no top margin. */
  isFirst: boolean
}

type Props = { element: ArticleElement; isFirst: boolean }

/** One element of an article. Types that this version of the app doesn't know are left out. */
export const Element = memo(function Element({ element, isFirst }: Props) {
  // The cast adds undefined because the type comes from course data and may have no entry in the
  // table. Without it the check below would look needless to the compiler.
  const Shown = ELEMENT_COMPONENTS[element.type] as ComponentType<ElementProps> | undefined
  return Shown ? <Shown fields={element.content} isFirst={isFirst} /> : null
})

type HtmlLook = Partial<ComponentProps<typeof HtmlParser>>

/** Ignores font sizes and backgrounds from the course editor. */
const ignoredStyles: HtmlLook['ignoredStyles'] = ['fontSize', 'backgroundColor']

const SIZE = dw(20)
/**
 * The space is above the paragraph only, so the gap between two paragraphs is dh(10) and not a sum
 * of two margins.
 */
const paragraph = { ...FONT_STYLE.REGULAR, marginTop: dh(10), marginBottom: 0 }

const TEXT_LOOK: HtmlLook = {
  ignoredStyles,
  baseFontStyle: { fontSize: SIZE, lineHeight: 1.5 * SIZE },
  tagsStyles: { p: paragraph },
}

/** For texts on cards. */
const CARD_LOOK: HtmlLook = { ...TEXT_LOOK, baseFontStyle: { fontSize: SIZE, lineHeight: 1.6 * SIZE } }

/**
 * The spread is shallow, so this tagsStyles replaces the one from TEXT_LOOK as a whole and has to
 * repeat the paragraph. Its top margin goes, as the box around an item's text already has one.
 */
const ITEM_LOOK: HtmlLook = {
  ...TEXT_LOOK,
  tagsStyles: {
    p: { ...paragraph, marginTop: 0 },
    li: { marginBottom: 0 },
    ul: { marginBottom: 0, paddingLeft: dw(3) },
  },
}

const TitleElement = ({ fields: { text, style, align }, isFirst }: ElementProps<'title'>) => (
  <TextComponent
    role="heading"
    style={[titleStyles.column, !isFirst && titleStyles.below, titleStyles[style], { textAlign: align }]}
  >
    {text}
  </TextComponent>
)

/**
 * The keys title and subtitle are looked up by the style field of the content, so they have to
 * match its values.
 */
const titleStyles = StyleSheet.create({
  column: { marginHorizontal: dw(25) },
  below: { marginTop: dh(10) },
  title: {
    ...FONT_STYLE.BOLD,
    color: COLORS.DARK_AQUA,
    fontSize: dw(28),
    lineHeight: dw(36),
    letterSpacing: dw(-0.72),
  },
  subtitle: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), lineHeight: dw(32) },
})

/**
 * For the first element, dh(-10) on the box and dh(10) on its first paragraph add up to 0.
 */
const TextElement = ({ fields: { text }, isFirst }: ElementProps<'text'>) => (
  <View style={[textStyles.column, isFirst && textStyles.first]}>
    <HtmlParser {...TEXT_LOOK} html={text} />
  </View>
)

const textStyles = StyleSheet.create({
  column: { marginHorizontal: dw(25) },
  // Compensates for the top margin of the first paragraph.
  first: { marginTop: dh(-10) },
})

/**
 * A lead picture spans the screen and ends in a paper edge. Other pictures get rounded corners and
 * the box named by their size field.
 */
function ImageElement({ fields: { file, size, type }, isFirst }: ElementProps<'image'>) {
  const isLead = type === 'lead'
  // A lead picture at the top slides up behind the header. Another picture at the top gets no
  // extra margin, and one further down gets dh(15).
  const place = isFirst ? isLead && imageStyles.underHeader : imageStyles.below
  return (
    <View style={[imageStyles.image, isLead ? imageStyles.lead : [imageStyles.inline, imageStyles[size]], place]}>
      <CachedImage source={{ uri: file }} resizeMode="contain" style={imageStyles.fill} />
      {isLead && <PaperEdge />}
    </View>
  )
}

/**
 * The keys large, medium and small are the values of the size field. A lead height of 326.7 is
 * rounded up to 327.
 */
const imageStyles = StyleSheet.create({
  image: { alignSelf: 'center', marginBottom: dh(5) },
  // In whole units, otherwise rounding may leave a line of the page beside the picture.
  lead: { width: dw(375), height: Math.ceil(dw(350)) },
  inline: { overflow: 'hidden', borderRadius: dw(15) },
  large: { width: dw(255), height: dw(185) },
  medium: { width: dw(200), height: dw(150) },
  small: { width: dw(130), height: dw(110) },
  fill: { flex: 1 },
  underHeader: { marginTop: -HEADER_HEIGHT - HEADER_OFFSET },
  below: { marginTop: dh(15) },
})

/** Types with a default title and icon. */
const HEADS: Partial<Record<string, { icon: Picture; title: string }>> = {
  example: { icon: require('../example.png'), title: 'CHAPTER.ARTICLE.HIGHLIGHT.EXAMPLE' },
  tip: { icon: require('../tip.png'), title: 'CHAPTER.ARTICLE.HIGHLIGHT.TIP' },
}

/** A highlighted card: a tip, an example, or one with its own title. */
function HighLightElement({ fields, isFirst }: ElementProps<'highlight'>) {
  // Undefined for types without defaults; such a card shows just the icon and title from its own
  // content.
  const head = HEADS[fields.type]
  // An icon from the content wins over the default one. An empty address counts as none.
  const icon = fields.icon ? { uri: fields.icon } : head?.icon
  // An empty title also falls back to the default. If there is neither a title nor an icon, the
  // whole head row is left out, so it adds no height.
  const title = fields.title || (head && t(head.title))
  return (
    <View
      style={[
        highlightStyles.card,
        !isFirst && highlightStyles.below,
        fields.colour ? { backgroundColor: fields.colour } : null,
      ]}
    >
      {icon || title ? (
        <View style={highlightStyles.head}>
          {icon ? <CachedImage source={icon} resizeMode="contain" style={highlightStyles.icon} /> : null}
          {title ? (
            <TextComponent role="heading" style={highlightStyles.title}>
              {title}
            </TextComponent>
          ) : null}
        </View>
      ) : null}
      <HtmlParser {...CARD_LOOK} html={fields.text} />
    </View>
  )
}

/**
 * White is the default; a colour from the content comes later in the style list and replaces it.
 */
const highlightStyles = StyleSheet.create({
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

/**
 * Items have no id of their own, so the index serves as key. The shown number starts at 1.
 */
const ListElement = ({ fields: { title, type, items }, isFirst }: ElementProps<'list'>) => (
  <View style={[listStyles.column, !isFirst && listStyles.below]}>
    {title ? (
      <TextComponent role="heading" style={listStyles.title}>
        {title}
      </TextComponent>
    ) : null}
    {items.map((item, index) => (
      <Item key={index} {...item} type={type} number={index + 1} />
    ))}
  </View>
)

type ItemProps = ListItem & { type: ListFields['type']; number: number }

/**
 * Image, title, text and example are independent, and an item may have any of them. The large
 * number belongs to the text, so a numbered item without text shows none.
 */
function Item({ type, number, image, title, text, example }: ItemProps) {
  // A bullet appears once per item. With a title it stands before the title and the text stays
  // plain. Without one, the text 'Tea' becomes a list with a single entry, and the parser draws
  // the bullet.
  const isBulleted = type === 'bullets'
  return (
    <View>
      {image ? <CachedImage source={{ uri: image }} resizeMode="contain" style={listStyles.image} /> : null}
      {title ? (
        <TextComponent style={listStyles.itemTitle}>
          {isBulleted ? '• ' : ''}
          {title}
        </TextComponent>
      ) : null}
      {text ? (
        <View style={listStyles.text}>
          {!isBulleted && (
            <View style={listStyles.numberBox}>
              <TextComponent style={listStyles.number}>{number}</TextComponent>
            </View>
          )}
          <HtmlParser {...ITEM_LOOK} html={isBulleted && !title ? `<ul><li>${text}</li></ul>` : text} />
        </View>
      ) : null}
      {example ? <TextComponent style={listStyles.example}>{example}</TextComponent> : null}
    </View>
  )
}

/**
 * Shared by the title and the example of an item, to match the size and line height of the HTML
 * text between them.
 */
const TEXT = { fontSize: dw(20), lineHeight: 1.5 * dw(20) }

/**
 * The number is positioned absolutely, so it takes no room. Its box reaches dw(30) beyond the text
 * at the top and bottom, which keeps the tall digit centred even on a single line.
 */
const listStyles = StyleSheet.create({
  column: { paddingHorizontal: dw(25) },
  below: { marginTop: dh(10) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), lineHeight: dw(32) },
  image: {
    alignSelf: 'center',
    width: dw(200),
    height: dw(150),
    marginTop: dh(35),
    marginBottom: dh(10),
    borderRadius: dw(15),
  },
  itemTitle: { ...FONT_STYLE.SEMI_BOLD, ...TEXT, marginTop: dh(15) },
  text: { marginTop: dh(10) },
  // A large, pale number behind the text.
  numberBox: { position: 'absolute', left: dw(-20), top: dw(-30), bottom: dw(-30), justifyContent: 'center' },
  number: { ...FONT_STYLE.BOLD, height: dw(139), color: COLORS.DUST_STORM, fontSize: dw(102), lineHeight: dw(139) },
  example: { ...FONT_STYLE.SEMI_BOLD_ITALIC, ...TEXT, marginTop: dh(10), color: COLORS.DARK_AQUA },
})

/**
 * The mapped type makes the compiler ask for a component for each known element type, with
 * matching fields. The table stands below the components because those written as constants must
 * exist when it is built; Element reads it later, while rendering.
 */
const ELEMENT_COMPONENTS: { [Type in ArticleElement['type']]: ComponentType<ElementProps<Type>> } = {
  image: ImageElement,
  title: TitleElement,
  text: TextElement,
  highlight: HighLightElement,
  list: ListElement,
}
