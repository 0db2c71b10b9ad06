import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { prefetchPicture } from '@/ui/pictures/prefetch-picture'
import type { StoryItem, SuperStoryItem } from '../state/records'
import { describeUrl } from './content-layout/describe-url'

type Slides = Pick<StoryItem | SuperStoryItem, 'files' | 'preview'>

/** Stories are read in still pictures, so the story's own one stands for a film. */
export const getSlidePictures = ({ files, preview }: Slides) =>
  files.map(file => (describeUrl(file).video ? preview : file))

const loadPicture = (url: string) =>
  downloadAndCacheUrl(url, { inBg: false })
    .then(prefetchPicture)
    .catch(() => undefined)

/** Loads the pictures of all slides, so that each shows without a wait. Never fails. */
export const loadSlides = (story: Slides) => Promise.all(getSlidePictures(story).map(loadPicture))
