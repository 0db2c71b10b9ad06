/** A phone has no page whose address could tell where the back end is; its build names it. */
export const OWN_ORIGIN = ''
