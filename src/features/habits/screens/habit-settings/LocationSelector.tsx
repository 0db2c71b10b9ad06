/*
 * Lets the user choose several places and writes them to the habit draft; `ChipsScreen` holds the
 * choice until it is saved.
 */
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getUserHabitDraft } from '../../state/getters'
import { HABIT_PLACES } from '../../state/habit-constants'
import { updateUserHabitDraft } from '../../state/slice'
import { ChipsScreen } from './ChipsScreen'

/** The selector for the places of the habit. */
export function LocationSelector() {
  const dispatch = useAppDispatch()
  // Without a draft or places, no chip starts as chosen.
  const chosen = useAppSelector(state => getUserHabitDraft(state)?.places) ?? []
  // Receives the shown texts, not the keys of HABIT_PLACES, in the order of choosing.
  const save = (places: string[]) => {
    trackEvent(AC.HABIT_SETTINGS, AE.HABIT_SETTINGS.place.save)
    dispatch(updateUserHabitDraft({ places }))
  }
  return (
    <ChipsScreen
      isMultiple
      title={t('LOCATION_SELECT_SCREEN.TITLE')}
      suggestions={HABIT_PLACES.map(key => t(key))}
      chosen={chosen}
      onSave={save}
    />
  )
}
