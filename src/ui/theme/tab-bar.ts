import { BOTTOM_OFFSET, dw } from './dimensions'

/** The bar below the tabs. Their screens keep their content clear of it. */
export const TAB_BAR_HEIGHT = dw(50)
export const TAB_BAR_FULL_HEIGHT = TAB_BAR_HEIGHT + BOTTOM_OFFSET
