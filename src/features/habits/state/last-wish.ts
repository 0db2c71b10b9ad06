import { isAppActive } from '@/platform/app-life/app-state'

/**
 * How a wish ended: the server has it, refused it, did not answer, or the person wished something else before it was
 * through. `held` is the state that the server holds, as far as is known.
 */
export type WishOutcome<State> = { end: 'done' | 'refused' | 'failed' | 'replaced'; held: State }

type Wish<State> = {
  wanted: State
  /** Answers whether the server took it. */
  send: () => Promise<boolean>
  finish: (outcome: WishOutcome<State>) => void
}

type Line<State> = { held: State; isSure: boolean; next?: Wish<State> }

/**
 * Sends wishes about one thing one after another, so that they cannot overtake each other on the way. Of those that
 * wait only the last is sent: quick taps end in what the person wanted last, here and on the server.
 */
export function createLastWish<State>(isSame: (a: State, b: State) => boolean) {
  const lines = new Map<string, Line<State>>()

  async function work(key: string, line: Line<State>) {
    // The picture with the change comes first. A wish taken back by then needs no request at all.
    // An app that is being left has no later moment for either.
    if (isAppActive()) await new Promise(resolve => setTimeout(resolve))
    for (let wish = line.next; wish; wish = line.next) {
      line.next = undefined
      const end = await fulfil(line, wish)
      wish.finish({ end: line.next ? 'replaced' : end, held: line.held })
    }
    lines.delete(key)
  }

  async function fulfil(line: Line<State>, { wanted, send }: Wish<State>) {
    if (line.isSure && isSame(line.held, wanted)) return 'done'
    try {
      const isTaken = await send()
      if (isTaken) Object.assign(line, { held: wanted, isSure: true })
      return isTaken ? 'done' : 'refused'
    } catch {
      // The request may have arrived all the same.
      line.isSure = false
      return 'failed'
    }
  }

  /** `held` is the state before the wish was shown; it counts when nothing else is under way. */
  return (key: string, held: State, wanted: State, send: () => Promise<boolean>) =>
    new Promise<WishOutcome<State>>(finish => {
      const busy = lines.get(key)
      const line = busy ?? { held, isSure: true }
      line.next?.finish({ end: 'replaced', held: line.held })
      line.next = { wanted, send, finish }
      if (busy) return
      lines.set(key, line)
      void work(key, line)
    })
}
