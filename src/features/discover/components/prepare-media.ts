import { Image } from 'react-native'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { INSIGHT_TYPES } from '../state/constants'
import type { InsightItem } from '../state/records'

const { VIDEO, PODCAST, QUIZ } = INSIGHT_TYPES
/** Their files are no pictures: sound and film come while they play. */
const WITHOUT_PICTURE_FILE: string[] = [VIDEO, PODCAST, QUIZ]

/** On a slow line the viewer opens without the picture rather than late. */
const LONGEST_WAIT = 500

const cachePicture = (url: string) =>
  downloadAndCacheUrl(url, { inBg: false })
    .then(Image.prefetch)
    .catch(() => false)

/** Loads what the viewer is going to show first. Only a film's still picture is worth a moment's waiting. */
export async function prepareMedia({ type, preview, file }: InsightItem) {
  if (type === VIDEO && preview) {
    const limit = new Promise(resolve => setTimeout(resolve, LONGEST_WAIT))
    await Promise.race([cachePicture(preview), limit])
  } else if (file && !WITHOUT_PICTURE_FILE.includes(type)) void cachePicture(file)
}
