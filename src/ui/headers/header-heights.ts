import { dw } from '@/ui/theme/dimensions'

/** The collapsing header below the status bar: at rest without its title offset, and collapsed. */
export const HEADER_FULL_HEIGHT = dw(80)
export const HEADER_SMALL_HEIGHT = dw(44)
export const HEADER_BASE_OFFSET_TITLE = dw(10)

/** The scroll offset at which the header is collapsed. */
export const HEADER_WAY = dw(61)
