/*
 * Exercises the content actions against a test store, with spies on navigation and on analytics.
 * One table covers a single tap on each kind of content, and two longer tests cover double taps,
 * leaving the screen and saving an answer. Every test goes through `setUp`, which returns the
 * store together with the very object that `getView` hands out, so a test can change the view
 * while an action is still running.
 */
import { aHabit } from '../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../testing/store'
import * as events from '@/core/analytics/track-event'
import { today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { TextInputParams } from '@/core/navigation/route-params'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { createContentActions, type TodayView } from './content-actions'
import type { ContentItem } from './discover/use-requested-content'

/**
 * The casts go through `unknown` because the fixture doesn't have the full type of an item on
 * Today.
 */
const OWN = { ...aHabit(7), isActiveDay: true } as unknown as TodayItem
const ADD: TodayItem = { id: 'ADD' }

/**
 * Spying again on a method that is already spied on returns the same spy, so `mockClear` is needed
 * for the call counts to start from zero in each test.
 */
function setUp(view: Partial<TodayView> = {}) {
  const navigate = jest.spyOn(navigationService, 'navigate').mockClear()
  const track = jest.spyOn(events, 'trackEvent').mockClear()
  const store = createTestStore()
  const shown = { currentUserHabitId: 7, modeMany: false, userHabits: [OWN, ADD], isLeft: false, ...view }
  const actions = createContentActions({ ...store, getView: () => shown, scrollCarouselToItem: jest.fn() })
  // `toItem` returns nothing to await for an article. A timer fires after the promise callbacks
  // that are already queued, so the preparation of the media gets time to finish.
  const settle = () => new Promise(resolve => setTimeout(resolve))
  // Keeps the event name and the source of each call, and drops the category.
  const sent = () => track.mock.calls.map(([, event, params]) => [event, params?.source])
  return { ...store, shown, actions, navigate, settle, sent }
}

const item = (type: string, more = {}) => ({ id: 5, type, ...more }) as ContentItem

// The columns are the name, changes to the view, the tapped item, the expected route, a part of
// its params, and the expected events in order. A podcast sends two events, with `media_open`
// before `open`.
test.each<[string, Partial<TodayView>, ContentItem, string | null, object, string[]]>([
  ['a quiz', {}, item('quiz'), 'INSIGHT_ARTICLE', { feed: { isPersonalized: true, userHabitId: 7 } }, ['open']],
  ['a podcast', {}, item('podcast'), 'INSIGHT_ARTICLE', {}, ['media_open', 'open']],
  [
    'an article beside all habits',
    { modeMany: true },
    item('article'),
    'INSIGHT_ARTICLE',
    { feed: { isPersonalized: false, userHabitId: null } },
    ['open'],
  ],
  [
    'an article beside the card that adds a habit',
    { currentUserHabitId: 'ADD' },
    item('article'),
    'INSIGHT_ARTICLE',
    { feed: { userHabitId: null } },
    ['open'],
  ],
  ['a super story', {}, item('super_story'), 'INSIGHT_STORY', { story: { disableShared: false } }, ['open']],
])('a tap on %s', async (_, view, content, route, params, sentEvents) => {
  const { actions, navigate, settle, sent } = setUp(view)
  actions.toItem(content)
  await settle()
  expect(navigate.mock.calls[0]?.[0] ?? null).toBe(route)
  // A partial match, so a row lists just the params that matter to it.
  expect(navigate.mock.calls[0]?.[1] ?? {}).toMatchObject(params)
  // Custom habits have no content of their own.
  const source = view.currentUserHabitId === 'ADD' ? 'habit_insight' : 'featured_insight'
  expect(sent()).toEqual(sentEvents.map(event => [event, source]))
})

test('two quick taps open one viewer, and none for whoever has left Today meanwhile', async () => {
  const { shown, actions, navigate, settle } = setUp()
  const tap = async (leave: boolean) => {
    // Both taps happen before anything is awaited, so the second one finds the first still
    // opening.
    actions.toItem(item('article'))
    actions.toItem(item('article'))
    shown.isLeft = leave
    await settle()
  }
  await tap(true)
  expect(navigate).not.toHaveBeenCalled()
  // This round also proves that the earlier abandoned opening no longer blocks new ones.
  await tap(false)
  expect(navigate).toHaveBeenCalledTimes(1)
})

test('an answer is saved and shown; one that was not saved stays in its field', async () => {
  const { actions, navigate, getState, sent } = setUp()
  jest.spyOn(navigationService, 'waitUntilOnTop').mockResolvedValue(true)
  // The handler is replaced further down to make the same request fail, so the object is kept in a
  // variable.
  const answers = { 'POST users-insights-answers/add-to-user': (): unknown => ({ id: 1 }) }
  const requests = answerRequests(answers)
  actions.toItem(item('reflection_question', { question: 'Why?', insight_id: 12, user_link_habit_id: 8 }))
  // The item is marked as read at once, before any answer, under its own habit 8 and not under the
  // current habit 7.
  expect(getState().insight.readIds).toEqual({ 8: [5] })
  const { callback } = navigate.mock.calls[0][1] as TextInputParams

  expect(await callback?.({ finished: true, route: 'TEXT_INPUT', value: 'So' })).toBeTruthy()
  expect(requests.map(({ body }) => body)).toEqual([{ insight_id: 12, date: today(), answer: 'So' }])
  expect(navigate).toHaveBeenLastCalledWith('INSIGHT_REFLECTION_PREVIEW', expect.objectContaining({ from: 'TODAY' }))

  answers['POST users-insights-answers/add-to-user'] = () => {
    throw new Error('Offline')
  }
  expect(await callback?.({ finished: true, route: 'TEXT_INPUT', value: 'So' })).toBe(false)
  // Still two calls, the text field and the preview after the first save: the failed save opened
  // nothing.
  expect(navigate).toHaveBeenCalledTimes(2)
  expect(sent().filter(([event]) => event === 'reflection_save')).toHaveLength(1)
  // Not awaited on purpose: closing the field without finishing has to give a falsy result
  // directly, since a promise would be truthy.
  expect(callback?.({ finished: false, route: 'TEXT_INPUT' })).toBeFalsy()
})
