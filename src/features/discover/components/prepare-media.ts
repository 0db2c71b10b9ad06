import { Image } from 'react-native'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { INSIGHT_TYPES } from '../state/constants'
import type { InsightItem } from '../state/records'
import { getPictureFile } from './ContentPicture'

/** On a slow connection the viewer opens without the picture. */
const LONGEST_WAIT = 500

const cachePicture = (url: string) =>
  downloadAndCacheUrl(url, { inBg: false })
    .then(Image.prefetch)
    .catch(() => false)

/** Preloads what the viewer shows first. Only the preview picture of a video is awaited. */
export async function prepareMedia(item: InsightItem) {
  const file = getPictureFile(item)
  if (file) void cachePicture(file)
  if (item.type !== INSIGHT_TYPES.VIDEO || !item.preview) return
  const limit = new Promise(resolve => setTimeout(resolve, LONGEST_WAIT))
  await Promise.race([cachePicture(item.preview), limit])
}
