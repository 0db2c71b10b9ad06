import type { Edge } from 'react-native-safe-area-context'

/** Values for `edges` of `SafeAreaView`. */
export const EDGES_TOP: Edge[] = ['top']
export const EDGES_BOTTOM: Edge[] = ['bottom']
export const EDGES_VERTICAL: Edge[] = ['top', 'bottom']
