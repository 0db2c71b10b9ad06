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
import { FONT_STYLE, LARGEST_ZOOM } from '@/ui/theme/fonts'

export type HtmlProps = {
  html?: string
  baseFontStyle?: MixedStyleDeclaration
  /** By tag, laid over the common ones property by property. */
  tagsStyles?: MixedStyleRecord
  /** What the `style` attributes inside the HTML may not set, besides the font. */
  ignoredStyles?: CSSPropertyNameList
  /** Dropped with everything in them, besides tables. */
  ignoredTags?: string[]
  renderers?: CustomTagRendererRecord
  dangerouslyDisableWhitespaceCollapsing?: boolean
}

/**
 * Shows HTML of the server as views and texts of the app; nothing in it can run. The text is read anew whenever one of
 * the properties is another object, so keep them outside of the component that passes them.
 */
export const HtmlRenderer = memo(function HtmlRenderer(props: HtmlProps) {
  const { html = '', baseFontStyle, tagsStyles, ignoredStyles, ignoredTags } = props
  const source = useMemo(() => ({ html: html.replace(USELESS_DECLARATIONS, '') }), [html])
  const baseStyle = useMemo(() => ({ ...BASE_STYLE, ...baseFontStyle }), [baseFontStyle])
  const allTagsStyles = useMemo(() => layOver(TAGS_STYLES, tagsStyles), [tagsStyles])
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

/** The editor in which articles are written leaves them behind, and they would draw lines where there are none. */
const USELESS_DECLARATIONS = /text-decoration-(thickness|style|color): initial;/g
const TABLE_TAGS = ['table', 'thead', 'tbody', 'tr', 'td', 'th']

const FONTS = Object.values(FONT_STYLE).map(({ fontFamily }) => fontFamily)

/** Each cut is a family of its own, which the system must not thicken or slant once more. */
const cut = (name: keyof typeof FONT_STYLE) =>
  ({ ...FONT_STYLE[name], fontWeight: 'normal', fontStyle: 'normal' }) as const

const BASE_STYLE = { ...FONT_STYLE.REGULAR, color: COLORS.BLACK, fontSize: dw(15), lineHeight: dw(22.05) }

const HEADING: MixedStyleDeclaration = {
  ...cut('SEMI_BOLD'),
  marginTop: 0,
  marginBottom: dh(15),
  color: COLORS.BLACK,
  fontSize: dw(18),
  lineHeight: dw(20.85),
}
const LIST: MixedStyleDeclaration = { marginTop: 0, marginBottom: dh(15), paddingLeft: 0 }

const TAGS_STYLES: MixedStyleRecord = {
  ...Object.fromEntries(['h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map(tag => [tag, HEADING])),
  p: { ...cut('REGULAR'), marginTop: 0, marginBottom: dh(15) },
  ul: LIST,
  ol: LIST,
  li: { marginBottom: 0 },
  b: cut('SEMI_BOLD'),
  strong: cut('SEMI_BOLD'),
  i: cut('ITALIC'),
  em: cut('ITALIC'),
  a: { color: COLORS.BLUE_GREEN, textDecorationColor: COLORS.BLUE_GREEN },
}

const layOver = (common: MixedStyleRecord, own: MixedStyleRecord = {}): MixedStyleRecord => ({
  ...common,
  ...Object.fromEntries(Object.entries(own).map(([tag, style]) => [tag, { ...common[tag], ...style }])),
})

const BOLD_TAGS = /^(b|strong|h[1-6])$/
const ITALIC_TAGS = /^(i|em)$/
const BOLD_ITALIC = 'bold-italic'
const CLASSES_STYLES = { [BOLD_ITALIC]: cut('SEMI_BOLD_ITALIC') }

const isInside = (element: Element, tags: RegExp): boolean => {
  const parent = element.parent as Element | null
  return Boolean(parent) && (tags.test(parent!.name) || isInside(parent!, tags))
}

/** A tag knows one font only, and words that are both bold and slanted need their own. */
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

const TEXT_PROPS = { maxFontSizeMultiplier: LARGEST_ZOOM }
