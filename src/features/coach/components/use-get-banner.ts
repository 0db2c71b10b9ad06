import type { SuperStoryItem } from '@/features/discover/state/records'
import type { Picture } from '@/ui/pictures/images'

/** Points at the super story of a habit. */
export type CoachBanner = { type: 'banner'; story: SuperStoryItem; image: Picture; isLarge: boolean }

// PROVISIONAL: no super story has a banner yet.
export const useGetBanner = (_userHabitId: number | string, _show: boolean): CoachBanner | null => null
