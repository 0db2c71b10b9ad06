import { setImmediate } from 'node:timers/promises'

const PIECE_MS = 10

/** Processes a long list in short slices, so that the server can handle other requests in between. */
export async function forEachInPieces<Item>(items: Iterable<Item>, work: (item: Item) => void) {
  let start = performance.now()
  for (const item of items) {
    work(item)
    if (performance.now() - start < PIECE_MS) continue
    await setImmediate()
    start = performance.now()
  }
}
