/** What every event says about this start of the app. Null until it has been read. */
export const sessionInfo: {
  /** Earlier sessions on this install: 0 in the first one. */
  number: number | null
  /** Whole days since the first start. */
  retentionDay: number | null
} = { number: null, retentionDay: null }
