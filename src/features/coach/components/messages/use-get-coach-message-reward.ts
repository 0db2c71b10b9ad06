import { useEffect, useMemo } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { withoutEmoji } from '@/core/texts/text-helpers'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { DEFAULT_TIME_ID, MENTAL_COACH_MESSAGE_TYPES } from '../../state/constants'
import { isOver, selectCanShowCoachReward, selectRewardWindow } from '../../state/message-windows'
import type { CoachMessageResult } from '../../state/records'
import { getRewardItem } from '../../state/selectors'
import { openReward } from '../../state/timed-messages'
import { createTimedMessage, getTitle, selectNameForTitle, toResult, useCloseMessage } from './timed-message'
import { useFinishCoachMessageTimeout } from './use-finish-coach-message-timeout'

const { REWARD } = MENTAL_COACH_MESSAGE_TYPES
const TEXTS = 'COACH.MESSAGES.REWARD'

/** The message after a check, about the reward that the person has promised themselves. */
export function useGetCoachMessageReward(
  previous: CoachMessageResult,
  userHabit: UserHabitMerged | null,
  isSmallAllowed: boolean,
): CoachMessageResult {
  const dispatch = useAppDispatch()
  const userHabitId = userHabit?.id ?? -1
  const window = useAppSelector(state => selectRewardWindow(state, { userHabitId }))
  const timeId = window?.timeId ?? DEFAULT_TIME_ID
  const item = useAppSelector(state => getRewardItem(state, { timeId, userHabitId }))
  const canShow = useAppSelector(state => selectCanShowCoachReward(state, { timeId, userHabitId }))
  const name = useAppSelector(selectNameForTitle)
  const actions = useCloseMessage(REWARD, userHabitId)

  useEffect(() => {
    if (window) dispatch(openReward(userHabitId, window))
  }, [dispatch, userHabitId, window])
  useFinishCoachMessageTimeout(REWARD, item)

  const reward = withoutEmoji(userHabit?.reward_key)
  const isShown = isSmallAllowed && canShow && !!window && !isOver(window)
  const message = useMemo(() => {
    if (!isShown) return null
    return createTimedMessage(require('../icon-reward.png'), {
      title: getTitle(TEXTS, name),
      message: t(`${TEXTS}.MESSAGE`, { reward }),
      btnText: t(`${TEXTS}.BTN`),
      ...actions,
    })
  }, [isShown, name, reward, actions])
  return previous ?? toResult(message)
}
