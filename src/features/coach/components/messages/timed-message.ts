import { useMemo } from 'react'
import type { AppState } from '@/app/store/state'
import { useAppDispatch } from '@/core/store/hooks'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { removeEmoji } from '@/core/texts/text-helpers'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import type { Picture } from '@/ui/pictures/images'
import { COLOR_COACH_BTN, TYPES_COACH_MESSAGE, type MentalCoachMessageType } from '../../state/constants'
import type { CoachMessage, CoachMessageResult } from '../../state/records'
import { endMessage } from '../../state/timed-messages'

type Words = Pick<CoachMessage, 'title' | 'message' | 'btnText' | 'onPressResolve' | 'onPressReject'>

/** All messages that show for a while look the same. */
export const createTimedMessage = (picture: Picture, words: Words): CoachMessage => ({
  ...words,
  type: TYPES_COACH_MESSAGE.MESSAGE,
  icon: picture,
  subIcon: picture,
  isLarge: false,
  isCompact: true,
  canSkip: true,
  showClose: true,
  showSkip: false,
  useMinHeight: true,
  disabledMessageTouchable: true,
  colorBtn: COLOR_COACH_BTN.GREEN,
})

export const toResult = (data: CoachMessage | null): CoachMessageResult => data && { data, hasMessage: true }

/** The name with which a title greets. A long one would not fit. */
export function selectNameForTitle(state: AppState) {
  const name = selectUserNameWithoutDefault(state)
  return name && name.length <= TEXT_LIMITS.USER_NAME_IN_BIG_BUBBLE ? name : null
}

/** "☕️ a cup of tea" stands within a sentence as "a cup of tea". */
export const withoutEmoji = (text: string | null | undefined) => removeEmoji(text ?? '').trim()

/** What the button and the cross of most of these messages do. */
export function useCloseMessage(type: MentalCoachMessageType, userHabitId: number) {
  const dispatch = useAppDispatch()
  return useMemo(() => {
    const close = () => void dispatch(endMessage(type, userHabitId, 'close'))
    return { onPressResolve: close, onPressReject: close }
  }, [dispatch, type, userHabitId])
}
