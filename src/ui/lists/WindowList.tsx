import { Animated } from 'react-native'

/** A virtualized list whose items all have the same length. */
export const WindowList = Animated.FlatList
