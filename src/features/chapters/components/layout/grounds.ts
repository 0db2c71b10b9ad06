import type { Picture } from '@/ui/pictures/images'

/** The paper on which an ordinary page is drawn. */
export const PAGE_GROUND: Picture = require('./bg-1.png')
