/** Dates in browsers follow the device's time zone by themselves. */
export const hasTimeZoneChanged = () => false
