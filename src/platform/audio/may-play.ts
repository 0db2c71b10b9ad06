/** Browsers refuse to play sound before the first touch, and `play` would throw an error that nobody can catch. */
export const mayPlay = (): boolean => globalThis.navigator?.userActivation?.hasBeenActive !== false
