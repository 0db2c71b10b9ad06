import { useMemo } from 'react'
import type { AppState } from '@/app/store/state'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import type { Picture } from '@/ui/pictures/images'
import { COLOR_COACH_BTN, TYPES_COACH_MESSAGE, type MentalCoachMessageType } from '../../state/constants'
import type { CoachMessage, CoachMessageResult } from '../../state/records'
import { endMessage } from '../../state/timed-messages'

type MessageTexts = Pick<CoachMessage, 'title' | 'message' | 'btnText' | 'onPressResolve' | 'onPressReject'>

/** Creates a message that is shown for a limited time. */
export const createTimedMessage = (picture: Picture, texts: MessageTexts): CoachMessage => ({
  ...texts,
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

/** The name for a title, unless it is too long to fit. */
export function selectNameForTitle(state: AppState) {
  const name = selectUserNameWithoutDefault(state)
  return name && name.length <= TEXT_LIMITS.USER_NAME_IN_BIG_BUBBLE ? name : null
}

/** The title in a group of texts, with the name if there is one. */
export const getTitle = (texts: string, name: string | null) =>
  t(name ? `${texts}.TITLE` : `${texts}.TITLE_WITHOUT_NAME`, { user_name: name })

/** The actions of the buttons of most timed messages. */
export function useCloseMessage(type: MentalCoachMessageType, userHabitId: number) {
  const dispatch = useAppDispatch()
  return useMemo(() => {
    const close = () => void dispatch(endMessage(type, userHabitId, 'close'))
    return { onPressResolve: close, onPressReject: close }
  }, [dispatch, type, userHabitId])
}
