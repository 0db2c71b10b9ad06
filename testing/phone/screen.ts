import { withChildren, type View } from './device/views.ts'

export type Name = string | RegExp

/** What a person can touch: a dialog lies over everything else, and of several screens only the topmost counts. */
export function listVisible(views: View[]): View[] {
  const dialog = findDialog(views)
  return dialog ? withChildren(dialog) : listTopmost(views)
}

export const findDialog = (views: View[]) =>
  views.flatMap(withChildren).findLast(({ kind }) => kind === 'RCTModalHostView')

function listTopmost(views: View[]): View[] {
  const topmost = views.findLast(isShownScreen)
  return views
    .filter(view => !isScreen(view) || view === topmost)
    .filter(({ props }) => props.display !== 'none')
    .flatMap(view => [view, ...listTopmost(view.children)])
}

const isScreen = ({ kind }: View) => kind === 'RNSScreen'
const isShownScreen = (view: View) => isScreen(view) && view.props.activityState !== 0

const TEXT = /^RCTText$|Paragraph$/
export const isField = ({ kind }: View) => /TextInput/.test(kind)

const textOf = (view: View): string =>
  view.kind === 'RCTRawText' ? view.props.text : view.children.map(textOf).join('')

export const matches = (text: string | null | undefined, name: Name) =>
  typeof text === 'string' && (typeof name === 'string' ? text === name : name.test(text))

/** What a screen reader says, or the text itself. */
export const isCalled = (view: View, name: Name) =>
  matches(view.props.accessibilityLabel ?? view.props.placeholder, name) ||
  (TEXT.test(view.kind) && matches(textOf(view), name))

/** A button can also be told by a text that is drawn in it. */
export const isButton = (view: View, name: Name) =>
  Boolean(view.props.onClick) &&
  !view.props.accessibilityState?.disabled &&
  withChildren(view).some(inner => isCalled(inner, name))

/** For messages: all texts, and the names of what can be pressed. */
export function describe(views: View[]): string {
  const texts = views.filter(({ kind }) => TEXT.test(kind)).map(textOf)
  const buttons = views.filter(({ props }) => props.onClick).map(view => view.props.accessibilityLabel ?? textOf(view))
  const list = (names: string[]) => [...new Set(names)].filter(Boolean).join(' | ')
  return `Texts: ${list(texts)}\nButtons: ${list(buttons)}`
}
