import type { Mood } from '@/features/journal/state/moods'
import { COLORS } from '@/ui/theme/colors'

/** From cool to warm colours. */
export const MOOD_COLORS: Record<Mood['id'], string> = {
  TERRIBLE: COLORS.STEEL_BLUE,
  BAD: COLORS.GREYISH_TEAL,
  OKAY: COLORS.SALOMIE,
  GOOD: COLORS.SANDY_BROWN,
  SUPER: COLORS.BROWNISH_ORANGE,
}
