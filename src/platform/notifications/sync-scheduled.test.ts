import type { LocalNotification } from './types'

const { syncScheduled }: typeof import('./sync-scheduled') = jest.requireActual('./sync-scheduled.ts')

/** A phone with room for three, on which scheduling takes a while, as when a picture has to be loaded. */
const mockScheduled = new Map<string, LocalNotification>()
const mockCalls: string[] = []
jest.mock('./notifications', () => ({
  MOST_SCHEDULED: 3,
  getScheduledNotifications: async () => [...mockScheduled.values()],
  async scheduleNotification(notification: LocalNotification) {
    mockCalls.push(`+${notification.id}`)
    await new Promise(resolve => setTimeout(resolve, 5))
    mockScheduled.set(notification.id, notification)
  },
  async cancelNotification(id: string) {
    mockCalls.push(`-${id}`)
    mockScheduled.delete(id)
  },
}))

const plan = (hours: Record<string, number>): LocalNotification[] =>
  Object.entries(hours).map(([id, hour]) => {
    const date = new Date(Math.floor(Date.now() / 3_600_000 + hour) * 3_600_000)
    return { id, date, title: id, text: '', payload: {} }
  })

it('keeps the soonest that fit, touches only what has changed, and lets a later plan win', async () => {
  await syncScheduled(plan({ late: 9, past: -2, noon: 4, run: 2, water: 3 }))
  expect([...mockScheduled.keys()].sort()).toEqual(['noon', 'run', 'water'])

  mockCalls.length = 0
  await syncScheduled(plan({ noon: 4, water: 3, run: 5 }))
  expect(mockCalls).toEqual(['-run', '+run'])

  await Promise.all([syncScheduled(plan({ evening: 6 })), syncScheduled([])])
  expect([...mockScheduled.keys()]).toEqual([])
})
