/** Describes this start of the app; `trackEvent` adds it to every event. Null until it has been read. */
export const sessionInfo: {
  /** Earlier sessions on this install: 0 in the first one. */
  number: number | null
  /** Whole days since the first start. */
  retentionDay: number | null
} = { number: null, retentionDay: null }
