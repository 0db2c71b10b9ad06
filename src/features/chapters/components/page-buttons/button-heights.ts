import type { PageButton } from '@/features/courses/state/page-records'
import { getMarginBottom, MARGINS, SIZES } from './page-button-styles'

/** The space at the bottom of a page for each type of button. */
const HEIGHT_BIG = getMarginBottom(MARGINS.BIG) + SIZES.BIG
const HEIGHT_BIG_WITH_SKIP = MARGINS.BIG_ABOVE_SKIP + SIZES.BIG
export const HEIGHT_SKIP = getMarginBottom(MARGINS.SKIP) + SIZES.SKIP
const HEIGHT_BIG_SKIP = HEIGHT_BIG_WITH_SKIP + HEIGHT_SKIP
export const HEIGHT_SMALL = getMarginBottom(MARGINS.SMALL) + SIZES.SMALL

export function getHeightButton(button?: PageButton | null) {
  switch (button?.type) {
    case 'big':
      return button.skip ? HEIGHT_BIG_SKIP : HEIGHT_BIG
    case 'small':
      return HEIGHT_SMALL
    case 'skip':
      return HEIGHT_SKIP
    default:
      return 0
  }
}
