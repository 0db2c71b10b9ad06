/** The local program serves the app and answers its requests. */
export const OWN_ORIGIN = window.location.origin

/** Passes calls on to services whose keys a page must not hold. */
export const OWN_RELAY = `${OWN_ORIGIN}/relay`
