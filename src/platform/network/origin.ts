/** A phone has no page whose address could tell where the back end is; its build names it. */
export const OWN_ORIGIN = ''

/** A phone's build has the keys of other services and calls them itself. */
export const OWN_RELAY = ''
