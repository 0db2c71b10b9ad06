import { AP } from '@/core/analytics/names'
import { ROUTES } from '@/core/navigation/routes'

const { today, reflection_list } = AP.REFLECTION.start.success.source

const SOURCES: Partial<Record<string, string>> = {
  [ROUTES.REFLECTION_LIST]: reflection_list,
  [ROUTES.TODAY]: today,
  [ROUTES.BOTTOM_TAB_NAVIGATOR]: today,
}

/** What events call the route that something was opened from. */
export const getSourceForEvent = (route?: string) => (route && SOURCES[route]) ?? route
