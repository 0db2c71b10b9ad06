import { Image } from 'react-native'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { INSIGHT_TYPES } from '../state/constants'
import type { InsightItem } from '../state/records'

const { VIDEO, PODCAST, QUIZ } = INSIGHT_TYPES
/** The files of these types aren't pictures; audio and video are streamed. */
const WITHOUT_PICTURE_FILE: string[] = [VIDEO, PODCAST, QUIZ]

/** On a slow connection the viewer opens without the picture. */
const LONGEST_WAIT = 500

const cachePicture = (url: string) =>
  downloadAndCacheUrl(url, { inBg: false })
    .then(Image.prefetch)
    .catch(() => false)

/** Preloads what the viewer shows first. Only the preview picture of a video is awaited. */
export async function prepareMedia({ type, preview, file }: InsightItem) {
  if (type === VIDEO && preview) {
    const limit = new Promise(resolve => setTimeout(resolve, LONGEST_WAIT))
    await Promise.race([cachePicture(preview), limit])
  } else if (file && !WITHOUT_PICTURE_FILE.includes(type)) void cachePicture(file)
}
