/** Selectors that find nothing return these: the same reference every time, so that no component renders again. */
export const EMPTY_ARR: never[] = []
export const EMPTY_OBJ: Record<string, never> = {}
