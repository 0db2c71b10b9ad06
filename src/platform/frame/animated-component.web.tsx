import { useCallback, useLayoutEffect, useMemo, useReducer, useRef, type ElementType, type Ref } from 'react'
import AnimatedProps from 'react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps'
import { tellOfNewView } from './film.web'

type Props = { ref?: Ref<unknown> }
type Node = {
  setNativeView: (view: unknown) => void
  __attach: () => void
  __detach: () => void
  __getValue: () => object
  /** Ours: the next one writes the styles now. */
  isReplaced?: boolean
}

/**
 * The bundler takes this for the toolkit's own, which keeps a dozen hooks for each component that can move, most of them
 * for phones, and gives up its element and takes it again whenever it is drawn.
 */
export default function createAnimatedComponent(Component: ElementType) {
  return function AnimatedComponent(props: Props) {
    const { ref } = props
    const [, drawAgain] = useReducer((count: number) => count + 1, 0)
    const node = useMemo(() => new AnimatedProps(props, drawAgain) as Node, [props])
    const view = useRef<unknown>(null)
    const setView = useCallback(
      (newView: unknown) => {
        view.current = newView
        if (typeof ref === 'function') return ref(newView)
        if (ref) ref.current = newView
      },
      [ref],
    )
    useLayoutEffect(() => {
      node.isReplaced = false
      node.setNativeView(view.current)
      node.__attach()
      tellOfNewView()
      return () => {
        node.isReplaced = true
        // Later than the next one begins: a value that nobody listens to would stop.
        queueMicrotask(() => node.__detach())
      }
    }, [node])
    return <Component {...node.__getValue()} ref={setView} />
  }
}
