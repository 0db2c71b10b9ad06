/*
 * Lists maintenance actions that clear or delete parts of the app's data, preceded by a field for
 * the course version. Each row is an Action, which runs its function on a long press, waits for
 * the result and can then turn grey to show success. Most functions just dispatch to the store;
 * deleting the user also locks its own row while it runs.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { deleteEventCounterFromStorage } from '@/core/analytics/event-counter'
import { clearCache } from '@/core/files/cache-manager'
import { useAppDispatch } from '@/core/store/hooks'
import { deleteProfile } from '@/features/account/state/sign-out'
import { clearCoursesState } from '@/features/courses/state/slice'
import { setLastFeedUpdate } from '@/features/discover/state/insight-slice'
import { clearStoriesState } from '@/features/discover/state/stories-slice'
import { deleteAllHabitsAndReflections } from '@/features/habits/state/deletion'
import { deleteAllReflections } from '@/features/journal/state/saving'
import { goToOnboardingOrSplashAction } from '@/features/onboarding/state/navigation'
import { clearOnboardingStoreAC } from '@/features/onboarding/state/slice'
import { clearCountOpenModalAC } from '@/features/ratings/state/slice'
import { clearFeedbackStorageData } from '@/features/ratings/state/survey-marks'
import { SettingsRow } from '@/ui/lists/SettingsRow'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { TextInputWithButtonComponent } from './TextInputWithButtonComponent'

/** Buttons need a long press, because there is no confirmation. */
export function Actions() {
  const dispatch = useAppDispatch()
  const [isDeletingUser, setIsDeletingUser] = useState(false)

  // The lock stops a second long press from starting another deletion while the first is running.
  // A rejection skips the last line and passes to Action, which catches it.
  const deleteUser = async () => {
    setIsDeletingUser(true)
    // After a failure the button stays disabled until the section is opened again.
    await dispatch(deleteProfile())
    setIsDeletingUser(false)
  }
  return (
    <View>
      <TextInputWithButtonComponent />
      <Action title="CLEAR STORIES STATE" run={() => dispatch(clearStoriesState())} />
      <Action title="CLEAR COURSES STATE" run={() => dispatch(clearCoursesState())} />
      <Action title="DELETE LAST FEED UPDATE DATE" run={() => dispatch(setLastFeedUpdate(null))} />
      <Action title="DELETE ALL USER REFLECTIONS" run={() => dispatch(deleteAllReflections())} />
      <Action title="DELETE ALL USER HABITS AND REFLECTIONS" run={() => dispatch(deleteAllHabitsAndReflections())} />
      <Action
        title="GO TO ONBOARDING"
        run={() => {
          // The onboarding state is cleared before the navigation action is dispatched, so that
          // action starts from the cleared state.
          dispatch(clearOnboardingStoreAC())
          dispatch(goToOnboardingOrSplashAction())
        }}
      />
      <Action title="DELETE USER" run={deleteUser} isDisabled={isDeletingUser} isMarked />
      <Action title="CLEAR IMAGE CACHE" run={clearCache} isMarked />
      <Action title="CLEAR FEEDBACK STORAGE DATA" run={clearFeedbackStorageData} isMarked />
      <Action
        title="CLEAR COUNT OPEN MODAL"
        run={() => {
          dispatch(clearCountOpenModalAC())
          // Returning the result lets Action wait for the storage as well, so the row is marked
          // only after both counters are dealt with.
          return deleteEventCounterFromStorage()
        }}
        isMarked
      />
    </View>
  )
}

type Props = {
  title: string
  /**
   * May return a promise or a plain value, since the result is awaited either way.
   */
  run: () => unknown
  /** Marks the action as done. */
  isMarked?: boolean
  isDisabled?: boolean
}

/**
 * The mark is local state, so it disappears when the section is closed.
 */
function Action({ title, run, isMarked = false, isDisabled }: Props) {
  const [isDone, setIsDone] = useState(false)
  const start = async () => {
    try {
      await run()
      // Reached only if run did not fail. For an action without isMarked this sets false again, so
      // its row keeps its colour.
      setIsDone(isMarked)
    } catch {
      // The request log shows the error.
    }
  }
  return (
    <SettingsRow
      title={title}
      titleLines={2}
      onLongPress={() => void start()}
      disabled={isDisabled}
      style={[styles.action, isDone && styles.done]}
    />
  )
}

const styles = StyleSheet.create({ action: { marginTop: dh(10) }, done: { backgroundColor: COLORS.SILVER } })
