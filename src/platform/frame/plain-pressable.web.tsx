import { useEffect, useRef, useState, type ReactNode, type Ref, type SyntheticEvent } from 'react'
import { StyleSheet, View, type PressableProps, type ViewProps, type ViewStyle } from 'react-native'
import PressResponder from 'react-native-web/dist/modules/usePressEvents/PressResponder'
import { addNode, attachListeners, removeNode } from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem'

type PageEvent = SyntheticEvent<HTMLElement>
type TouchEvent = { currentTarget: HTMLElement; nativeEvent: { pageX: number; pageY: number } }
type Press = {
  configure: (config: object) => void
  reset: () => void
  getEventHandlers: () => Record<'onClick' | 'onKeyDown' | 'onContextMenu', (event: PageEvent) => void> &
    Record<'onResponderMove' | 'onResponderTerminate', (event: TouchEvent) => void>
}
type Props = Omit<PressableProps, 'children'> & {
  ref?: Ref<View>
  children?: ReactNode
  delayPressIn?: number
  delayPressOut?: number
}

/**
 * The bundler takes this for every `Pressable` in a browser. The toolkit's own joins its gestures as soon as it is drawn
 * and watches hover and focus, with thirty hooks in three components. This one joins when a finger or a key comes down.
 */
export default function Pressable(props: Props) {
  const { delayLongPress, delayPressIn, delayPressOut, onLongPress, onPress, onPressIn, onPressOut, ...others } = props
  const { disabled, style, tabIndex = disabled ? -1 : 0, ...rest } = others
  const [pressed, setPressed] = useState(false)
  const config = {
    ...{ disabled, delayLongPress, delayPressStart: delayPressIn, delayPressEnd: delayPressOut },
    ...{ onLongPress, onPress, onPressStart: onPressIn, onPressEnd: onPressOut, onPressChange: setPressed },
  }
  const press = useRef<Press>(null)
  useEffect(() => press.current?.configure(config))
  useEffect(
    () => () => {
      if (!press.current) return
      press.current.reset()
      removeNode(press.current)
    },
    [],
  )

  const getHandlers = () => (press.current ??= new PressResponder(config) as Press).getEventHandlers()
  const join = ({ currentTarget }: PageEvent) => {
    const handlers = endWhenAway(getHandlers())
    addNode(press.current, currentTarget, handlers)
    attachListeners()
  }
  const handlers = {
    onTouchStart: join,
    onMouseDown: join,
    onClick: (event: PageEvent) => getHandlers().onClick(event),
    onKeyDown: (event: PageEvent) => getHandlers().onKeyDown(event),
    onContextMenu: (event: PageEvent) => getHandlers().onContextMenu(event),
  }
  return (
    <View
      {...(rest as ViewProps)}
      {...(handlers as object)}
      aria-disabled={disabled ?? undefined}
      tabIndex={tabIndex}
      style={[disabled ? styles.disabled : styles.active, typeof style === 'function' ? style({ pressed }) : style]}
    />
  )
}

/** As on phones, where a finger may leave by so much and still presses. */
const isAway = ({ currentTarget, nativeEvent: { pageX, pageY } }: TouchEvent) => {
  const { left, right, top, bottom } = currentTarget.getBoundingClientRect()
  return pageX < left - 20 || pageX > right + 20 || pageY < top - 20 || pageY > bottom + 30
}

/** The toolkit's press goes on wherever the finger slides to. */
function endWhenAway(handlers: ReturnType<Press['getEventHandlers']>) {
  const { onResponderMove, onResponderTerminate } = handlers
  let hasEnded = false
  const end = (event: TouchEvent) => {
    if (!hasEnded) onResponderTerminate(event)
    hasEnded = true
  }
  return {
    ...handlers,
    onResponderMove: (event: TouchEvent) => (isAway(event) ? end(event) : hasEnded || onResponderMove(event)),
    onResponderTerminate: end,
  }
}

const styles = StyleSheet.create({
  active: { cursor: 'pointer', touchAction: 'manipulation' } as unknown as ViewStyle,
  disabled: { pointerEvents: 'box-none' },
})
