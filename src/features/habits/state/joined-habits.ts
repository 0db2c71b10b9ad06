/*
 * Joins the user's habits with what the catalogue knows about them, into records that can be shown
 * directly. joinHabit picks the source, which is an icon for custom habits and a catalogue record
 * for the others, and hands it to remember. That runs the join only if the habit or its source is
 * a different object than last time, so both must be replaced, not mutated, when they change.
 */
import { DAYS_NAMES_LIST_MUTABLE } from '@/core/dates/constants'
import { parseDate } from '@/core/dates/date'
import { findHabit } from './getters'
import { userHabitIsHabit, userHabitIsHabitCustom } from './predicates'
import type { CatalogueHabit, CustomIcon, HabitsByCategory, UserHabit, UserHabitMerged } from './records'

type Catalogue = { habits: HabitsByCategory; routines: HabitsByCategory; icons: CustomIcon[] }

/** The fields that are taken from the user's record. */
function ownPart(habit: UserHabit) {
  const mCreationDatetime = parseDate(habit.creation_datetime)
  return {
    ...habit,
    // The catalogue's places are only suggestions.
    places: habit.places,
    repeat_days: habit.repeat_days ?? DAYS_NAMES_LIST_MUTABLE,
    mCreationDatetime,
    mCreationDate: parseDate(habit.creation_datetime.slice(0, 'YYYY-MM-DD'.length)),
  }
}

const joinCustom = (habit: UserHabit, icon?: CustomIcon): UserHabitMerged => ({
  ...ownPart(habit),
  name: habit.name ?? '',
  icon_active: icon?.icon_active ?? '',
  icon_inactive: icon?.icon_inactive ?? '',
  description: null,
  category_id: null,
})

function joinPreset(habit: UserHabit, { jobs, ...record }: CatalogueHabit): UserHabitMerged {
  // The order matters: the user's fields, including the id, override those of the catalogue, and
  // the name is then set back to the catalogue's.
  const joined = { ...record, ...ownPart(habit), name: record.name }
  return userHabitIsHabit(habit) ? joined : { ...joined, jobs: joinJobs(habit, jobs) }
}

/** Omits jobs that the catalogue no longer has. */
function joinJobs(habit: UserHabit, jobs: CatalogueHabit['jobs'] = []) {
  return (habit.users_jobs ?? [])
    .flatMap(userJob => {
      const job = jobs.find(({ job_id }) => job_id === userJob.habit_job_id)
      // The user's fields win over those of the job. An empty array makes flatMap drop the entry.
      return job ? [{ ...job, ...userJob }] : []
    })
    .sort((a, b) => a.pos - b.pos)
}

type Join = { habit: UserHabit; source: unknown; joined: UserHabitMerged }
/**
 * Holds one entry per user habit, which a new join replaces.
 */
const joins = new Map<number, Join>()

/** Memoises joined habits, so that editing one habit only re-renders its card. */
function remember(habit: UserHabit, source: unknown, join: () => UserHabitMerged) {
  const known = joins.get(habit.id)
  if (known?.habit === habit && known.source === source) return known.joined
  const joined = join()
  joins.set(habit.id, { habit, source, joined })
  return joined
}

/** Null if the habit's catalogue record isn't loaded. */
export function joinHabit(habit: UserHabit, { habits, routines, icons }: Catalogue) {
  if (userHabitIsHabitCustom(habit)) {
    // The icon may be undefined. The habit is then joined with empty icons, and joined again once
    // the icon is found, because the source differs.
    const icon = icons.find(({ id }) => id === habit.icon_id)
    return remember(habit, icon, () => joinCustom(habit, icon))
  }
  const record = findHabit(userHabitIsHabit(habit) ? habits : routines, habit.habit_id)
  // Without a record nothing is remembered, so a later call can still join.
  return record && remember(habit, record, () => joinPreset(habit, record))
}
