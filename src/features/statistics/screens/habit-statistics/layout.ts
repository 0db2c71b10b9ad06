import { dh, HEADER_OFFSET } from '@/ui/theme/dimensions'

/** Height of the picture at the top. */
export const PREVIEW_FULL = dh(178)

/** The scroll offset at which the white header replaces the picture. */
export const PICTURE_GONE = PREVIEW_FULL - HEADER_OFFSET - dh(20)
export const CONTROLS_SHRINK = PREVIEW_FULL - HEADER_OFFSET - dh(48)
