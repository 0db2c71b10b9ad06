import { LayoutAnimation } from 'react-native'

/** The layout animation for a deleted row. */
export const SHRINK = LayoutAnimation.create(200, 'easeOut', 'scaleY')
