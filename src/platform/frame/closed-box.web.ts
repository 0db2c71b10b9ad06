import type { ViewStyle } from 'react-native'

/**
 * Nothing in the box is drawn further than `reach` beyond its edges. For what lies below a finger the page then looks only
 * into the box that is there. Browsers that know no such margin would cut at the edge, and get no closed box.
 */
export const closedBox = (reach: number): ViewStyle | undefined =>
  CSS.supports?.('overflow-clip-margin', '1px')
    ? ({ contain: 'paint', overflowClipMargin: `${reach}px` } as ViewStyle)
    : undefined
