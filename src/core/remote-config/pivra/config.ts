/** The document of the experiments service, the same for everybody. The device works out what applies to its person. */
export type PivraConfig = {
  remote_config: { parameters: Parameter[]; conditions?: Condition[] }
  experiments?: Experiment[]
  country?: string | null
  experiments_stratification?: ExperimentStats[]
  active_experiments?: { experiment_id: ExperimentId; variant_id: VariantId }[]
  skad_config?: unknown
}

export type ExperimentId = number | string
export type VariantId = number | string

export type Parameter = {
  key: string
  value?: unknown
  conditions?: { condition_id: number | string; value: unknown }[]
}

/** For whom something applies. Without rules it applies to everybody. */
export type Audience = {
  segments?: SegmentRule[] | null
  performed_events?: EventRule[] | null
  idfo?: { condition?: string; value?: string } | null
}
export type SegmentRule = { option: string; condition?: string; type?: string; value?: unknown[] }
export type EventRule = { name: string; condition?: string; count?: number | string }

/** Of the conditions that hold, the one with the highest `priority` counts. */
export type Condition = Audience & { id: number | string; priority: number }

export type Experiment = Audience & {
  id: ExperimentId
  /** People join while it is "running" and keep their variant while it is "collecting". */
  status: string
  new_users_only?: boolean
  /** The share of the audience that joins, in per cent. */
  percentage?: number
  variants: Variant[]
}

/** `percentage` is its share of those who join; without one it gets an equal part of what the others leave. */
export type Variant = { id: VariantId; percentage?: number; parameters: VariantParameter[] }
type VariantParameter = { key: string; value?: unknown; use_default_value?: boolean }

/** How many devices already have each variant, by country and source. */
export type ExperimentStats = { experiment_id: ExperimentId; stratification: VariantStats[] }
type VariantStats = { variant_id: VariantId; count: number } & StrataParams
export type StrataParams = { country: string | null; source: string | null; campaign_id: string | null }

/** The device was drawn out of the experiment, for good. */
export const SKIPPED = 'skipped'
/** Experiment → variant, or `SKIPPED`. */
export type SelectedVariants = Record<string, VariantId>
