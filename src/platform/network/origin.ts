/** Empty on phones: `BUILD_SETTINGS` holds the address of the back end. */
export const OWN_ORIGIN = ''

/** Empty on phones: they have the keys of outside services and call them directly. */
export const OWN_RELAY = ''
