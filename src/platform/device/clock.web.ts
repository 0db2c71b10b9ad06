let isTwentyFourHours: boolean | undefined

/** Read once, when a time is first shown: a browser needs a moment to find out. */
export const uses24HourClock = () =>
  (isTwentyFourHours ??= !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12)
