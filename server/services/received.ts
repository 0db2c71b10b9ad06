/*
 * Collects in memory what testers want to look up or have set: sent codes, events, tickets,
 * variants and rules for requests. Each list drops its oldest entries when it grows too long, and
 * clear empties everything at once.
 */
import { LIMITS } from '../limits.ts'

const MAX_LENGTH = 5_000_000

/** The latest received items, kept in memory for the testers' page. */
class Memory<Item extends object> {
  /**
   * Oldest first. The length of each item's JSON text is kept, so that dropping it needs no second
   * stringify.
   */
  private entries: { item: Item & { at: string }; length: number }[] = []
  private length = 0
  private maxCount: number

  constructor(maxCount: number) {
    this.maxCount = maxCount
  }

  add(...items: Item[]) {
    const at = new Date().toISOString()
    for (const item of items) {
      const { length } = JSON.stringify(item)
      this.entries.push({ item: { at, ...item }, length })
      this.length += length
    }
    // The sum reaches 0 with the last entry, so shift always finds one. An item above MAX_LENGTH
    // pushes out everything, itself included.
    while (this.entries.length > this.maxCount || this.length > MAX_LENGTH) this.length -= this.entries.shift()!.length
  }

  /** The newest first. */
  list() {
    return this.entries.map(({ item }) => item).reverse()
  }

  clear() {
    this.entries = []
    this.length = 0
  }
}

interface Rule {
  path: string
  status?: number | undefined
  code?: number | undefined
  delay_ms?: number | undefined
  times: number
}

export class Received {
  outbox = new Memory<{ email: string; code: string }>(100)
  events = new Memory<{ kind: string; [field: string]: unknown }>(1000)
  tickets = new Memory<object>(100)
  /** The variant of the experiment that each installation has, the latest last. */
  variants = new Map<string, number>()
  rules: Rule[] = []

  addVariant(idfo: string, variant: number) {
    // A Map keeps the place of a key that is set again, so it must go first to become the latest.
    this.variants.delete(idfo)
    this.variants.set(idfo, variant)
    if (this.variants.size > LIMITS.installations) this.variants.delete(this.variants.keys().next().value!)
  }

  clear() {
    this.outbox.clear()
    this.events.clear()
    this.tickets.clear()
    this.variants.clear()
    this.rules = []
  }
}
