import type { PressableProps } from 'react-native'

type Handlers = Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onPressMove'>

/** On phones a press ends by itself when the finger slides away. */
export const usePressEnd = (handlers: Handlers): Handlers => handlers
