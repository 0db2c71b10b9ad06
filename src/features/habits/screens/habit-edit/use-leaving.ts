/*
 * Decides how the habit edit screen may be left, from whether the draft has changed and whether a
 * save is running. The caller gets a cancel action and the isAsking flag with which to show its
 * question.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { useAppSelector } from '@/core/store/hooks'
import { IS_IOS } from '@/platform/device/os'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useBackButton } from '@/ui/screens/use-back-button'
import { selectIsHabitChanged } from '../../state/edit-draft'

type Options = { isSaving: boolean; canSwipeBack: boolean }

/** "Cancel" discards changes at once. Going back in other ways asks first, and is blocked while saving. */
export function useLeaving({ isSaving, canSwipeBack }: Options) {
  const navigation = useNavigation()
  const isChanged = useAppSelector(selectIsHabitChanged)
  const [isAsking, setIsAsking] = useState(false)

  // Leaves without checking for changes, so it also serves as the way out once the question is
  // answered.
  const cancel = useLatestCallback(() => {
    trackEvent(AC.HABIT_SETTINGS, AE.HABIT_SETTINGS.screen.cancel)
    navigationService.goBack()
  })
  useBackButton(() => {
    // Checked first, so that a running save suppresses the question as well.
    if (isSaving) return
    if (isChanged) setIsAsking(true)
    else navigationService.goBack()
  })
  useEffect(() => {
    // The swipe would leave without passing the question above, so it is enabled only when there
    // is nothing to ask and no save to wait for.
    navigation.setOptions({ gestureEnabled: IS_IOS && canSwipeBack && !isChanged && !isSaving })
  }, [navigation, canSwipeBack, isChanged, isSaving])

  return { isAsking, cancel, stopAsking: () => setIsAsking(false) }
}
