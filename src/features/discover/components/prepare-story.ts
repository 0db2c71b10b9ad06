import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { prefetchPicture } from '@/ui/pictures/prefetch-picture'
import type { StoryItem, SuperStoryItem } from '../state/records'
import { describeUrl } from './content-layout/describe-url'

type Slides = Pick<StoryItem | SuperStoryItem, 'files' | 'preview'>

/** Slides are shown as pictures, so the story's preview replaces videos. */
export const getSlidePictures = ({ files, preview }: Slides) =>
  files.map(file => (describeUrl(file).video ? preview : file))

const loadPicture = (url: string) =>
  downloadAndCacheUrl(url, { inBg: false })
    .then(prefetchPicture)
    .catch(() => undefined)

/** Preloads the pictures of all slides. Never rejects. */
export const loadSlides = (story: Slides) => Promise.all(getSlidePictures(story).map(loadPicture))
