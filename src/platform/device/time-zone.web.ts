/** Browsers apply a new time zone at once. */
export const hasTimeZoneChanged = () => false
