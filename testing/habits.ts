import type { CatalogueHabit, HabitType, UserHabit } from '@/features/habits/state/records'
import { aHabit } from './courses'

/** A record of the catalogue. Routines have two jobs, the second one listed first. */
export const aCatalogueHabit = (id: number, type: HabitType = 'habit', fields: Partial<CatalogueHabit> = {}) =>
  ({
    id,
    habit_id: id,
    type,
    category_id: 1,
    name: `${type} ${id}`,
    description: 'One line',
    icon_active: `active-${id}.png`,
    icon_inactive: `inactive-${id}.png`,
    created_at: '2026-01-01 00:00:00',
    on_track: 0,
    ...(type === 'routine' && {
      jobs: [2, 1].map(pos => ({ job_id: id * 10 + pos, id: id * 10 + pos, title: `Job ${pos}`, pos })),
    }),
    ...fields,
  }) as CatalogueHabit

/** A user's habit from the catalogue, as the server sends it: without a name of its own. */
export const aPresetHabit = (id: number, habit_id: number, fields: Partial<UserHabit> = {}) =>
  aHabit(id, { is_custom: false, habit_id, name: null, icon_id: null, places: [], ...fields })
