import { dh, HEADER_OFFSET } from '@/ui/theme/dimensions'

/** Of the picture at the top. */
export const PREVIEW_FULL = dh(178)

/** Where the page is scrolled to when the picture has left and the white bar takes its place. */
export const PICTURE_GONE = PREVIEW_FULL - HEADER_OFFSET - dh(20)
export const CONTROLS_SHRINK = PREVIEW_FULL - HEADER_OFFSET - dh(48)
