/** The local program serves the app and answers its requests. */
export const OWN_ORIGIN = window.location.origin
