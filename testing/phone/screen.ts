import { withChildren, type View } from './device/views.ts'

export type Name = string | RegExp

/** What a person can touch: of several screens over each other only the topmost. */
export function listVisible(views: View[]): View[] {
  const topmost = views.findLast(isShownScreen)
  return views
    .filter(view => !isScreen(view) || view === topmost)
    .filter(({ props }) => props.display !== 'none')
    .flatMap(view => [view, ...listVisible(view.children)])
}

const isScreen = ({ kind }: View) => kind === 'RNSScreen'
const isShownScreen = (view: View) => isScreen(view) && view.props.activityState !== 0

const TEXT = /^RCTText$|Paragraph$/
export const isField = ({ kind }: View) => /TextInput/.test(kind)
export const isPressable = ({ props }: View) => Boolean(props.onClick)
export const isDisabled = ({ props }: View) => Boolean(props.accessibilityState?.disabled)

const textOf = (view: View): string =>
  view.kind === 'RCTRawText' ? view.props.text : view.children.map(textOf).join('')

const matches = (text: string | undefined, name: Name) =>
  text !== undefined && (typeof name === 'string' ? text === name : name.test(text))

/** The name that a screen reader says, or a text that is drawn in it. */
export const isCalled = (view: View, name: Name) =>
  matches(view.props.accessibilityLabel ?? view.props.placeholder, name) ||
  withChildren(view).some(inner => TEXT.test(inner.kind) && matches(textOf(inner), name))

/** For messages: all texts, and the names of what can be pressed. */
export function describe(views: View[]): string {
  const texts = views.filter(({ kind }) => TEXT.test(kind)).map(textOf)
  const buttons = views.filter(isPressable).map(view => view.props.accessibilityLabel ?? textOf(view))
  const list = (names: string[]) => [...new Set(names)].filter(Boolean).join(' | ')
  return `Texts: ${list(texts)}\nButtons: ${list(buttons)}`
}
