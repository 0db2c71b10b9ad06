import { CachedImage } from '@/ui/pictures/CachedImage'
import { dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import type { PageProps } from './page-props'

/** One tall picture, across the whole page and up to the progress in the header. */
export const InfographicPage = ({ data, animValue }: PageProps<'infographic'>) => (
  <CachedImage isAnimated source={{ uri: data.content.file }} style={[PICTURE, { opacity: animValue }]} />
)

const PICTURE = { width: dw(375), aspectRatio: 75 / 104, marginTop: dw(16) - HEADER_HEIGHT }
