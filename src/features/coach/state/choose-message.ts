import { weakMapMemoize } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { addDays, today } from '@/core/dates/date'
import { t } from '@/core/texts'
import { getDay } from '@/features/courses/state/slice'
import { userHabitIsHabit } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { selectUserHabit } from '@/features/habits/state/selectors'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { getIsFirstSessionFirstCoach } from '@/features/onboarding/state/first-session-selectors'
import { MENTAL_COACH_MESSAGE_TYPES } from './constants'
import { getOfferedChapter, type OfferedChapter } from './offered-chapter'
import type { CoachMessage } from './records'
import { getVisibleSmallMessages } from './selectors'
import { getBannerStory } from './super-story-banner'
import { getTimedTexts } from './timed-kinds'

/**
 * The coach's current message about a habit: a chapter that is required, else the first timed message that is due, else
 * the next chapter.
 */
export function chooseMessage(state: AppState, userHabitId: TodayItem['id']): CoachMessage | null {
  const habit = selectUserHabit(state, { userHabitId })
  if (!habit) return null
  const offer = getOfferedChapter(state, habit.id)
  const chapter = offer && toMessage(offer)
  if (chapter?.canSkip === false) return place(state, habit, chapter)
  const message = getTimedMessage(state, habit) ?? (isPastKnown(state) ? chapter : null)
  return message && place(state, habit, message)
}

/** Beside a banner the coach speaks only when she is pressed, and then over the habit. What is required doesn't wait. */
function place(state: AppState, habit: UserHabitMerged, message: CoachMessage): CoachMessage | null {
  const hasBanner = getBannerStory(state, habit.id) !== null
  const isLarge = hasBanner || message.isLarge
  if (!isLarge && !getVisibleSmallMessages(state)) return null
  // The first session explains the coach by her message.
  const isOnRequest = hasBanner && message.canSkip && !getIsFirstSessionFirstCoach(state)
  return {
    ...message,
    isLarge,
    isOnRequest,
    icon: (isLarge && userHabitIsHabit(habit) && habit.icon_active) || message.icon,
  }
}

function getTimedMessage(state: AppState, habit: UserHabitMerged): CoachMessage | null {
  for (const type of Object.values(MENTAL_COACH_MESSAGE_TYPES)) {
    const texts = getTimedTexts(state, habit, type)
    if (texts) return { ...texts, type, userHabitId: habit.id, icon: '', isLarge: false, canSkip: true }
  }
  return null
}

function toMessage({ userHabit, module, chapter, isLarge, canSkip }: OfferedChapter): CoachMessage {
  return {
    type: 'chapter',
    userHabitId: userHabit.id,
    icon: chapter.journey_active_icon ?? '',
    progress: t('COACH.SUBTITLE', {
      module_name: module.journey_title ?? '',
      chapters_completed: chapter.chapter_number,
      chapters_counted: module.chapters.length,
    }),
    title: chapter.title ?? '',
    shortTitle: chapter.journey_title ?? '',
    message: chapter.description || t('COACH.DEFAULT'),
    btnText: isLarge ? t('COACH.CONTINUE') : pickButtonText(userHabit.id, chapter.id),
    isLarge,
    // Small messages can always be closed.
    canSkip: canSkip || !isLarge,
  }
}

/** Random, but always the same for one chapter. */
const pickButtonText = weakMapMemoize((_userHabitId: number, _chapterId: number) => {
  const texts = t<string[]>('COACH.BTN_TITLES')
  return texts[Math.floor(Math.random() * texts.length)]
})

/** Whether past days are loaded, so that a missed day can be detected. Also true if loading has failed. */
const isPastKnown = (state: AppState) => getDay(state, addDays(today(), -1)) !== undefined || getLoadingCompleted(state)
