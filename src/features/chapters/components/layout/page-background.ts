import type { Picture } from '@/ui/pictures/images'

/** The background of ordinary pages. */
export const PAGE_BACKGROUND: Picture = require('./bg-1.png')
