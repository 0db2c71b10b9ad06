/** The local back end also serves the page. */
export const OWN_ORIGIN = window.location.origin

/** Path of our back end that passes requests on to outside services, whose keys a page must not hold. */
export const OWN_RELAY = `${OWN_ORIGIN}/relay`
