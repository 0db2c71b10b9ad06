import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'

export const THEMES_NAMES = { GREEN: 'GREEN', BROWN: 'BROWN' } as const
export type ThemeName = keyof typeof THEMES_NAMES

/** Green is for habits and routines, brown for the day and for the journal itself. */
export const THEMES = {
  GREEN: {
    name: THEMES_NAMES.GREEN,
    color: COLORS.BLUE_GREEN,
    shaded: COLORS.GREYISH_TEAL,
    bg: IMAGES.BG_REFLECTION_GREEN,
  },
  BROWN: {
    name: THEMES_NAMES.BROWN,
    color: COLORS.MUSHROOM,
    shaded: COLORS.PALE_BROWN,
    bg: IMAGES.BG_REFLECTION_BROWN,
  },
} as const
export type Theme = (typeof THEMES)[ThemeName]
