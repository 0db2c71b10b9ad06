import { isAppActive, watchAppState } from '@/platform/app-life/app-state'

/**
 * How a write ended: the server took it, refused it, did not answer, or a later write came in its place. `confirmed` is
 * the state that the server holds, as far as is known.
 */
type WriteResult<State> = { end: 'done' | 'refused' | 'failed' | 'replaced'; confirmed: State }

type Write<State> = {
  wanted: State
  /** Resolves to true if the server took it. */
  send: () => Promise<boolean>
  finish: (result: WriteResult<State>) => void
}

type Queue<State> = {
  confirmed: State
  isConfirmed: boolean
  /** Sent last, while its answer is awaited. */
  sent?: Write<State>
  waiting?: Write<State>
  endPause: () => void
}

/**
 * Sends the writes to one thing one after another, so that they cannot overtake each other. Of those that wait only the
 * latest is sent: quick taps end in what was tapped last, here and on the server.
 */
export function createLatestWriteQueue<State>(isSame: (a: State, b: State) => boolean) {
  const queues = new Map<string, Queue<State>>()

  async function sendAll(key: string, queue: Queue<State>) {
    // Let React draw the change before the request goes out. A write taken back by then needs no request at all.
    if (isAppActive()) {
      await new Promise<void>(resolve => {
        queue.endPause = resolve
        setTimeout(resolve)
      })
    }
    while (queue.waiting) await sendNext(queue)
    queues.delete(key)
  }

  async function sendNext(queue: Queue<State>) {
    const write = queue.waiting!
    queue.waiting = undefined
    queue.sent = write
    const end = await send(queue, write)
    const isLatest = queue.sent === write && !queue.waiting
    write.finish({ end: isLatest ? end : 'replaced', confirmed: queue.confirmed })
  }

  async function send(queue: Queue<State>, { wanted, send }: Write<State>) {
    if (queue.isConfirmed && isSame(queue.confirmed, wanted)) return 'done'
    try {
      const isTaken = await send()
      if (isTaken) Object.assign(queue, { confirmed: wanted, isConfirmed: true })
      return isTaken ? 'done' : 'refused'
    } catch {
      // The request may have arrived all the same.
      queue.isConfirmed = false
      return 'failed'
    }
  }

  // In the background timers may never fire and answers never come, so nothing waits for them.
  watchAppState(state => {
    if (state === 'active') return
    for (const queue of queues.values()) {
      queue.endPause()
      if (queue.sent && queue.waiting) {
        queue.isConfirmed = false
        void sendNext(queue)
      }
    }
  })

  /** `confirmed` is the state before the change was shown; it counts when nothing else is under way. */
  return (key: string, confirmed: State, wanted: State, send: () => Promise<boolean>) =>
    new Promise<WriteResult<State>>(finish => {
      const busy = queues.get(key)
      const queue: Queue<State> = busy ?? { confirmed, isConfirmed: true, endPause: () => undefined }
      queue.waiting?.finish({ end: 'replaced', confirmed: queue.confirmed })
      queue.waiting = { wanted, send, finish }
      if (busy) return
      queues.set(key, queue)
      void sendAll(key, queue)
    })
}
