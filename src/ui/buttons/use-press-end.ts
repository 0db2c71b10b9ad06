import type { GestureResponderEvent, PressableProps } from 'react-native'

type Handlers = Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onPressMove'>

/** On phones React Native ends a press when the finger slides away. */
export const usePressEnd = (handlers: Handlers): Handlers => handlers

/** On phones such a press has ended before. */
export const isReleasedOutside = (_event: GestureResponderEvent) => false
