/*
 * Builds the coach's message about the next chapter from the course's module, the habit's rules
 * and the space on the screen. It is the hook that may overrule what the hooks before it chose:
 * the earlier message arrives as `previous` and is kept unless the chapter is required. Buttons
 * dispatch actions that open the chapter or put it off.
 */
import { useMemo } from 'react'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { canSkipMessage, isLargeMessage } from '@/features/courses/state/message-rules'
import { userHabitIsHabit } from '@/features/habits/state/predicates'
import { getRequireChaptersCount } from '@/features/habits/state/remote-parameters'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { showNotificationError } from '@/ui/dialogs/banner'
import { TYPES_COACH_MESSAGE } from '../../state/constants'
import {
  isSettingsChapter,
  openOfferedChapter,
  putOffOfferedChapter,
  type CourseOffer,
} from '../../state/course-message'
import type { CoachMessage, CoachMessageResult } from '../../state/records'
import { useIsSmallMessage } from '../use-is-small-message'
import { toResult } from './timed-message'
import { useGetChapterDataForHabit } from './use-get-chapter-data-for-habit'

type Options = { isMultiline: boolean; show: boolean; showLargeMessage: boolean; showSmallMessage: boolean }

/** The message about the next chapter of the habit's course. Only a required chapter replaces an earlier message. */
export function useGetCoachMessageCourse(
  previous: CoachMessageResult,
  userHabit: UserHabitMerged | null,
  { isMultiline, show, showLargeMessage, showSmallMessage }: Options,
): CoachMessageResult {
  const dispatch = useAppDispatch()
  // Hooks can't be skipped, so -1 stands in for a missing habit; the message below is then null.
  const { module, currentChapter: chapter } = useGetChapterDataForHabit(userHabit?.id ?? -1)
  const isSmall = useIsSmallMessage(userHabit?.id ?? -1)
  const buttonTitle = useButtonTitle(userHabit?.id, chapter?.id)
  const canSkip = canSkipMessage(chapter, userHabit)
  const isLarge = isLargeMessage(chapter, userHabit, isSmall)
  // A message without room is still returned, only marked, so it can be told apart from having no
  // chapter.
  const isHidden = isLarge ? !showLargeMessage : !showSmallMessage

  const message = useMemo(() => {
    if (!show || !userHabit || !module || !chapter) return null
    const offer = { userHabit, module, chapter, isLarge }
    const texts = isLarge ? getLargeTexts(offer, isMultiline) : getSmallTexts(offer, isMultiline, buttonTitle)
    return {
      ...texts,
      type: TYPES_COACH_MESSAGE.MESSAGE,
      message: chapter.description || t('COACH.DEFAULT'),
      isHidden,
      isLarge,
      canSkip,
      isSettings: isSettingsChapter(chapter),
      isCourse: true,
      exerciseId: chapter.id,
      exerciseType: chapter.type,
      number: chapter.chapter_number,
      requiredNum: getRequireChaptersCount(userHabit),
      // Opening can fail, and the person then gets a notice instead of a button that does nothing.
      onPressResolve: () =>
        dispatch(openOfferedChapter(offer)).catch(() => showNotificationError({ text: t('JOURNEY.NOT_OPENED') })),
      onPressReject: () => dispatch(putOffOfferedChapter(offer)),
    } satisfies CoachMessage
  }, [show, userHabit, module, chapter, isLarge, isMultiline, buttonTitle, isHidden, canSkip, dispatch])

  // Any result counts as earlier, even one without data that only asks to wait. With a reflection
  // as `previous`, a large chapter that can't be skipped wins, while one that can be skipped
  // leaves the reflection in place.
  return previous && !(isLarge && !canSkip) ? previous : toResult(message)
}

/** The grid has less space, so it uses the chapter's shorter name. */
const getName = ({ chapter }: CourseOffer, isMultiline: boolean) =>
  (isMultiline ? chapter.journey_title : chapter.title) ?? ''

function getLargeTexts(offer: CourseOffer, isMultiline: boolean) {
  const { userHabit, chapter } = offer
  const title = getName(offer, isMultiline)
  const icon = (userHabitIsHabit(userHabit) ? userHabit.icon_active : chapter.journey_active_icon) ?? ''
  return { icon, title, subTitle: title, btnText: t('COACH.CONTINUE') }
}

function getSmallTexts(offer: CourseOffer, isMultiline: boolean, btnText: string) {
  const { module, chapter } = offer
  // The count takes the number of the offered chapter, not of finished ones: the first of two
  // reads 1/2 before it is done. The chapter's name moves to the subtitle.
  const title = t('COACH.SUBTITLE', {
    module_name: module.journey_title ?? '',
    chapters_completed: chapter.chapter_number,
    chapters_counted: module.chapters.length,
  })
  return { icon: chapter.journey_active_icon ?? '', title, subTitle: getName(offer, isMultiline), btnText }
}

/** Picks a random button text, a new one for each chapter. */
const useButtonTitle = (userHabitId?: number, chapterId?: number) =>
  useMemo(() => {
    // `Math.random()` stays below 1, so the index stays inside the list: with three titles, 0.99
    // gives 2. The memo keeps the choice stable between renders.
    const titles = t<string[]>('COACH.BTN_TITLES')
    return titles[Math.floor(Math.random() * titles.length)]
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [userHabitId, chapterId])
