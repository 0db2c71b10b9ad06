import type { AppThunk } from '@/app/store/state'
import { downloadChapter } from './chapter-media'
import { chaptersCompletedIn } from './completions'
import { TYPES_CHAPTER_LOADING, type TypeChapterLoading } from './constants'
import { fetchModule } from './loading'
import { getModules } from './position-selectors'
import type { CourseChapter, CourseModule, ModuleData } from './records'
import { getCoursesModules, getModulesData } from './slice'

type CachingOptions = {
  idCourse?: number | null
  version?: number | null
  userHabitId?: number | null
  idCurrentChapter?: number | null
  indexCurrentChapter?: number | null
  /** Reloads the module's pages even if they are stored. */
  withReload?: boolean
}

/** Index of the given chapter, or of the first one that the habit hasn't completed; -1 if there is none. */
function getIndexCurrentChapter(
  idCurrentChapter: number | null | undefined,
  chapters: CourseChapter[],
  idModule: number,
  userHabitId: number | null | undefined,
  moduleList: CourseModule[] | undefined,
) {
  if (idCurrentChapter) return chapters.findIndex(({ id }) => id === idCurrentChapter)
  if (!moduleList) throw new Error(`The course of module ${idModule} is not loaded`)
  const module = moduleList.find(({ id }) => id === idModule)
  if (!module) return -1
  const completed = chaptersCompletedIn(module, userHabitId ?? -1) ?? {}
  return chapters.findIndex(({ id }) => !(id in completed))
}

/**
 * Loads a module and starts downloading the files of its current chapter, the next one or all. Resolves once the pages
 * are loaded; the chapter's status tells when its files are.
 */
export const cachingChapter =
  (
    idModule: number | null | undefined,
    mode: TypeChapterLoading = TYPES_CHAPTER_LOADING.ALL,
    options: CachingOptions = {},
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!idModule) throw new Error('For caching chapter need `idModule`')
    const stored: ModuleData | undefined = getModulesData(getState())[idModule]
    const { chapters } = stored && !options.withReload ? stored : await dispatch(fetchModule(idModule))
    const download = (chapter: CourseChapter) => dispatch(downloadChapter(chapter))

    if (mode === TYPES_CHAPTER_LOADING.ALL) {
      void chapters.reduce((before, chapter) => before.then(() => download(chapter)), Promise.resolve())
      return
    }
    const { idCourse, version, userHabitId, idCurrentChapter } = options
    const list = getCoursesModules(getState())[idCourse ?? -1]?.[version ?? -1]
    const index =
      options.indexCurrentChapter ?? getIndexCurrentChapter(idCurrentChapter, chapters, idModule, userHabitId, list)
    if (index < 0) return
    if (!chapters[index]) throw new Error(`Module ${idModule} has no chapter ${index + 1}`)
    if (mode === TYPES_CHAPTER_LOADING.CURRENT) void download(chapters[index])
    else if (index < chapters.length - 1) void download(chapters[index + 1])
    else await dispatch(cachingChapterFromNextModule(idModule, { ...options, indexCurrentChapter: 0 }))
  }

/** Does nothing after the last module of the habit's course. */
const cachingChapterFromNextModule =
  (idModule: number, options: CachingOptions): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const modules = getModules(getState(), options)
    const index = modules.findIndex(({ id }) => id === idModule)
    const next = index >= 0 ? modules[index + 1] : undefined
    if (next) await dispatch(cachingChapter(next.id, TYPES_CHAPTER_LOADING.CURRENT, { ...options, withReload: false }))
  }
