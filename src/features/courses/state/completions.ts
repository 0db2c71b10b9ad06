import type { ChapterCompletion, CourseModule, JourneyModule, ModuleCompletion } from './records'
import type { CoursesState } from './slice'

type CompletedModule = {
  userHabitId: number
  idCourse: number
  versionCourse: number
  idModule: number
  date: string
}
type CompletedChapter = CompletedModule & { idChapter: number }

const changeById = <Item extends { id: number }>(list: Item[], id: number, change: (item: Item) => Item) =>
  list.map(item => (item.id === id ? change(item) : item))

/** The server may send an empty map as an empty list. */
const asMap = <Value>(map: Record<number, Value> | never[]): Record<number, Value> => ({ ...map })

/** Completions by chapter id. */
export const chaptersCompletedIn = (module: CourseModule, userHabitId: number) =>
  asMap(module.chapter_completions)[userHabitId] as Record<number, ChapterCompletion> | undefined

export const isModuleCompletedBy = (module: CourseModule, userHabitId: number) =>
  userHabitId in module.module_completions

/** Ignores courses that aren't loaded, because a partial list would be taken for the whole course. */
function changeModule(state: CoursesState, at: CompletedModule, change: (module: CourseModule) => CourseModule) {
  const list = state.modules[at.idCourse]?.[at.versionCourse]
  if (!list) return state.modules
  const versions = { ...state.modules[at.idCourse], [at.versionCourse]: changeById(list, at.idModule, change) }
  return { ...state.modules, [at.idCourse]: versions }
}

function changeJourney(state: CoursesState, at: CompletedModule, change: (module: JourneyModule) => JourneyModule) {
  const list = state.journeyData[at.userHabitId]
  return list ? { ...state.journeyData, [at.userHabitId]: changeById(list, at.idModule, change) } : state.journeyData
}

export function completeModule(state: CoursesState, at: CompletedModule): CoursesState {
  const completion: ModuleCompletion = { user_habit_id: at.userHabitId, date: at.date }
  return {
    ...state,
    modules: changeModule(state, at, module => ({
      ...module,
      module_completions: { ...asMap(module.module_completions), [at.userHabitId]: completion },
    })),
    journeyData: changeJourney(state, at, module => ({ ...module, is_completed: true })),
  }
}

export function completeChapter(state: CoursesState, at: CompletedChapter): CoursesState {
  const chapter = state.modulesData[at.idModule]?.chapters.find(({ id }) => id === at.idChapter)
  const completion: ChapterCompletion = {
    chapter_title: chapter?.title ?? '',
    chapter_number: chapter?.chapter_number ?? -1,
    chapter_id: at.idChapter,
    user_habit_id: at.userHabitId,
    date: at.date,
  }
  return {
    ...state,
    modules: changeModule(state, at, module => {
      const completions = asMap(module.chapter_completions)
      const ofHabit = { ...completions[at.userHabitId], [at.idChapter]: completion }
      return { ...module, chapter_completions: { ...completions, [at.userHabitId]: ofHabit } }
    }),
    journeyData: changeJourney(state, at, module => ({
      ...module,
      chapters: changeById(module.chapters, at.idChapter, item => ({ ...item, is_completed: true })),
    })),
  }
}
