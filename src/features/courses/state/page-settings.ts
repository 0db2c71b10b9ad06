/*
 * Turns the answer given on a course page into a thunk that saves it as a setting, or into null if
 * the page sets nothing. One exported function goes by the type of the chapter, the other by the
 * type of the page, and `sendPageChanges` dispatches what both return. Null from the first also
 * tells that caller to send the answer as a form. Habit edits pass through `orFail`, and those
 * that an open edit screen could overwrite also go through `withDraft`.
 */
import type { AppThunk } from '@/app/store/state'
import { editCourseRemindNotification, editDailyReflectionRemindNotification } from '@/features/account/state/profile'
import { updateUserHabit, updateUserHabitAndRescheduleNotification } from '@/features/habits/state/editing'
import { updateTimes } from '@/features/habits/state/editing-body'
import { getUserHabitDraft } from '@/features/habits/state/getters'
import type { UserHabitChanges, UserHabitDraft, UserHabitMerged } from '@/features/habits/state/records'
import { updateUserHabitDraft } from '@/features/habits/state/slice'
import { TYPES_CHAPTER, TYPES_PICKER, TYPES_SETTINGS, type TypeChapter } from './constants'
import type { CoursePage } from './page-records'
import type { PageDraftContent } from './records'

/** Rejects if the setting wasn't saved. Null if the page changes no setting. */
type Writing = AppThunk<Promise<void>> | null

const { SMALL_STEPS, HABIT_HOOK, REWARD, INTENTION_DAYS, INTENTION_LOCATION, INTENTION_TIME } = TYPES_SETTINGS

/**
 * A habit edit can report failure by resolving to false. Throwing here makes `sendPageChanges`
 * reject, which keeps the player on the page.
 */
const orFail = async (update: Promise<boolean>) => {
  if (!(await update)) throw new Error('The habit was not changed')
}

const writeHabit =
  (id: number, changes: UserHabitChanges): AppThunk<Promise<void>> =>
  dispatch =>
    orFail(dispatch(updateUserHabit({ id, ...changes })))

/** Also changes the draft of an edit screen below the chapter, which would otherwise undo the edit when it saves. */
const withDraft =
  (
    id: number,
    edit: AppThunk<Promise<boolean>>,
    change: (draft: UserHabitDraft) => UserHabitDraft,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Must come first: if the edit is refused, this throws and the draft stays untouched.
    await orFail(dispatch(edit))
    // Read after the wait, so the change applies to the draft as it is by then. A draft of another
    // habit is left alone.
    const draft = getUserHabitDraft(getState())
    if (draft?.id === id) dispatch(updateUserHabitDraft(change(draft)))
  }

/**
 * `times` is excluded because the same changes go into the draft unmerged, and a whole list would
 * replace the slots edited there.
 */
const writeHabitAndDraft = (id: number, changes: Omit<UserHabitChanges, 'times'>) =>
  withDraft(id, updateUserHabit({ id, ...changes }), () => changes)

function getRequestIntention(habit: UserHabitMerged, page: CoursePage, draft: PageDraftContent): Writing {
  const { id, type, times } = habit
  if (page.type === 'week_days' && page.setting_type === INTENTION_DAYS)
    return dispatch =>
      orFail(dispatch(updateUserHabitAndRescheduleNotification(id, type, { repeat_days: draft.days }, 'remind')))
  // An answer without text is stored as one empty place, not as an empty list.
  if (page.type === 'selector' && page.setting_type === INTENTION_LOCATION)
    return writeHabit(id, { places: [draft.text ?? ''] })
  if (page.type === 'picker' && page.content.picker_type === TYPES_PICKER.TIME && page.setting_type === INTENTION_TIME)
    return writeHabit(id, { times: updateTimes(times, { time: draft.time, id: draft.id }) })
  return null
}

/**
 * In seconds, the unit of `habit_hook_remind_before_seconds`.
 */
const HOUR = 3600

/** The first hook turns its reminder on. Later hooks keep what the person has set, including none. */
const getHookChanges = (habit: UserHabitMerged, { text }: PageDraftContent): UserHabitChanges => ({
  habit_hook_text: text,
  ...(!habit.habit_hook_text && {
    habit_hook_remind_before_seconds: habit.habit_hook_remind_before_seconds ?? HOUR,
  }),
})

/** Saves the answer as a setting of the habit, if the chapter is for that setting. */
export function getSettingsRequest(
  chapterType: TypeChapter | undefined,
  habit: UserHabitMerged,
  page: CoursePage,
  draft: PageDraftContent,
): Writing {
  const isSelector = (setting: string) => page.type === 'selector' && page.setting_type === setting
  // The chapter type alone isn't enough; the page must match as well. A selector without
  // `setting_type` in a hook chapter gives null.
  switch (chapterType) {
    case TYPES_CHAPTER.SMALL_STEPS: {
      const isUnits = page.type === 'picker' && page.content.picker_type === TYPES_PICKER.UNITS
      const changes = { small_steps_unit: draft.unit, small_steps_value: draft.value }
      return isUnits && page.setting_type === SMALL_STEPS ? writeHabitAndDraft(habit.id, changes) : null
    }
    case TYPES_CHAPTER.HABIT_HOOK:
      return isSelector(HABIT_HOOK) ? writeHabitAndDraft(habit.id, getHookChanges(habit, draft)) : null
    case TYPES_CHAPTER.REWARD:
      return isSelector(REWARD) ? writeHabitAndDraft(habit.id, { reward_key: draft.text }) : null
    case TYPES_CHAPTER.INTENTION:
      return getRequestIntention(habit, page, draft)
    default:
      return null
  }
}

/** Saves the reminder that an answer sets, in chapters of any type. */
export function getRequestForReminder(habit: UserHabitMerged, page: CoursePage, draft: PageDraftContent): Writing {
  const { time, has_notify, id: slotId } = draft
  const { id, type, times } = habit
  // Answers without a time, such as the text of a selector, set no reminder.
  if (!time) return null
  if (page.type === 'habit_reminder') {
    // The chosen time becomes the slot's `reminder`, and its own `time` isn't passed. Choosing
    // 07:45 for slot 70 at 08:00 keeps 08:00 and sets the reminder to 07:45. Without a slot in the
    // answer the habit's first one is used; the id is undefined if the habit has no times.
    const slot = { has_notify, reminder: time, id: slotId ?? times[0]?.id }
    const changes = { times: updateTimes(times, slot) }
    const edit = updateUserHabitAndRescheduleNotification(id, type, changes, 'remind')
    // This `draft` is the edit screen's, not the page's answer. The slot is merged into its own
    // list, so slots that exist only there survive.
    return withDraft(id, edit, draft => ({ times: updateTimes(draft.times, slot) }))
  }
  if (page.type !== 'reminder') return null
  // The first two cases change notifications of the account, not of the habit, so no habit draft
  // needs to follow.
  switch (page.content.notification_type) {
    case 'back_to_course':
      return async dispatch =>
        void (await dispatch(
          editCourseRemindNotification({ back_to_course_reminder_time: time, has_back_to_course_notify: true }),
        ))
    case 'daily_reflection':
      return async dispatch =>
        void (await dispatch(
          editDailyReflectionRemindNotification({
            daily_reflection_reminder_time: time,
            has_daily_reflection_notify: true,
          }),
        ))
    case 'habit_reflection': {
      const changes = { reflection_reminder_time: time, has_reflection_notify: true }
      const edit = updateUserHabitAndRescheduleNotification(id, type, changes, 'reflection')
      // These are plain fields without a list to merge, so the draft can take the same object.
      return withDraft(id, edit, () => changes)
    }
    // Reached only if the loaded content holds a value outside the declared three; nothing is
    // saved then.
    default:
      return null
  }
}
