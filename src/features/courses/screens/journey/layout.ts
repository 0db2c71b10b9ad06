import { dh, dw, HEADER_OFFSET, WINDOW } from '@/ui/theme/dimensions'

const PREVIEW_FULL = dh(178)
const PREVIEW = dh(64)
const HEADER_FULL = dh(178)
const HEADER = dh(90)
const COURSE_HEADER = dh(73)

/** The scroll offset at which the button to continue appears. */
export const DELTA = PREVIEW_FULL - PREVIEW + HEADER_FULL - HEADER
/** Makes even a short course scrollable to that offset. */
export const MIN_HEIGHT_OF_MODULES = WINDOW.height - HEADER - PREVIEW - COURSE_HEADER + 90

export const PICTURE_HEIGHT = dw(276)
/** The scroll offset at which the white header replaces the picture. */
export const PICTURE_GONE = PICTURE_HEIGHT - HEADER_OFFSET - dh(20)
export const BACK_SHRINKS = PICTURE_HEIGHT - HEADER_OFFSET - dh(48)
