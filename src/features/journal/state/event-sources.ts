import { AP } from '@/core/analytics/names'
import { ROUTES } from '@/core/navigation/routes'
import type { ReflectionDraft } from './drafts'

const { source, reflection_type } = AP.REFLECTION.start.success

const SOURCES: Partial<Record<string, string>> = {
  [ROUTES.REFLECTION_LIST]: source.reflection_list,
  [ROUTES.TODAY]: source.today,
  [ROUTES.BOTTOM_TAB_NAVIGATOR]: source.today,
}

/** The name that events use for a source route. */
export const getSourceForEvent = (route?: string) => (route && SOURCES[route]) ?? route

/** What events tell about the subject of an entry. */
export const ABOUT_DAY = { reflection_type: reflection_type.day }
export const getAboutHabit = ({ habit_id, is_custom }: Pick<ReflectionDraft, 'habit_id' | 'is_custom'>) => ({
  reflection_type: reflection_type.habit,
  habit_id: is_custom ? null : (habit_id ?? null),
  custom: Boolean(is_custom),
})
