import { createTestStore } from '../store'
import { startOwnServer } from './own-server'
import { fetchForms } from '@/features/courses/state/drafts'
import { selectCourseForJourney } from '@/features/courses/state/journey-selectors'
import { fetchModule, fetchModules, getJourneyForHabit } from '@/features/courses/state/loading'
import { getRequestsForChangePage } from '@/features/courses/state/page-changes'
import type { CoursePage } from '@/features/courses/state/page-records'
import {
  getModules,
  selectActiveChapterNumber,
  selectCurrentModuleData,
  selectIsLastModule,
  selectIsModuleCompleted,
} from '@/features/courses/state/position-selectors'
import type { PageDraftContent } from '@/features/courses/state/records'
import { getChapterDraft, selectPageDraft } from '@/features/courses/state/text-selectors'
import { sendUserHabitAction } from '@/features/habits/state/creation'
import { fetchAllHabits } from '@/features/habits/state/loading'
import { selectCurrentUserHabit, selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import { createUserHabitDraftAC } from '@/features/habits/state/slice-actions'

/** What somebody enters on a page who takes the first thing that is offered. */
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
  const { habits } = await dispatch(fetchAllHabits())
  dispatch(createUserHabitDraftAC(Object.values(habits)[0][0]))
  expect(await dispatch(sendUserHabitAction())).toBe(true)
  const userHabitId = selectNotDeletedUserHabits(getState())[0].id
  const of = { userHabitId }
  await dispatch(fetchModules())

  const readHabit = () => selectCurrentUserHabit(getState(), of)!
  const count = getModules(getState(), of).length
  expect(count).toBeGreaterThan(1)
  for (let i = 0; i < count; i++) {
    const isLastModule = selectIsLastModule(getState(), of)
    await dispatch(fetchModule(getModules(getState(), of)[i].id))
    const module = selectCurrentModuleData(getState(), of)!
    for (const chapter of module.chapters) {
      expect(selectActiveChapterNumber(getState(), of)).toBe(chapter.chapter_number)
      const isLastChapter = chapter === module.chapters.at(-1)
      const pages = chapter.blocks.flatMap(block => block.pages)
      const animation = isLastChapter ? pages.findIndex(({ type }) => type === 'animation') : -1
      const completionPage = animation > 0 ? animation : pages.length - 1
      for (const [pageIndex, page] of pages.slice(0, -1).entries()) {
        const userHabit = readHabit()
        await dispatch(
          getRequestsForChangePage({
            chapter,
            module,
            page,
            pageIndex,
            isChapterCompletionPage: pageIndex + 1 === completionPage,
            isLastChapter,
            isLastModule,
            params: { draft: answerPage(page, userHabit.times[0].id) },
            routeParams: {},
            userHabit,
            isLargeCoachMessage: false,
          }),
        )
      }
      const answers = getChapterDraft(getState(), of)
      await dispatch(fetchForms(userHabitId, chapter.id))
      expect(answers).toMatchObject(getChapterDraft(getState(), of))
    }
  }

  expect(selectIsModuleCompleted(getState(), of)).toBe(true)
  expect(selectActiveChapterNumber(getState(), of)).toBeNull()
  await dispatch(getJourneyForHabit(userHabitId))
  const journey = selectCourseForJourney(getState(), of)
  expect(journey.every(module => module.is_completed && module.chapters.every(each => each.is_completed))).toBe(true)
  const here = getModules(getState(), of)
  await dispatch(fetchModules())
  expect(getModules(getState(), of)).toMatchObject(here)

  // What the chapters set up is the habit's now, and their pages open with it.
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
