/** The latest things that came in, for the testers' page. They are not worth a place in the database. */
class Memory<Item extends object> {
  private items: (Item & { at: string })[] = []
  private size: number

  constructor(size: number) {
    this.size = size
  }

  add(...items: Item[]) {
    const at = new Date().toISOString()
    this.items.push(...items.map(item => ({ at, ...item })))
    this.items.splice(0, this.items.length - this.size)
  }

  /** The newest first. */
  list() {
    return this.items.toReversed()
  }

  clear() {
    this.items = []
  }
}

export interface Rule {
  path: string
  status?: number | undefined
  code?: number | undefined
  delay_ms?: number | undefined
  times: number
}

export interface Variant {
  experiment_id: number
  variant_id: string | number
  country: string | null
  source: string | null
  campaign_id: string | number | null
}

export class Received {
  outbox = new Memory<{ email: string; code: string }>(100)
  events = new Memory<{ kind: string; [field: string]: unknown }>(1000)
  tickets = new Memory<object>(100)
  /** Which variant each install has got. */
  variants = new Map<string, Variant>()
  rules: Rule[] = []

  clear() {
    this.outbox.clear()
    this.events.clear()
    this.tickets.clear()
    this.variants.clear()
    this.rules = []
  }
}
