/*
 * Presses page buttons through the real action handler and checks two things: the outcome that
 * tells the chapter to go on or stay, and the navigation that was asked for. Navigation is mocked,
 * so no screen opens; a test decides what the opened screen answers by queueing a value on the
 * mock.
 */
import { aHabit } from '../../../../../testing/courses'
import { createTestStore } from '../../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import type { PageButton } from '@/features/courses/state/page-records'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { buttonActionHandler, type PageResult } from './button-actions'

/**
 * Stubbed for the whole file, so the last test can read the requested stack without a mounted
 * navigator.
 */
const modifyStack = jest.spyOn(navigationService, 'modifyStack').mockReturnValue()

const userHabit = aHabit(7, { habit_id: 3, base_course_id: 1 }) as UserHabitMerged
/**
 * Resolves only what a test queues. Without a queued value it returns undefined, which the handler
 * treats as a screen left unfinished.
 */
const navigateWithPromise = jest.fn()

/**
 * The picture sheet is never mounted here, so its ref stays null.
 */
const press = (button: Partial<PageButton>, result?: PageResult) => {
  const context = { route: { name: 'CHAPTER' } as const, userHabit, module: { module_number: 2, version: 1 } }
  const refVisualization = { current: null }
  const action = buttonActionHandler(
    { type: 'big', ...button },
    { ...context, refVisualization, navigateWithPromise },
    result,
  )
  // A new store for each press keeps coach flags and drafts from leaking between cases.
  return createTestStore().dispatch(action)
}

test('a typed text joins the answer of the page, and a field that was left keeps the page', async () => {
  const button = { action: 'open_text_input', input_title: 'What now?' } as const
  navigateWithPromise.mockResolvedValueOnce({ route: 'TEXT_INPUT', finished: true, value: 'abc' })
  expect(await press(button, { draft: { id: 7 } })).toEqual({
    animate: false,
    result: { draft: { id: 7, text: 'abc' } },
  })
  // Matched in part, because the parameters also hold the onTyped function, which is created anew
  // on each press.
  expect(navigateWithPromise).toHaveBeenCalledWith(
    'TEXT_INPUT',
    expect.objectContaining({ from: 'CHAPTER', title: 'What now?' }),
  )

  navigateWithPromise.mockResolvedValueOnce(null)
  expect(await press(button)).toBeUndefined()
})

test.each<Partial<PageButton>>([
  {},
  { action: 'visit_community', community_url: 'javascript:alert(1)' },
  { action: 'complete_first_session_setup' },
  { action: 'add_reflection', reflection_type: 'routine' },
  { action: 'add_motivation' },
])('nobody is stuck on a page whose button can do nothing: %j', async button => {
  // Leaves out `animate`, since only going on matters here.
  expect(await press(button)).toMatchObject({ result: {} })
})

test('the way to the map leads over the statistics until the coach has shown it', async () => {
  // Undefined means the chapter stays, as the stack change has already replaced it.
  expect(await press({ action: 'open_journey' })).toBeUndefined()
  expect(modifyStack).toHaveBeenCalledWith(
    ['CHAPTER', 'HABIT_STATISTICS', 'JOURNEY'],
    [
      {
        name: 'HABIT_STATISTICS',
        params: {
          userHabitId: 7,
          from: 'CHAPTER',
          showTutorial: true,
          courseNumberModule: 2,
          sourceAnalytics: 'course_module_2',
        },
      },
    ],
  )
})
