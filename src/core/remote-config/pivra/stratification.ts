import type { Experiment, ExperimentStats, StrataParams, Variant } from './config'

let stats: ExperimentStats[] = []
let params: StrataParams = { country: null, source: null, campaign_id: null }

/** Keeps the variants of an experiment equally full among people of one country and one source. */
export const pivraStratification = {
  setStats(next: ExperimentStats[]) {
    stats = next
  },
  getParams: () => ({ ...params }),
  setParams(next: Partial<StrataParams>) {
    params = { ...params, ...next }
  },

  /** The variant that lacks most of its share; none when nobody of this country and source has joined yet. */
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
    // A variant that holds more than its share is no choice. A share of 0 gives no number that could be lowest.
    const lowest = Math.min(1, ...fills.filter(fill => fill <= 1))
    const candidates = variants.filter((_, i) => fills[i] === lowest)
    return candidates[Math.floor(Math.random() * candidates.length)]
  },
}
