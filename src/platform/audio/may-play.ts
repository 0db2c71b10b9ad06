/** Before the first touch browsers refuse sound, and the refusal would end as an uncaught error. */
export const mayPlay = (): boolean => globalThis.navigator?.userActivation?.hasBeenActive !== false
