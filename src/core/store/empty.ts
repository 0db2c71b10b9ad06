/** Shared by selectors that find nothing: the same value every time, so that no screen is drawn again. */
export const EMPTY_ARR: never[] = []
export const EMPTY_OBJ: Record<string, never> = {}
