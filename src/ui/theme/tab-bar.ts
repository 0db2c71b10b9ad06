import { BOTTOM_OFFSET, dw } from './dimensions'

/** Height of the tab bar. Screens in tabs need this much padding at the bottom. */
export const TAB_BAR_HEIGHT = dw(50)
export const TAB_BAR_FULL_HEIGHT = TAB_BAR_HEIGHT + BOTTOM_OFFSET
