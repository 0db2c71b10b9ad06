import type { Weekday } from '@/core/dates/constants'

export type HabitType = 'habit' | 'routine'

export type UserHabitTime = {
  id: number
  /** "HH:mm", null without a set time. */
  time: string | null
  reminder: string | null
  has_notify: boolean
}

/** A slot created by the edit screens. The server assigns the id. */
export type UserHabitTimeDraft = Omit<UserHabitTime, 'id'> & { id?: number }

type UserHabitJob = { id: number; habit_job_id: number }

export type UserHabit = {
  id: number
  user_id: number
  type: HabitType
  is_custom: boolean
  /** The `id` of its catalogue record, null for a custom habit. */
  habit_id: number | null
  /** Only for custom habits; others have the catalogue's name. */
  name?: string | null
  icon_id?: number | null
  creation_datetime: string
  is_deleted?: boolean
  deleted_at?: string | null
  base_course_id: number
  base_course_version: number
  base_course_version_id: number
  required_chapters_count?: number | null
  /** Null means every day, an empty list no day. */
  repeat_days?: Weekday[] | null
  places?: string[] | null
  times: UserHabitTime[]
  users_jobs?: UserHabitJob[]
  reflection_reminder_time?: string | null
  has_reflection_notify?: boolean
  small_steps_value?: number | null
  small_steps_unit?: string | null
  /** The chosen text itself, not a key. */
  reward_key?: string | null
  habit_hook_text?: string | null
  habit_hook_remind_before_seconds?: number | null
  visual_motivation_id?: number | null
  motivation_text?: string | null
}

export type HabitCategory = {
  id: number
  order: number
  icon_active: string
  tracking_image: string
  title: string
}

export type RoutineJob = {
  id: number
  /** Referenced by `habit_job_id` of user jobs. */
  job_id: number
  title: string
  description: string
  icon_active: string
  icon_inactive: string
  pos: number
}

export type CatalogueHabit = {
  id: number
  habit_id: number
  type: HabitType
  category_id: number
  name: string
  description: string
  description_long: string
  icon_active: string
  icon_inactive: string
  journey_image: string
  /** In UTC, unlike every other date of the back end. */
  created_at?: string | null
  on_track: number
  expert_name?: string
  expert_description?: string
  expert_photo?: string
  /** "HH:mm": the suggested time and reminder. */
  time?: string
  reminder_time?: string
  /** Routines only. */
  duration?: string
  jobs?: RoutineJob[]
}

export type CategoryWithHabits = HabitCategory & { habits: CatalogueHabit[] }

export type HabitsByCategory = Record<number, CatalogueHabit[]>

export type CustomIcon = { id: number; icon_active: string; icon_inactive: string }

export type VisualMotivationPic = {
  id: number
  preview: string
  file: string
  /** No longer offered, but still shown where it is in use. */
  is_deleted: boolean
}

/** A job of the user's routine joined with the catalogue's data. `id` is the id of the user's job. */
export type UserHabitJobMerged = RoutineJob & UserHabitJob

type FromCatalogue = Omit<CatalogueHabit, keyof UserHabit | 'category_id' | 'description' | 'jobs'>

/** A user habit joined with its catalogue record, or with its icon if it is custom. */
export type UserHabitMerged = Omit<UserHabit, 'repeat_days' | 'name'> &
  Partial<FromCatalogue> & {
    name: string
    icon_active: string
    icon_inactive: string
    description: string | null
    category_id: number | null
    repeat_days: Weekday[]
    jobs?: UserHabitJobMerged[]
    mCreationDatetime: Date
    /** The same day at 00:00. */
    mCreationDate: Date
  }

/** The habit that is being created or edited. Its fields depend on where the draft was created. */
export type UserHabitDraft = Partial<Omit<UserHabit, 'times'>> &
  Partial<Omit<CatalogueHabit, keyof UserHabit>> & { times?: UserHabitTimeDraft[]; action_text?: string }

export type UserHabitCreateBody = {
  habit_id: number | null
  name?: string
  icon_id?: number
  creation_datetime: string
  base_course_id: number
  base_course_version: number
  required_chapters_count: number
}

type EditableField =
  | 'name'
  | 'icon_id'
  | 'repeat_days'
  | 'places'
  | 'reflection_reminder_time'
  | 'has_reflection_notify'
  | 'small_steps_value'
  | 'small_steps_unit'
  | 'reward_key'
  | 'habit_hook_text'
  | 'habit_hook_remind_before_seconds'
  | 'visual_motivation_id'
  | 'motivation_text'

export type UserHabitChanges = Partial<Pick<UserHabit, EditableField>> & { times?: UserHabitTimeDraft[] }

/** Missing fields aren't changed; null resets a field to its default. */
export type UserHabitEditBody = UserHabitChanges & { id: number }
