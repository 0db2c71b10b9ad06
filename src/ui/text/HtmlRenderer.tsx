import RenderHTML, {
  defaultListStyleSpecs,
  type CSSPropertyNameList,
  type CustomTagRendererRecord,
  type DomVisitorCallbacks,
  type Element,
  type ListStyleSpec,
  type MixedStyleDeclaration,
  type MixedStyleRecord,
} from '@native-html/render'
import { memo, useMemo } from 'react'
import { View } from 'react-native'
import { openLink } from '@/platform/links/links'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, WINDOW } from '@/ui/theme/dimensions'
import { FONT_STYLE, LARGEST_READING_ZOOM } from '@/ui/theme/fonts'

export type HtmlProps = {
  html?: string
  baseFontStyle?: MixedStyleDeclaration
  /** Styles by tag, merged with the app's own. */
  tagsStyles?: MixedStyleRecord
  /** Properties that are ignored in `style` attributes, in addition to the font. */
  ignoredStyles?: CSSPropertyNameList
  /** Tags that are removed with their content, in addition to tables. */
  ignoredTags?: string[]
  renderers?: CustomTagRendererRecord
  dangerouslyDisableWhitespaceCollapsing?: boolean
}

/**
 * Renders HTML from the server as native views, so no script in it can run. The HTML is parsed again whenever a
 * property gets another reference, so define objects outside of the component that passes them.
 */
export const HtmlRenderer = memo(function HtmlRenderer(props: HtmlProps) {
  const { html = '', baseFontStyle, tagsStyles, ignoredStyles, ignoredTags } = props
  const source = useMemo(() => ({ html: html.replace(USELESS_DECLARATIONS, '') }), [html])
  const baseStyle = useMemo(() => ({ ...BASE_STYLE, ...baseFontStyle }), [baseFontStyle])
  const allTagsStyles = useMemo(() => mergeChanges(TAGS_STYLES, tagsStyles), [tagsStyles])
  const droppedStyles = useMemo(() => ['fontFamily' as const, ...(ignoredStyles ?? [])], [ignoredStyles])
  const droppedTags = useMemo(() => [...TABLE_TAGS, ...(ignoredTags ?? [])], [ignoredTags])

  if (!source.html) return null
  return (
    <RenderHTML
      source={source}
      contentWidth={WINDOW.width}
      baseStyle={baseStyle}
      tagsStyles={allTagsStyles}
      classesStyles={CLASSES_STYLES}
      systemFonts={FONTS}
      ignoredStyles={droppedStyles}
      ignoredDomTags={droppedTags}
      domVisitors={DOM_VISITORS}
      renderers={props.renderers}
      renderersProps={RENDERERS_PROPS}
      customListStyleSpecs={LIST_STYLES}
      defaultTextProps={TEXT_PROPS}
      dangerouslyDisableWhitespaceCollapsing={props.dangerouslyDisableWhitespaceCollapsing}
      enableExperimentalBRCollapsing
      enableExperimentalGhostLinesPrevention
      enableExperimentalMarginCollapsing
    />
  )
})

/** The articles' editor adds these declarations, which would underline texts by mistake. */
const USELESS_DECLARATIONS = /text-decoration-(thickness|style|color): initial;/g
const TABLE_TAGS = ['table', 'thead', 'tbody', 'tr', 'td', 'th']

const FONTS = Object.values(FONT_STYLE).map(({ fontFamily }) => fontFamily)

/** Each font has its own family, so the tag's weight and style have to be reset. */
const font = (name: keyof typeof FONT_STYLE) =>
  ({ ...FONT_STYLE[name], fontWeight: 'normal', fontStyle: 'normal' }) as const

const BASE_STYLE = { ...FONT_STYLE.REGULAR, color: COLORS.BLACK, fontSize: dw(15), lineHeight: dw(22.05) }

const HEADING: MixedStyleDeclaration = {
  ...font('SEMI_BOLD'),
  marginTop: 0,
  marginBottom: dh(15),
  color: COLORS.BLACK,
  fontSize: dw(18),
  lineHeight: dw(20.85),
}
const LIST: MixedStyleDeclaration = { marginTop: 0, marginBottom: dh(15), paddingLeft: 0 }

const TAGS_STYLES: MixedStyleRecord = {
  ...Object.fromEntries(['h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map(tag => [tag, HEADING])),
  p: { ...font('REGULAR'), marginTop: 0, marginBottom: dh(15) },
  ul: LIST,
  ol: LIST,
  li: { marginBottom: 0 },
  b: font('SEMI_BOLD'),
  strong: font('SEMI_BOLD'),
  i: font('ITALIC'),
  em: font('ITALIC'),
  a: { color: COLORS.BLUE_GREEN, textDecorationColor: COLORS.BLUE_GREEN },
}

const mergeChanges = (common: MixedStyleRecord, own: MixedStyleRecord = {}): MixedStyleRecord => ({
  ...common,
  ...Object.fromEntries(Object.entries(own).map(([tag, style]) => [tag, { ...common[tag], ...style }])),
})

const BOLD_TAGS = /^(b|strong|h[1-6])$/
const ITALIC_TAGS = /^(i|em)$/
const BOLD_ITALIC = 'bold-italic'
const CLASSES_STYLES = { [BOLD_ITALIC]: font('SEMI_BOLD_ITALIC') }

const isInside = (element: Element, tags: RegExp): boolean => {
  const parent = element.parent as Element | null
  return Boolean(parent) && (tags.test(parent!.name) || isInside(parent!, tags))
}

/**
 * Styles by tag cannot combine bold and italic, which need a font of their own: this marks such elements by a class.
 */
const DOM_VISITORS: DomVisitorCallbacks = {
  onElement(element) {
    const outer = BOLD_TAGS.test(element.name) ? ITALIC_TAGS : ITALIC_TAGS.test(element.name) ? BOLD_TAGS : null
    if (outer && isInside(element, outer)) element.attribs.class = BOLD_ITALIC
  },
}

const RENDERERS_PROPS = {
  a: { onPress: (_event: unknown, address: string) => void openLink(address) },
  ul: { enableDynamicMarkerBoxWidth: true },
  ol: { enableDynamicMarkerBoxWidth: true, markerTextStyle: { color: COLORS.DUSTY_ORANGE } },
}

const DOT = dw(6)
const Dot = ({ lineHeight }: { lineHeight: number }) => (
  <View
    style={{
      width: DOT,
      height: DOT,
      marginTop: (lineHeight - DOT) / 2,
      marginRight: dw(5),
      borderRadius: DOT / 2,
      backgroundColor: COLORS.FADED_ORANGE,
    }}
  />
)
const DOTS: ListStyleSpec = {
  type: 'unitary',
  counterStyleRenderer: defaultListStyleSpecs.disc.counterStyleRenderer,
  Component: Dot,
}
const LIST_STYLES = { disc: DOTS, circle: DOTS, square: DOTS }

const TEXT_PROPS = { maxFontSizeMultiplier: LARGEST_READING_ZOOM }
