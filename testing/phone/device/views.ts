import type { Bridge } from './bridge.ts'

/** A node of React Native's tree of views. Nodes are immutable: an update creates a new one with the same tag. */
export interface View {
  tag: number
  kind: string
  props: Record<string, any>
  children: View[]
  handle: unknown
  /** React Native expects this on every object that it passes to another thread. */
  __serializableRef: true
  /** Tells react-native-reanimated that this is a native object, which it cannot copy. */
  REANIMATED_MAGIC_KEY: true
}

type Dispatch = (handle: unknown, event: string, payload: unknown) => void

export const WINDOW = { width: 390, height: 844 }
export const SAFE_AREA = { insets: { top: 24, right: 0, bottom: 20, left: 0 }, frame: { x: 0, y: 0, ...WINDOW } }

interface Listeners {
  onDraw?: (screen: View[]) => void
  onKeyboard: (isOpen: boolean) => void
}

/** Implements React Native's UI manager: keeps the tree of views, reports their sizes, and sends them touch events. */
export function createViews({ toApp, guard }: Bridge, { onDraw, onKeyboard }: Listeners) {
  let screen: View[] = []
  let focused: View | null = null
  let dispatch: Dispatch = () => {}
  const laidOut = new Set<number>()

  const dispatchTo = (view: View, event: string, payload: object = {}) =>
    dispatch(view.handle, event, toApp({ target: view.tag, ...payload }))

  /** Opens the keyboard for a field, or closes it. */
  function focus(field: View | null) {
    const before = focused
    if (field?.tag === before?.tag) return
    focused = field
    if (before) dispatchTo(before, 'topBlur')
    if (field) dispatchTo(field, 'topFocus')
    if (!before || !field) onKeyboard(field !== null)
  }

  const mixProps = (old: View['props'], changes: View['props'] | null = {}) =>
    Object.fromEntries(Object.entries({ ...old, ...changes }).filter(([, value]) => value !== null))

  /**
   * Views are as wide as the screen unless their style has a number. That is enough for lists to show their first
   * items.
   */
  function layOut() {
    if (focused && !listViews().some(({ tag }) => tag === focused?.tag)) focus(null)
    for (const view of listViews()) {
      const tellsSafeArea = view.kind === 'RNCSafeAreaProvider'
      if (!(view.props.onLayout || tellsSafeArea) || laidOut.has(view.tag)) continue
      laidOut.add(view.tag)
      if (tellsSafeArea) dispatchTo(view, 'topInsetsChange', SAFE_AREA)
      const { width, height } = view.props
      const size = { width: asNumber(width) ?? WINDOW.width, height: asNumber(height) ?? 600 }
      dispatchTo(view, 'topLayout', { layout: { x: 0, y: 0, ...size } })
    }
  }

  const listViews = () => screen.flatMap(withChildren)
  const later = (tell: (...values: any[]) => void, ...values: number[]) => void setTimeout(guard(tell), 0, ...values)
  const none = () => {}

  /** The app's global `nativeFabricUIManager`. */
  const manager = {
    createNode(tag: number, kind: string, _root: number, props: View['props'], handle: unknown): View {
      if (kind === 'LottieAnimationView' && !props.sourceJson) throw new Error('An animation is empty')
      return {
        __serializableRef: true,
        REANIMATED_MAGIC_KEY: true,
        tag,
        kind,
        handle,
        props: mixProps({}, props),
        children: [],
      }
    },
    cloneNode: (view: View) => ({ ...view }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({ ...view, children: [...children] }),
    cloneNodeWithNewProps: (view: View, props: View['props']) => ({ ...view, props: mixProps(view.props, props) }),
    cloneNodeWithNewChildrenAndProps: (view: View, ...changes: any[]) => ({
      ...view,
      props: mixProps(view.props, changes.at(-1)),
      children: changes.length > 1 ? [...changes[0]] : [],
    }),
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => (parent.children.push(child), parent),
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, views: View[]) => {
      screen = views
      onDraw?.(screen)
      setTimeout(guard(layOut), 5)
    },
    registerEventHandler: (handler: Dispatch) => (dispatch = guard(handler) as Dispatch),

    measure: (_view: View, tell: () => void) => later(tell, 0, 0, 390, 100, 0, 0),
    measureInWindow: (_view: View, tell: () => void) => later(tell, 0, 0, 390, 100),
    measureLayout: (_view: View, _other: View, _fail: () => void, tell: () => void) => later(tell, 0, 0, 390, 100),
    getBoundingClientRect: () => [0, 0, 390, 100],
    findShadowNodeByTag_DEPRECATED: () => null,
    compareDocumentPosition: () => 0,
    configureNextLayoutAnimation: none,
    sendAccessibilityEvent: none,
    setNativeProps: none,
    findNodeAtPoint: none,
    setIsJSResponder: none,
    dispatchCommand(view: View, command: string) {
      if (command === 'focus') setTimeout(focus, 0, view)
      if (command === 'blur' && view.tag === focused?.tag) setTimeout(focus, 0, null)
    },

    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  }

  return { manager, dispatchTo, focus, getScreen: () => screen }
}

/** Removes views together with their children. */
export const prune = (views: View[], isKept: (view: View) => boolean): View[] =>
  views.filter(isKept).map(view => ({ ...view, children: prune(view.children, isKept) }))

export const withChildren = (view: View): View[] => [view, ...view.children.flatMap(withChildren)]
const asNumber = (value: unknown) => (typeof value === 'number' ? value : undefined)
