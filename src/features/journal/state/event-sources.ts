import { AP } from '@/core/analytics/names'
import { ROUTES } from '@/core/navigation/routes'

const { today, reflection_list } = AP.REFLECTION.start.success.source

const SOURCES: Partial<Record<string, string>> = {
  [ROUTES.REFLECTION_LIST]: reflection_list,
  [ROUTES.TODAY]: today,
  [ROUTES.BOTTOM_TAB_NAVIGATOR]: today,
}

/** The name that events use for a source route. */
export const getSourceForEvent = (route?: string) => (route && SOURCES[route]) ?? route
