import { Animated } from 'react-native'

/** A long list that draws only what is in sight and near it. All its items have the same length. */
export const WindowList = Animated.FlatList
