import { dh, dw, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'

/** A control header with a row of progress bars under it, from the top of the screen. */
export const HEADER_PROGRESS_BAR = dh(14)
export const FULL_HEADER_HEIGHT = HEADER_PROGRESS_BAR + HEADER_HEIGHT + HEADER_OFFSET

/** The collapsing header below the status bar: at rest without its title offset, and collapsed. */
export const HEADER_FULL_HEIGHT = dw(80)
export const HEADER_SMALL_HEIGHT = dw(44)
export const HEADER_BASE_OFFSET_TITLE = dw(10)
