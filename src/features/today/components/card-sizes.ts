import { dw, WINDOW } from '@/ui/theme/dimensions'

/** Diameter of a card in the grid, and its horizontal margin. */
export const SMALL_HABIT_SIZE_ITEM = dw(126)
export const SMALL_HABIT_MARGIN_ITEM = dw(12)

/** Diameter of a big card, and the distance from one to the next. */
export const BIG_HABIT_SIZE_ITEM = dw(276)
/** The space on each side of a centred big card. */
export const BIG_HABIT_MARGIN_ITEM = (WINDOW.width - BIG_HABIT_SIZE_ITEM) / 2
