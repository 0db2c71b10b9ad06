import { dh, dw, HEADER_OFFSET, WINDOW } from '@/ui/theme/dimensions'

const PREVIEW_FULL = dh(178)
const PREVIEW = dh(64)
const HEADER_FULL = dh(178)
const HEADER = dh(90)
const COURSE_HEADER = dh(73)

/** So far the list has to be scrolled before the button to go on appears. */
export const DELTA = PREVIEW_FULL - PREVIEW + HEADER_FULL - HEADER
/** Even a short course can be scrolled as far as that. */
export const MIN_HEIGHT_OF_MODULES = WINDOW.height - HEADER - PREVIEW - COURSE_HEADER + 90

export const PICTURE_HEIGHT = dw(276)
/** Where the list is scrolled to when the picture has left and the white bar takes its place. */
export const PICTURE_GONE = PICTURE_HEIGHT - HEADER_OFFSET - dh(20)
export const BACK_SHRINKS = PICTURE_HEIGHT - HEADER_OFFSET - dh(48)
