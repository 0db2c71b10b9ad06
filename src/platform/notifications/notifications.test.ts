import { getScheduledNotifications, startNotifications } from './notifications'
import { syncScheduled } from './sync-scheduled'

/** The browser's own notifications, with the permission given. */
class FakeNotification {
  static permission = 'granted'
  static shown: FakeNotification[] = []
  onclick = () => undefined
  close() {}
  constructor(readonly title: string) {
    FakeNotification.shown.push(this)
  }
}
const shown = () => FakeNotification.shown.map(({ title }) => title).join()

const START = new Date(2026, 0, 5, 8).getTime()
const MINUTE = 60_000
const onTap = jest.fn()
const start = () => startNotifications({ channel: 'TEST', categories: {}, onTap })
const plan = (minutes: Record<string, number>) =>
  syncScheduled(
    Object.entries(minutes).map(([id, minute]) => {
      const date = new Date(START + minute * MINUTE)
      return { id, date, title: id, text: '', payload: { type: id } }
    }),
  )

beforeAll(() => void Object.assign(globalThis, { Notification: FakeNotification, focus() {} }))
beforeEach(() => {
  jest.useFakeTimers({ now: START })
  localStorage.clear()
  FakeNotification.shown = []
  start()
})

it('shows each notification when it is due and hands its payload over after a tap', async () => {
  await plan({ evening: 600, water: 5, run: 10 })
  await plan({ run: 20, past: -1, water: 5 })
  expect((await getScheduledNotifications()).map(({ id }) => id)).toEqual(['water', 'run'])

  jest.advanceTimersByTime(5 * MINUTE)
  expect(shown()).toBe('water')
  FakeNotification.shown[0].onclick()
  expect(onTap).toHaveBeenCalledWith({ type: 'water' }, undefined)
  jest.advanceTimersByTime(60 * MINUTE)
  expect(shown()).toBe('water,run')
  expect(await getScheduledNotifications()).toEqual([])
})

it('goes on after the page was closed, without what was missed long ago', async () => {
  await plan({ missed: 5, 'just now': 55, ahead: 70 })
  jest.clearAllTimers()
  jest.setSystemTime(START + 60 * MINUTE)
  start()
  expect(shown()).toBe('just now')
  jest.advanceTimersByTime(10 * MINUTE)
  expect(shown()).toBe('just now,ahead')
})

it('starts with an empty list when the kept one is damaged', async () => {
  for (const text of ['{', 'null', '[null, 7, {"id":"a"}, {"id":"b","date":"soon","payload":{}}]']) {
    localStorage.setItem('@notifications', text)
    expect(await getScheduledNotifications()).toEqual([])
  }
})
