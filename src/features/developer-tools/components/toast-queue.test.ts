/*
 * Runs the toast queue on fake timers and records what it shows, with null for a hidden toast,
 * then checks the texts made from a failure.
 */
import type { RequestLogEntry } from '@/core/app-status/slice'
import { createToastQueue, describeFailure } from './toast-queue'

const failed = (id: number, result: unknown = null, status: number | null = 500) =>
  ({ id, path: 'feed', status, result }) as RequestLogEntry

it('shows each new failure for ten seconds, one after another, and none that was there before', () => {
  jest.useFakeTimers()
  const seen: (number | null)[] = []
  const queue = createToastQueue([failed(1)], entry => seen.push(entry && entry.id))
  queue.update([failed(1)])
  queue.update([failed(1), failed(2)])
  queue.update([failed(1), failed(2), failed(3)])
  // Request 1 was known at creation, and 3 waits behind 2.
  expect(seen).toEqual([2])
  jest.advanceTimersByTime(10_100)
  // This request fails during the pause, after the log was cleared.
  queue.update([failed(4)])
  // The pause still counts as busy, so request 4 queues up instead of appearing at once.
  expect(seen).toEqual([2, null])
  // 10,100 + 200 ms completes the 10,000 ms of display and the 300 ms pause. Request 3 appears
  // although the log no longer contains it.
  jest.advanceTimersByTime(200)
  expect(seen).toEqual([2, null, 3])
  queue.hide()
  jest.advanceTimersByTime(300)
  expect(seen).toEqual([2, null, 3, null, 4])
  queue.stop()
})

// The second case finds its name in `data` and drops the message, which isn't a string.
it.each([
  [failed(7, { name: 'Error', message: 'No such page' }, 404), 'feed; Error', 'id: 7; status: 404; No such page'],
  [failed(8, { data: { name: 'Inner' }, message: { code: 1 } }), 'feed; Inner', 'id: 8; status: 500'],
  [failed(9, null, null), 'feed', 'id: 9; status: no answer'],
])('describes %j', (entry, title, text) => expect(describeFailure(entry)).toEqual({ title, text }))
