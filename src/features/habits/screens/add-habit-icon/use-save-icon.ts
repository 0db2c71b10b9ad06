import { useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { hideNotificationError } from '@/ui/dialogs/banner'
import { useNoWayBack } from '@/ui/screens/use-no-way-back'
import { sendUserHabitAction } from '../../state/creation'
import { updateUserHabitDraft } from '../../state/slice'

type Options = {
  isHabitCreation?: boolean
  name: string
  chosenId?: number | null
  fadeOut: () => Promise<unknown>
}

/** Creates the new habit, or returns to the edit screen, which saves it. */
export function useSaveIcon({ isHabitCreation, name, chosenId, fadeOut }: Options) {
  const dispatch = useAppDispatch()
  const { key } = useRoute()
  const [isBusy, setIsBusy] = useState(false)
  // Blocks going back while the habit is created, because another screen opens after that.
  useNoWayBack(isBusy)

  const isSaved = useRef(false)
  const save = async () => {
    if (isSaved.current) return
    isSaved.current = true
    if (!isHabitCreation) {
      dispatch(updateUserHabitDraft({ name, action_text: name, icon_id: chosenId }))
      await fadeOut()
      trackEvent(AC.HABIT_SETTINGS, AE.HABIT_SETTINGS.custom_name.save)
      return navigationService.navigate(ROUTES.HABIT_EDIT)
    }
    setIsBusy(true)
    hideNotificationError()
    const isAdded = await dispatch(sendUserHabitAction())
    // A tapped reminder may have opened another screen meanwhile.
    if (isAdded && (await navigationService.waitUntilOnTop(key))) {
      await fadeOut()
      // Resets Today, so that it starts with the new habit.
      return navigationService.reset(0, [navigationService.prepareRoute(ROUTES.TODAY)])
    }
    isSaved.current = false
    setIsBusy(false)
  }
  return { isBusy, save }
}
