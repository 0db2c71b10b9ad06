import { createBoxShadowValue, createTextShadowValue } from 'react-native-web/dist/exports/StyleSheet/preprocess'
import { SYSTEM_FONT } from './element.web'

export type Style = Record<string, unknown>
/** A style in the page's own words. */
export type PageStyle = Record<string, string | number>

const sidesOf = (box: string) => ({
  [box]: [`${box}Vertical`, `${box}Horizontal`],
  [`${box}Vertical`]: [`${box}Top`, `${box}Bottom`],
  [`${box}Horizontal`]: [`${box}Start`, `${box}End`],
  [`${box}Start`]: [`${box}Left`],
  [`${box}End`]: [`${box}Right`],
})
const edgesOf = (look: string) => ['Top', 'Right', 'Bottom', 'Left'].map(edge => `border${edge}${look}`)

/** What a name stands for. */
const PARTS: Record<string, string[] | undefined> = {
  ...sidesOf('margin'),
  ...sidesOf('padding'),
  inset: ['top', 'bottom', 'start', 'end'],
  start: ['left'],
  end: ['right'],
  borderWidth: edgesOf('Width'),
  borderColor: edgesOf('Color'),
  borderStyle: edgesOf('Style'),
  borderRadius: ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'].map(corner => `border${corner}Radius`),
  overflow: ['overflowX', 'overflowY'],
  gap: ['rowGap', 'columnGap'],
  textAlignVertical: ['verticalAlign'],
  writingDirection: ['direction'],
  // Safari knows it under this name only, and the others know it too.
  userSelect: ['WebkitUserSelect'],
}

const PLAIN_NUMBERS = new Set(
  'opacity zIndex flexGrow flexShrink fontWeight aspectRatio order scale scaleX scaleY WebkitLineClamp'.split(' '),
)
/** Pictures and phones care for these. */
const NOT_OF_THE_PAGE = new Set(['resizeMode', 'tintColor', 'overlayColor', 'elevation'])

const addUnit = (name: string, value: unknown) =>
  typeof value === 'number' && !PLAIN_NUMBERS.has(name) ? `${value}px` : (value as string | number)

const joinSteps = (steps: Style[]) =>
  steps
    .flatMap(step => Object.entries(step))
    .map(([name, value]) => `${name}(${Array.isArray(value) ? value.join() : addUnit(name, value)})`)
    .join(' ')

const findFont = (value: unknown) => String(value).replace(/\bSystem\b/, SYSTEM_FONT)

/** Says in the page's words what a style of the toolkit means. Of a part and the whole the part counts, in any order. */
export function toPageStyle(style: Style): PageStyle {
  const page: PageStyle = {}

  function write(name: string, value: unknown) {
    const parts = PARTS[name]
    if (parts) for (const part of parts) style[part] ?? write(part, value)
    else if (name === 'flex' && typeof value === 'number') writeFlex(value)
    else if (name === 'transform' && Array.isArray(value)) page.transform = joinSteps(value)
    else if (name === 'font' || name === 'fontFamily') page[name] = findFont(value)
    else page[name] = addUnit(name, value)
  }

  function writeFlex(share: number) {
    style.flexGrow ?? write('flexGrow', Math.max(share, 0))
    style.flexShrink ?? write('flexShrink', 1)
    style.flexBasis ?? write('flexBasis', share < 0 ? 'auto' : '0%')
  }

  for (const name in style) {
    if (style[name] == null || NOT_OF_THE_PAGE.has(name)) continue
    if (name.startsWith('shadow')) page.boxShadow = createBoxShadowValue(style)
    else if (name.startsWith('textShadow')) page.textShadow = createTextShadowValue(style)
    else write(name, style[name])
  }
  return page
}
