import { toPageStyle, type PageStyle, type Style } from './page-style.web'

const names = new Map<string, string>()
let sheet: CSSStyleSheet | null
let ruleCount = 0

/** Adds rules to the page, once for the same ones, and returns the name that stands where they say "&". */
function addRules(rules: string[]): string {
  const key = rules.join('')
  let name = names.get(key)
  if (name) return name
  name = `s${names.size}`
  names.set(key, name)
  sheet ??= document.head.appendChild(document.createElement('style')).sheet
  for (const rule of rules) sheet?.insertRule(rule.replace('&', name), ruleCount++)
  return name
}

const hyphenate = (name: string) => name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)

const writeBlock = (style: PageStyle) =>
  `{${Object.entries(style)
    .map(([name, value]) => `${hyphenate(name)}:${value}`)
    .join(';')}}`

function addKeyframes(frames: Record<string, Style>) {
  const steps = Object.entries(frames).map(([place, style]) => place + writeBlock(toPageStyle(style)))
  return addRules([`@keyframes &{${steps.join('')}}`])
}

/** A class of the page that looks like the style. With `isWeak` any other class outdoes it. */
export function addClass({ animationKeyframes, ...others }: Style, isWeak?: boolean): string {
  const style = toPageStyle(others)
  const frames = [animationKeyframes ?? []].flat() as Record<string, Style>[]
  if (frames.length) style.animationName = frames.map(addKeyframes).join()
  const rules = [(isWeak ? ':where(.&)' : '.&') + writeBlock(style)]
  const { pointerEvents, placeholderTextColor, scrollbarWidth } = style
  if (pointerEvents === 'box-none') rules.push('.&{pointer-events:none}', ':where(.&)>*{pointer-events:auto}')
  if (pointerEvents === 'box-only') rules.push('.&{pointer-events:auto}', ':where(.&)>*{pointer-events:none}')
  if (placeholderTextColor) rules.push(`.&::placeholder{color:${placeholderTextColor};opacity:1}`)
  if (scrollbarWidth === 'none') rules.push('.&::-webkit-scrollbar{display:none}')
  return addRules(rules)
}

/** The toolkit asks for its sheet before it draws. This one comes with the first rule. */
export function createSheet(): void {}
