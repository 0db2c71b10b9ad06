/*
 * Holds the sheet for one habit: header, days and menu, all of which move together when it is
 * pulled down. Route parameters name the habit, and the store supplies it along with the active
 * day. Opening runs in phases: a prepared sheet follows the store, an opened one is reported to
 * analytics and keeps its starting day, and only an open one accepts the closing swipe. A chosen
 * day goes back to the store through onSwitched. Leaving the sheet also skips the guided session's
 * step.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { shallowEqual } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getVisibleTrackHabitTutorial } from '@/features/coach/state/selectors'
import { HabitMenu } from '@/features/habits/components/HabitMenu'
import { useClosingWithHabit } from '@/features/habits/components/use-closing-with-habit'
import { getActiveDay } from '@/features/habits/state/calendar-selectors'
import { getCategories } from '@/features/habits/state/getters'
import { selectIsGoalCompleted } from '@/features/habits/state/goal-selectors'
import { navigateToHabitEdit } from '@/features/habits/state/habit-navigation'
import { selectUserHabitEvenDeleted } from '@/features/habits/state/selectors'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { HeaderComponent } from './HeaderComponent'
import { TrackedDaysComponent } from './TrackedDaysComponent'
import { useClosingBySwipe } from './use-closing-by-swipe'
import { useDeleteHabit } from './use-delete-habit'
import { useOpening } from './use-opening'
import { useSetActiveDay } from './use-shown-day'

type Props = StackScreenProps<Pick<RouteParams, 'TRACK_HABIT_MODAL'>>

/** The sheet in which one habit is checked off, day by day. */
export function TrackHabitModalComponent({ route, navigation }: Props) {
  const { userHabitId, isModeMany } = route.params
  const dispatch = useAppDispatch()
  const insets = useSafeAreaInsets()
  // While the sheet closes it still shows the habit that was just deleted.
  const habit = useAppSelector(state => selectUserHabitEvenDeleted(state, { userHabitId }))
  useClosingWithHabit(habit)
  const categoryImage = useAppSelector(state => selectCategoryImageByUserHabitId(state, { userHabitId }))
  const menu = useRef<ActionSheetHandle>(null)
  const phase = useOpening(navigation)
  // True as soon as the phase is no longer 'prepared', while isReady waits for 'open'. In between,
  // the sheet counts as opened but its list isn't ready yet.
  const isOpened = phase !== 'prepared'
  const isReady = phase === 'open'
  const initialState = useInitialState(isOpened)
  // The list reports through onScrolled whether it has left its top, so that a pull inside a
  // scrolled list can be told from one that closes the sheet.
  const { pull, panHandlers, onScrolled } = useClosingBySwipe(navigation, isReady)
  const onSwitched = useSetActiveDay(navigation)

  const goBack = useLatestCallback(() => navigation.goBack())
  // The menu needs goBack as well, because the sheet closes when its habit is deleted.
  const deleteHabit = useDeleteHabit(habit, goBack)
  const habitParams = { habit_id: habit?.habit_id, custom: habit?.is_custom }

  // Reads the habit and the mode as they are when the sheet opens. As an effect event it needs no
  // place among the dependencies, so a later change of the habit doesn't report a second opening.
  const reportOpening = useEffectEvent(() => {
    const source = isModeMany ? AP.TRACKER.source.all_habits : AP.TRACKER.source.one_habit
    trackEvent(AC.TRACKER, AE.TRACKER.modal.open, { ...habitParams, source })
  })
  useEffect(() => {
    // A sheet that is only prepared must not count as opened. It returns before the cleanup is
    // set, so dropping it unopened reports no closing and skips no step.
    if (!isOpened) return
    reportOpening()
    return () => {
      trackEvent(AC.TRACKER, AE.TRACKER.modal.close)
      // If the sheet is closed without a check, the guided session continues.
      firstSessionFlowManager.skipCurrStep(FIRST_SESSION_FLOW_STEPS.TRACK_MODAL_AND_REWARD)
    }
  }, [isOpened])

  // A habit counts as having notifications if at least one of its times has a reminder; without a
  // habit the report says false and nothing is opened.
  const onPressReminders = useLatestCallback(() => {
    const hasNotifications = habit?.times.some(({ reminder }) => reminder) ?? false
    trackEvent(AC.TRACKER, AE.TRACKER.add_reminder.click, { hasNotifications })
    if (habit) dispatch(navigateToHabitEdit(habit.id, true, AP.HABIT_SETTINGS.screen.source.tracking))
  })
  const onPressEdit = useLatestCallback(() => {
    trackEvent(AC.TRACKER, AE.TRACKER.edit.click, habitParams)
    menu.current?.show()
  })
  const onPressStats = useLatestCallback(() => {
    trackEvent(AC.TRACKER, AE.TRACKER.stats.click, habitParams)
    if (!habit) return
    navigationService.navigate(ROUTES.HABIT_STATISTICS, {
      userHabitId: habit.id,
      from: ROUTES.TRACK_HABIT_MODAL,
      withSlideAnimation: true,
      sourceAnalytics: AP.STATS.open.source.tracking_popup,
    })
  })
  // The key of TrackedDaysComponent joins habit, starting day and goal, for example
  // "7,2026-03-06,true". A change in one of them mounts the days anew, since their own state would
  // otherwise stay on the old day. The close button lies above the sheet and is moved along by the
  // same pull.
  return (
    <View style={[styles.screen, { paddingTop: insets.top + dh(10) }]}>
      <Animated.View {...panHandlers} style={[styles.sheet, { transform: [{ translateY: pull }] }]}>
        <TouchableComponent
          aria-label={t('CONTROLS.CLOSE')}
          hasOpacity={false}
          vibration={false}
          style={styles.above}
          onPress={goBack}
        />
        <HeaderComponent
          backgroundImage={categoryImage}
          title={habit?.name}
          reminderTimes={habit?.times}
          onPressReminders={onPressReminders}
        />
        <TrackedDaysComponent
          key={[userHabitId, initialState.startDay, initialState.isGoalOpen].join()}
          {...initialState}
          habit={habit}
          isModeMany={isModeMany}
          isReady={isReady}
          onSwitched={onSwitched}
          onScrolled={onScrolled}
          onPressEdit={onPressEdit}
          onPressStats={onPressStats}
        />
      </Animated.View>
      {habit ? (
        <HabitMenu
          ref={menu}
          withSlideAnimation
          habit={habit}
          menuSource={AP.HABIT_ROUTINE.menu.open.source.tracking}
          deletionSource={AP.COUNTER.habit_delete.source.tracker}
          onDelete={deleteHabit}
        />
      ) : null}
    </View>
  )
}

/** URL of the picture of a habit's category; null for custom habits. */
const selectCategoryImageByUserHabitId = (state: AppState, of: { userHabitId: number }) => {
  // Includes deleted habits, like the sheet itself, so the picture doesn't vanish while the sheet
  // closes. An id that matches no category, or a category without a picture, gives null.
  const categoryId = selectUserHabitEvenDeleted(state, of)?.category_id
  return getCategories(state).find(({ id }) => id === categoryId)?.tracking_image ?? null
}

/**
 * Builds a new object on each call, so it has to be read with shallowEqual. With plain comparison
 * useInitialState would see a change on every render and never settle.
 */
const selectInitialState = (state: AppState) => ({
  startDay: getActiveDay(state),
  isGoalOpen: !selectIsGoalCompleted(state),
})

/**
 * The sheet is prepared ahead of time, so until it opens it follows the day of Today. After that its initial state
 * stays, except while the coach points at the first check: that is for today, also after midnight.
 */
function useInitialState(isOpened: boolean) {
  const current = useAppSelector(selectInitialState, shallowEqual)
  const isTutorialShown = useAppSelector(getVisibleTrackHabitTutorial)
  // Kept apart from the store's current value so that an opened sheet can differ from it. When the
  // third full day is reached, isGoalOpen stays true here; the key stays the same and the goal's
  // badge can leave in its own time.
  const [initialState, setInitialState] = useState(current)
  // Setting state while rendering makes React start over before it renders the children, so the
  // old day is never shown. It ends after one round, because both names then hold the same object.
  // A sheet prepared on 2026-03-05 thus moves to 2026-03-06 with the calendar, and stops following
  // once opened without the coach.
  if ((!isOpened || isTutorialShown) && initialState !== current) setInitialState(current)
  return initialState
}

/**
 * The area called above starts at the sheet's upper edge and reaches up over the screen's padding,
 * outside the sheet's own box.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  sheet: {
    flex: 1,
    borderTopLeftRadius: dh(25),
    borderTopRightRadius: dh(25),
    backgroundColor: COLORS.VERY_LIGHT_PINK_TWO,
  },
  above: { position: 'absolute', bottom: '100%', left: 0, right: 0, height: dh(60) },
})
