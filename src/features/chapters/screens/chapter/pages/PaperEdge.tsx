import { Image, StyleSheet } from 'react-native'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'

const PAPER_EDGE = require('../paper-edge.webp') as Picture

/** Blends the bottom of a large picture into the page's background. */
export const PaperEdge = () => <Image source={PAPER_EDGE} style={styles.edge} />

const styles = StyleSheet.create({
  // One unit lower, otherwise a thin line of the picture stays visible.
  edge: { position: 'absolute', left: 0, bottom: -1, width: dw(375), height: dw(26) },
})
