import { createTestStore } from '../store'
import { startOwnServer } from './own-server'
import { findNextPlace, prepareChapter, rememberPlace, savePage } from '@/features/chapters/state/chapter-moves'
import { findStartPlace, playModule, type Place, type PlayedModule } from '@/features/chapters/state/played-module'
import { fetchForms } from '@/features/courses/state/drafts'
import { selectCourseForJourney } from '@/features/courses/state/journey-selectors'
import { fetchModule, fetchModules, getJourneyForHabit } from '@/features/courses/state/loading'
import type { CoursePage } from '@/features/courses/state/page-records'
import {
  getModules,
  selectActiveChapterNumber,
  selectChapterCompletionsForCurrentModule,
  selectCurrentModuleData,
  selectIsModuleCompleted,
} from '@/features/courses/state/position-selectors'
import type { PageDraftContent } from '@/features/courses/state/records'
import { getChapterDraft, selectPageDraft } from '@/features/courses/state/text-selectors'
import { sendUserHabitAction } from '@/features/habits/state/creation'
import { fetchAllHabits } from '@/features/habits/state/loading'
import { selectUserHabit, selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import { createUserHabitDraftAC } from '@/features/habits/state/slice'

/** The answer to a page: always the first option. */
function answerPage(page: CoursePage, slot: number): PageDraftContent | undefined {
  switch (page.type) {
    case 'selector': {
      const { title, options, use_for_photo, use_for_result } = page.content
      return { text: options[0], title, use_for_photo, use_for_result, isSelectorAnswer: true }
    }
    case 'picker':
      return page.content.picker_type === 'time' ? { time: '07:30', id: slot } : { value: 5, unit: 'minute' }
    case 'week_days':
      return { days: ['monday', 'friday'] }
    case 'reminder':
      return { time: '18:00' }
    case 'habit_reminder':
      return { has_notify: true, time: '07:10', id: slot }
    case 'form_single':
    case 'form_multiple':
      return { 0: 'My “answer” & more' }
  }
}

test('a course played to its end is completed here and on the server', async () => {
  const server = await startOwnServer()
  const { dispatch, getState } = createTestStore({ user: { accessToken: server.token } })
  await dispatch(fetchAllHabits())
  dispatch(createUserHabitDraftAC(Object.values(getState().habits.habits)[0][0]))
  expect(await dispatch(sendUserHabitAction())).toBe(true)
  const userHabitId = selectNotDeletedUserHabits(getState())[0].id
  const of = { userHabitId }
  await dispatch(fetchModules())

  const readHabit = () => selectUserHabit(getState(), of)!
  const [firstModule] = getModules(getState(), of)
  await dispatch(fetchModule(firstModule.id))
  const params = { ...of, idModule: firstModule.id, numberChapter: 1 }
  const played = new Map<number, PlayedModule>()
  const seen = new Set<string>()
  for (let place: Place | null = dispatch(findStartPlace(params)); place;) {
    const at: Place = place
    const module = selectCurrentModuleData(getState(), { ...of, idModule: at.idModule })!
    if (!played.has(at.idModule)) played.set(at.idModule, dispatch(playModule(module, params)))
    const present = played.get(at.idModule)!
    const page = present.pages[at.chapterIndex][at.pageIndex]
    seen.add(page.type)

    const next: Place | null = dispatch(findNextPlace(params, present, at))
    const isSameChapter = next?.idModule === at.idModule && next.chapterIndex === at.chapterIndex
    if (next && !isSameChapter) await dispatch(prepareChapter(userHabitId, next))
    const draft = answerPage(page, readHabit().times[0].id)
    await dispatch(savePage(params, present, at, next, { draft }))
    if (next?.idModule === at.idModule) dispatch(rememberPlace(params, present, next))

    if (!isSameChapter) {
      const chapter = module.chapters[at.chapterIndex]
      expect(selectChapterCompletionsForCurrentModule(getState(), { ...of, idModule: module.id })).toHaveProperty([
        chapter.id,
      ])
      const answers = getChapterDraft(getState(), of)
      await dispatch(fetchForms(userHabitId, chapter.id))
      expect(answers).toMatchObject(getChapterDraft(getState(), of))
    } else {
      // After leaving, the chapter resumes at this page until it is complete.
      const isDone = next.pageIndex >= present.completionPages[next.chapterIndex]
      const back = dispatch(findStartPlace({ ...of, idModule: at.idModule, numberChapter: at.chapterIndex + 1 }))
      const pages = dispatch(playModule(module, params)).pages[at.chapterIndex]
      expect(pages[back.pageIndex]).toBe(isDone ? pages[0] : present.pages[at.chapterIndex][next.pageIndex])
    }
    place = next
  }
  expect(played.size).toBe(getModules(getState(), of).length)
  expect([...seen]).toEqual(expect.arrayContaining(['transition', 'course_complete', 'course_complete_investment']))
  // The first module switched it on, and no chapter is left to resume.
  expect(getState().user).toMatchObject({ has_back_to_course_notify: false, back_to_course_reminder_time: '18:00' })

  expect(selectIsModuleCompleted(getState(), of)).toBe(true)
  expect(selectActiveChapterNumber(getState(), of)).toBeNull()
  await dispatch(getJourneyForHabit(userHabitId))
  const journey = selectCourseForJourney(getState(), of)
  expect(journey.every(module => module.is_completed && module.chapters.every(each => each.is_completed))).toBe(true)
  const here = getModules(getState(), of)
  await dispatch(fetchModules())
  expect(getModules(getState(), of)).toMatchObject(here)

  // The habit keeps the settings from the chapters, and their pages open with these settings.
  expect(readHabit()).toMatchObject({
    repeat_days: ['monday', 'friday'],
    times: [{ time: '07:30', reminder: '07:10', has_notify: true }],
    small_steps_value: 5,
    small_steps_unit: 'minute',
  })
  const setting = { id: 1, type: 'week_days', setting_type: 'intention_days', content: {} } as const
  expect(selectPageDraft(getState(), { ...of, page: setting, chapterType: 'intention' })?.content).toEqual({
    days: ['monday', 'friday'],
  })
  await server.syncClock()
  server.stop()
})
