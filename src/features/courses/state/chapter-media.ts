import type { AppThunk } from '@/app/store/state'
import { CACHED_LOCATIONS, downloadAndCacheUrl, type DownloadOptions } from '@/core/files/cache-manager'
import { preloadPicture } from '@/platform/files/preload'
import { STATUS_LOADING_CHAPTER } from './constants'
import type { ArticleElement, CoursePage } from './page-records'
import type { CourseChapter } from './records'
import { getChaptersStatus, setStatusChapter } from './slice'

const { IMAGES, AUDIO, VIDEO, ANIMATIONS, SOUNDS } = CACHED_LOCATIONS

type File<Address = string> = { url: Address } & DownloadOptions

const picture = (url?: string) => ({ url, cacheLocation: IMAGES })

function getFilesFromCourseArticle(elements: ArticleElement[]) {
  return elements.flatMap(({ type, content }) => {
    if (type === 'image') return [picture(content.file)]
    if (type === 'list') return content.items.map(({ image }) => picture(image))
    return type === 'highlight' ? [picture(content.icon)] : []
  })
}

/** The files that a page can have. Those that it lacks have no address. */
function getFilesFromPage(page: CoursePage): File<string | null | undefined>[] {
  switch (page.type) {
    case 'course_article':
      return getFilesFromCourseArticle(page.content)
    case 'animation': {
      const { url, audio, sound } = page.content
      return [
        { url, cacheLocation: ANIMATIONS },
        // Not in the background, because the page plays it as soon as it opens.
        { url: audio, cacheLocation: AUDIO, inBg: false },
        { url: sound, cacheLocation: SOUNDS },
      ]
    }
    case 'video':
      return [picture(page.content.preview), { url: page.content.file, cacheLocation: VIDEO }]
    case 'bonus_article':
      return [picture(page.content.preview), picture(page.content.file)]
    case 'module_complete':
      return [picture(page.content.image)]
    case 'letter':
      return [picture(page.content.photo)]
    case 'exercise_complete':
      return [picture(page.content.icon)]
    case 'share_bonus':
    case 'infographic':
      return [picture(page.content.file)]
    default:
      return []
  }
}

const findFiles = ({ blocks }: CourseChapter) =>
  blocks.flatMap(({ pages }) => pages.flatMap(getFilesFromPage)).filter((file): file is File => Boolean(file.url))

/** Download progress of each chapter, from 0 to 1. Failed files count as done. */
export const PROGRESS_CHAPTERS: Record<number, number> = {}

/** After this time without progress the chapter opens anyway and uses the remote URLs. */
const STALLED_AFTER = 60_000

/** Resolves when all files have settled, or if none has for a minute. */
function settleOrStall(files: Promise<unknown>[], onProgress?: (share: number) => void) {
  return new Promise<void>(resolve => {
    let settled = 0
    let timer = setTimeout(resolve, files.length ? STALLED_AFTER : 0)
    const count = () => {
      clearTimeout(timer)
      settled++
      onProgress?.(settled / files.length)
      if (settled === files.length) resolve()
      else timer = setTimeout(resolve, STALLED_AFTER)
    }
    files.forEach(file => file.then(count, count))
  })
}

/** Downloads the files of a chapter, once per app start. */
export const downloadChapter =
  (chapter: CourseChapter): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { NONE, IN_PROCESS, DONE } = STATUS_LOADING_CHAPTER
    if ((getChaptersStatus(getState())[chapter.id] ?? NONE) !== NONE) return
    dispatch(setStatusChapter({ idChapter: chapter.id, status: IN_PROCESS }))
    PROGRESS_CHAPTERS[chapter.id] = 0
    const downloads = findFiles(chapter).map(({ url, ...options }) => downloadAndCacheUrl(url, options))
    await settleOrStall(downloads, share => (PROGRESS_CHAPTERS[chapter.id] = share))
    dispatch(setStatusChapter({ idChapter: chapter.id, status: DONE }))
  }

/** For browsers, which store no files: preloads the pictures when the chapter opens. */
export function preloadPictures(chapter: CourseChapter) {
  const pictures = findFiles(chapter).filter(({ cacheLocation }) => cacheLocation === IMAGES)
  return settleOrStall(pictures.map(({ url }) => preloadPicture(url)))
}
