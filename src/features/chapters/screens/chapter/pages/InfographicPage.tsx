import { CachedImage } from '@/ui/pictures/CachedImage'
import { dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import type { PageProps } from './page-props'

/** A page with a single tall picture, which extends up to the progress bar in the header. */
export const InfographicPage = ({ data, animValue }: PageProps<'infographic'>) => (
  <CachedImage isAnimated source={{ uri: data.content.file }} style={[PICTURE, { opacity: animValue }]} />
)

const PICTURE = { width: dw(375), aspectRatio: 75 / 104, marginTop: dw(16) - HEADER_HEIGHT }
