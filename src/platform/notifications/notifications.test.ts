import {
  cancelNotification,
  getScheduledNotifications,
  scheduleNotification,
  startNotifications,
} from './notifications'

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
const plan = (id: string, minutes: number, title = id) =>
  scheduleNotification({ id, date: new Date(START + minutes * MINUTE), title, text: '', payload: { type: id } })

beforeAll(() => void Object.assign(globalThis, { Notification: FakeNotification, focus() {} }))
beforeEach(() => {
  jest.useFakeTimers({ now: START })
  localStorage.clear()
  FakeNotification.shown = []
  start()
})

it('shows each notification when it is due and hands its payload over after a tap', async () => {
  await plan('evening', 600)
  await plan('water', 5)
  await plan('run', 10)
  await plan('past', -1)
  await plan('run', 20, 'Run later')
  await cancelNotification('evening')
  expect((await getScheduledNotifications()).map(({ title }) => title)).toEqual(['water', 'Run later'])

  jest.advanceTimersByTime(5 * MINUTE)
  expect(shown()).toBe('water')
  FakeNotification.shown[0].onclick()
  expect(onTap).toHaveBeenCalledWith({ type: 'water' })
  jest.advanceTimersByTime(60 * MINUTE)
  expect(shown()).toBe('water,Run later')
  expect(await getScheduledNotifications()).toEqual([])
})

it('goes on after the page was closed, without what was missed long ago', async () => {
  await plan('missed', 5)
  await plan('just now', 55)
  await plan('ahead', 70)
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
