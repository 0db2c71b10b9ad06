import { useEffect, useMemo, useRef } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { userHabitIsHabit } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import type { CoachMessage, CoachMessageResult } from '../../state/records'
import {
  getVisibleLargeMessageWithBanner,
  getVisibleOpenModalTrackHabitTutorial,
  getVisibleSmallMessages,
} from '../../state/selectors'
import { setVisibleLargeMessage } from '../../state/slice'
import type { CoachBanner } from '../use-get-banner'

const WITHHELD: CoachMessageResult = { data: null, hasMessage: true }

/**
 * A banner hides messages that can be skipped until the person presses the coach; then they are shown large, above the
 * banner. Other messages are not affected.
 */
export function useModifyMessageForBanner(
  result: CoachMessageResult,
  banner: CoachBanner | null,
  userHabit: UserHabitMerged | null,
  showLargeMessage: boolean,
  isCoachTutorial: boolean,
): CoachMessageResult {
  const dispatch = useAppDispatch()
  const message = result?.data ?? null
  const userHabitId = userHabit?.id ?? -1
  const superstoryId = banner?.story.id ?? null
  const canShowSmall = useAppSelector(getVisibleSmallMessages)
  const isTrackTutorial = useAppSelector(getVisibleOpenModalTrackHabitTutorial)
  const isRequested = useAppSelector(
    state => superstoryId !== null && getVisibleLargeMessageWithBanner(state, { superstoryId, userHabitId }),
  )

  const hide = useLatestCallback(() => {
    if (superstoryId !== null) dispatch(setVisibleLargeMessage({ superstoryId, userHabitId, visible: false }))
  })
  useEndOfRequest(message, isRequested, hide)

  const aboveBanner = useMemo(() => {
    if (!message) return null
    const isLarge = showLargeMessage || Boolean(message.isLarge && !message.canSkip)
    const icon = isLarge && userHabit && userHabitIsHabit(userHabit) ? userHabit.icon_active : undefined
    return {
      ...message,
      // The large message has only one heading, and the chapter's name is more specific than the module's.
      title: message.subTitle || message.title,
      ...(icon ? withIcon(message, icon) : undefined),
      isLarge,
      onPressReject: message.canSkip || !message.isLarge ? hide : message.onPressReject,
    }
  }, [message, showLargeMessage, userHabit, hide])
  const hidden = useMemo(() => message && { ...message, isHidden: true }, [message])

  if (message && !message.isLarge && !canShowSmall && !isRequested) return WITHHELD
  if (banner && (isTrackTutorial || (message?.canSkip && !isRequested && !isCoachTutorial))) return message && WITHHELD
  if (!banner || !message) return isTrackTutorial && message?.isLarge ? { data: hidden, hasMessage: true } : result
  return { data: aboveBanner, hasMessage: true }
}

/** Hides the message again once the requested one is done, so that the next chapter doesn't appear on its own. */
function useEndOfRequest(message: CoachMessage | null, isRequested: boolean, end: () => void) {
  const wasAnswerable = useRef(false)
  useEffect(() => {
    if (!isRequested) wasAnswerable.current = false
    else if (message && !message.isCourse) wasAnswerable.current = true
    else if (wasAnswerable.current) {
      // The next message may follow in the same update.
      const timer = setTimeout(end)
      return () => clearTimeout(timer)
    }
  }, [message, isRequested, end])
}

const withIcon = (message: CoachMessage, icon: string) => ({
  ...(message.icon ? { icon } : undefined),
  ...(message.subIcon ? { subIcon: icon } : undefined),
})
