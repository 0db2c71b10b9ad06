import type { AppThunk } from '@/app/store/state'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { selectPrevExecutionDay } from '@/features/courses/state/daily-selectors'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { transformReflectionForCreate } from '@/features/journal/state/drafts'
import { showNotificationError } from '@/ui/dialogs/banner'
import { openOfferedChapter, putOffOfferedChapter } from '../state/offered-chapter'
import type { CoachMessage } from '../state/records'
import { endMessage, updateTimedMessages } from '../state/timed-messages'

/** What the button of a message does. Resolves when the screen that it opens is there. */
export const answerMessage =
  ({ type, userHabitId }: CoachMessage): AppThunk<unknown> =>
  dispatch => {
    if (type === 'chapter')
      return dispatch(openOfferedChapter(userHabitId)).catch(() =>
        showNotificationError({ text: t('JOURNEY.NOT_OPENED') }),
      )
    // The message on a small card may not be stored yet.
    dispatch(updateTimedMessages(userHabitId))
    if (type === 'reflection') dispatch(openJournal(userHabitId))
    return dispatch(endMessage(type, userHabitId, type === 'reflection' ? 'start' : 'close'))
  }

/** What the cross of a message does. */
export const closeMessage =
  ({ type, userHabitId, isOnRequest }: CoachMessage): AppThunk =>
  dispatch => {
    if (type !== 'chapter') dispatch(endMessage(type, userHabitId, 'close'))
    // A chapter that only comes on request needn't be put off.
    else if (!isOnRequest) dispatch(putOffOfferedChapter(userHabitId))
  }

/** Opens the journal for the missed day. */
const openJournal =
  (userHabitId: number): AppThunk =>
  (_, getState) => {
    const userHabit = selectUserHabit(getState(), { userHabitId })!
    const date = selectPrevExecutionDay(getState(), { userHabitId }) ?? undefined
    navigationService.navigate(ROUTES.REFLECTION_SETTINGS_HABIT, {
      from: ROUTES.TODAY,
      data: transformReflectionForCreate(userHabit, { date }),
    })
  }
