import type { Edge } from 'react-native-safe-area-context'

/** Which sides of a screen keep clear of what the system draws there. */
export const EDGES_TOP: Edge[] = ['top']
export const EDGES_BOTTOM: Edge[] = ['bottom']
export const EDGES_VERTICAL: Edge[] = ['top', 'bottom']
