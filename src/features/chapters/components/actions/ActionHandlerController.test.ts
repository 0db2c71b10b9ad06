/*
 * Checks which call to the owner, or which navigation, each button action ends in. `setUp` builds
 * a controller around a fake owner; `press` starts an action, and `comeBack` swaps the route
 * parameters and fires the focus handler, as a return from another screen would. Navigation is
 * mocked, so a pending action settles only through `comeBack`.
 */
import { aHabit } from '../../../../../testing/courses'
import { createTestStore } from '../../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import type { PageButton } from '@/features/courses/state/page-records'
import type { UserHabitMerged } from '@/features/habits/state/records'
import type { ButtonActionContext, PageResult } from './action-types'
import { ActionHandlerController } from './ActionHandlerController'

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue()
const modifyStack = jest.spyOn(navigationService, 'modifyStack').mockReturnValue()
// Clears the recorded calls but keeps the mocked return values, so navigation stays mocked in each
// test.
beforeEach(() => jest.clearAllMocks())

const userHabit = aHabit(7, { habit_id: 3, base_course_id: 1 }) as UserHabitMerged
const context: ButtonActionContext = { route: { name: 'CHAPTER' }, userHabit, module: { module_number: 2 } }

/** An owner whose screen is focused again with its current parameters. */
function setUp() {
  // Starts with a finished result of the very screen that the tests open, so route and `finished`
  // alone can't tell it from a new one.
  let params: { result?: object } = { result: { route: 'TEXT_INPUT', finished: true, value: 'old' } }
  let focus = () => {}
  const owner = {
    dispatch: createTestStore().dispatch,
    // Keeps the handler for `comeBack` and returns an unsubscribe function that does nothing.
    addListener: (_: string, handler: () => void) => ((focus = handler), () => undefined),
    getRouteParams: () => params,
    callback: jest.fn((_isAnimated: boolean, _extra?: PageResult) => true),
    cancelCallback: jest.fn(),
    trackEvent: jest.fn(),
  }
  const controller = new ActionHandlerController(owner)
  // Must come before `comeBack`; until then `focus` is the empty function and no action would
  // resume.
  controller.listen()
  const press = (button: Partial<PageButton>, extra?: PageResult) =>
    controller.buttonActionHandler({ type: 'big', ...button }, context, extra)
  // Without an argument the same `result` object stays in place, which the controller must
  // recognise as old.
  const comeBack = (result?: object) => {
    if (result) params = { result }
    focus()
  }
  return { owner, press, comeBack }
}

test('a typed text joins the answer of the page', async () => {
  const { owner, press, comeBack } = setUp()
  // Not awaited yet: the promise stays pending until `comeBack`. Navigation has already happened
  // by the next line, since the action runs synchronously up to its first wait.
  const end = press({ action: 'open_text_input', input_title: 'What now?' }, { draft: { id: 7 } })
  expect(navigate).toHaveBeenCalledWith('TEXT_INPUT', { from: 'CHAPTER', title: 'What now?', hint: undefined })
  comeBack({ route: 'TEXT_INPUT', finished: true, value: 'abc' })
  await expect(end).resolves.toBe(true)
  expect(owner.callback).toHaveBeenCalledWith(false, { draft: { id: 7, text: 'abc' } })
})

// One case for each condition on a result: it must be a new object, come from the opened route,
// and be finished.
test.each([
  ['the result of an earlier visit', undefined],
  ['the result of another screen', { route: 'CHAPTER_QUIZ', finished: true }],
  ['an unfinished text', { route: 'TEXT_INPUT', finished: false }],
])('%s leads nowhere', async (_, result) => {
  const { owner, press, comeBack } = setUp()
  const end = press({ action: 'open_text_input' })
  comeBack(result)
  await expect(end).resolves.toBeUndefined()
  expect(owner.callback).not.toHaveBeenCalled()
  expect(owner.trackEvent).toHaveBeenCalledWith()
})

// Covers no action at all, a link that isn't a web address, a setup step outside the guided
// session, a reflection type without a screen, and a motivation without a chooser. Each must still
// call the owner exactly once.
test.each<Partial<PageButton>>([
  {},
  { action: 'visit_community', community_url: 'javascript:alert(1)' },
  { action: 'complete_first_session_setup' },
  { action: 'add_reflection', reflection_type: 'routine' },
  { action: 'add_motivation' },
])('nobody is stuck on a page whose button can do nothing: %j', async button => {
  const { owner, press } = setUp()
  await press(button)
  expect(owner.callback).toHaveBeenCalledTimes(1)
})

// The habit's id 7 and module number 2 from `context` reappear as `userHabitId` and
// `course_module_2`. The owner isn't called, because this action leaves the page.
test('the way to the map leads over the statistics until the coach has shown it', async () => {
  const { owner, press } = setUp()
  await press({ action: 'open_journey' })
  expect(owner.callback).not.toHaveBeenCalled()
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
