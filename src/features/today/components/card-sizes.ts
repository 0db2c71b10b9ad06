import { dw, WINDOW } from '@/ui/theme/dimensions'

/** Side of the round part of a card in the grid, and the empty band left and right of it. */
export const SMALL_HABIT_SIZE_ITEM = dw(126)
export const SMALL_HABIT_MARGIN_ITEM = dw(12)

/** Diameter of the big card, and the way from one to the next. */
export const BIG_HABIT_SIZE_ITEM = dw(276)
/** What is left beside a big card in the middle of the screen. */
export const BIG_HABIT_MARGIN_ITEM = (WINDOW.width - BIG_HABIT_SIZE_ITEM) / 2
