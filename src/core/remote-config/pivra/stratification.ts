import type { Experiment, ExperimentStats, StrataParams, Variant } from './config'

let stats: ExperimentStats[] = []
let params: StrataParams = { country: null, source: null, campaign_id: null }

/** Distributes the variants of an experiment evenly among people of the same country and source. */
export const pivraStratification = {
  setStats(next: ExperimentStats[]) {
    stats = next
  },
  getParams: () => ({ ...params }),
  setParams(next: Partial<StrataParams>) {
    params = { ...params, ...next }
  },

  /** The variant that is furthest below its share; none if nobody of this country and source has joined yet. */
  chooseVariant({ id, variants }: Experiment): Variant | undefined {
    const rows = (stats.find(one => one.experiment_id === id)?.stratification ?? []).filter(
      row => row.country === params.country && row.source === params.source && row.campaign_id === params.campaign_id,
    )
    const total = rows.reduce((sum, row) => sum + row.count, 0)
    if (total === 0) return undefined

    const fills = variants.map(variant => {
      const count = rows.find(row => row.variant_id === variant.id)?.count ?? 0
      return count / total / ((variant.percentage ?? 0) / 100)
    })
    // Variants above their share are not chosen. A share of 0 divides by zero and is never the lowest.
    const lowest = Math.min(1, ...fills.filter(fill => fill <= 1))
    const candidates = variants.filter((_, i) => fills[i] === lowest)
    return candidates[Math.floor(Math.random() * candidates.length)]
  },
}
