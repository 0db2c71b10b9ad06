import { LayoutAnimation } from 'react-native'

/** How a row goes that was deleted. */
export const SHRINK = LayoutAnimation.create(200, 'easeOut', 'scaleY')
