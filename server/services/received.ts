const MAX_LENGTH = 5_000_000

/** The latest received items, kept in memory for the testers' page. */
class Memory<Item extends object> {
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

export interface Variant {
  experiment_id: number
  variant_id: string | number
  country: string | null
  source: string | null
  campaign_id: string | number | null
}

const MAX_VARIANTS = 10_000

export class Received {
  outbox = new Memory<{ email: string; code: string }>(100)
  events = new Memory<{ kind: string; [field: string]: unknown }>(1000)
  tickets = new Memory<object>(100)
  /** The variant of each installation, by installation and experiment. */
  variants = new Map<string, Variant>()
  rules: Rule[] = []

  addVariant(idfo: string, variant: Variant) {
    this.variants.set(`${idfo} ${variant.experiment_id}`, variant)
    if (this.variants.size > MAX_VARIANTS) this.variants.delete(this.variants.keys().next().value!)
  }

  clear() {
    this.outbox.clear()
    this.events.clear()
    this.tickets.clear()
    this.variants.clear()
    this.rules = []
  }
}
