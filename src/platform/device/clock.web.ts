let isTwentyFourHours: boolean | undefined

/** Read once, when a time is first shown, because reading it is slow. */
export const uses24HourClock = () =>
  (isTwentyFourHours ??= !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12)
