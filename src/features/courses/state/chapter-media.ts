import type { AppThunk } from '@/app/store/state'
import { CACHED_LOCATIONS, downloadAndCacheUrl } from '@/core/files/cache-manager'
import { preloadPicture } from '@/platform/files/preload'
import { setStatusChapter } from './slice-actions'
import { STATUS_LOADING_CHAPTER } from './constants'
import type { ArticleElement, CoursePage } from './page-records'
import type { CourseChapter, ModuleData } from './records'
import { getChaptersStatus } from './slice'

type Loading = Promise<unknown>

type LoadPicture = (address?: string) => Loading

const copyPicture: LoadPicture = address => downloadAndCacheUrl(address ?? '')

function getFilesFromCourseArticle(elements: ArticleElement[], picture: LoadPicture): Loading[] {
  return elements.flatMap(({ type, content }) => {
    if (type === 'image') return [picture(content.file)]
    if (type === 'list') return content.items.filter(({ image }) => image).map(({ image }) => picture(image))
    return type === 'highlight' && content.icon ? [picture(content.icon)] : []
  })
}

/** Starts downloading the files of a page. */
function getFilesFromPage(page: CoursePage, picture = copyPicture): Loading[] {
  const { AUDIO, VIDEO, ANIMATIONS, SOUNDS } = CACHED_LOCATIONS
  switch (page.type) {
    case 'course_article':
      return getFilesFromCourseArticle(page.content, picture)
    case 'animation': {
      const { url, audio, sound } = page.content
      const files = [downloadAndCacheUrl(url, { cacheLocation: ANIMATIONS })]
      // Not in the background, because the page plays it as soon as it opens.
      if (audio) files.push(downloadAndCacheUrl(audio, { cacheLocation: AUDIO, inBg: false }))
      if (sound) files.push(downloadAndCacheUrl(sound, { cacheLocation: SOUNDS }))
      return files
    }
    case 'video': {
      const { preview, file } = page.content
      return [...(preview ? [picture(preview)] : []), downloadAndCacheUrl(file, { cacheLocation: VIDEO })]
    }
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

/** An invalid page must not prevent loading the others. */
function findFiles({ blocks }: CourseChapter, picture?: LoadPicture) {
  return blocks.flatMap(({ pages }) =>
    pages.flatMap(page => {
      try {
        return getFilesFromPage(page, picture)
      } catch {
        return []
      }
    }),
  )
}

/** Download progress of each chapter, from 0 to 1. Failed files count as done. */
export const PROGRESS_CHAPTERS: Record<number, number> = {}

/** After this time without progress the chapter opens anyway and uses the remote URLs. */
const STALLED_AFTER = 60_000

/** Resolves when all files have settled, or if none has for a minute. */
function settleOrStall(files: Loading[], onProgress?: (share: number) => void) {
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
  (idModule?: number | null, chapter?: CourseChapter, moduleData?: ModuleData): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { NONE, IN_PROCESS, DONE } = STATUS_LOADING_CHAPTER
    if (!idModule || !chapter || !moduleData || (getChaptersStatus(getState())[chapter.id] ?? NONE) !== NONE) return
    dispatch(setStatusChapter(chapter.id, IN_PROCESS))
    PROGRESS_CHAPTERS[chapter.id] = 0
    await settleOrStall(findFiles(chapter), share => (PROGRESS_CHAPTERS[chapter.id] = share))
    dispatch(setStatusChapter(chapter.id, DONE))
  }

/** For browsers, which store no files: preloads the pictures when the chapter opens. */
export const preloadPictures = (chapter: CourseChapter) =>
  settleOrStall(findFiles(chapter, async address => address && preloadPicture(address)))
