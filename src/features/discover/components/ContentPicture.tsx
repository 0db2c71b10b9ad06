import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import type { Picture } from '@/ui/pictures/images'
import { INSIGHT_TYPES } from '../state/constants'
import type { InsightItem } from '../state/records'
import { ShimmerPreviewComponent } from './ShimmerPreviewComponent'

const PREVIEW = <ShimmerPreviewComponent />

type Props = {
  /** A URL or a picture of the app. Undefined keeps the placeholder; an empty string shows nothing. */
  source?: string | Picture
  /** What it shows, for screen readers, if no text says so. */
  label?: string
  style?: StyleProp<ViewStyle>
}

/** A picture with a shimmering placeholder while it loads. */
export const ContentPicture = ({ source, label, style }: Props) => (
  <CachedImage
    source={typeof source === 'string' ? { uri: source } : source}
    preview={source === '' ? undefined : PREVIEW}
    accessible={Boolean(label)}
    aria-label={label}
    resizeMode="cover"
    style={style ?? styles.fill}
  />
)

const MEDIA: string[] = [INSIGHT_TYPES.PODCAST, INSIGHT_TYPES.VIDEO]

/** The `file` of a podcast or video isn't a picture. */
export const getPictureFile = ({ type, file }: Pick<InsightItem, 'file'> & { type: string }) =>
  MEDIA.includes(type) ? undefined : file

export const getPicture = (item: InsightItem) => item.preview || getPictureFile(item) || item.carousel_preview || ''

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } })
