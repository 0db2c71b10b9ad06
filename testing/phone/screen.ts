import { withChildren, type View } from './device/views.ts'

export type Name = string | RegExp

/** Lists the views that can be touched: those of the open dialog, else those of the topmost screen. */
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

/** Compares the accessibility label, the placeholder or the text. */
export const isCalled = (view: View, name: Name) =>
  matches(view.props.accessibilityLabel ?? view.props.placeholder, name) ||
  (TEXT.test(view.kind) && matches(textOf(view), name))

/** Buttons are found by their own name or by a text inside them. */
export const isButton = (view: View, name: Name) =>
  Boolean(view.props.onClick) &&
  !view.props.accessibilityState?.disabled &&
  withChildren(view).some(inner => isCalled(inner, name))

/** Lists all texts and buttons, for error messages. */
export function describe(views: View[]): string {
  const texts = views.filter(({ kind }) => TEXT.test(kind)).map(textOf)
  const buttons = views.filter(({ props }) => props.onClick).map(view => view.props.accessibilityLabel ?? textOf(view))
  const list = (names: string[]) => [...new Set(names)].filter(Boolean).join(' | ')
  return `Texts: ${list(texts)}\nButtons: ${list(buttons)}`
}
