import type { StackScreenProps } from '@react-navigation/stack'
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatDate, today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { DeleteHabitModal } from '@/features/habits/components/DeleteHabitModal'
import { HabitActionSheetComponent } from '@/features/habits/components/HabitActionSheetComponent'
import { getActiveDay } from '@/features/habits/state/calendar-selectors'
import { selectIsGoalCompleted } from '@/features/habits/state/goal-selectors'
import { navigateToHabitEdit } from '@/features/habits/state/habit-navigation'
import { selectCurrentUserHabit } from '@/features/habits/state/selectors'
import { ReflectionBadgeComponent } from '@/features/journal/components/ReflectionBadgeComponent'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { AnimatedProgressContainerComponent } from './AnimatedProgressContainerComponent'
import { DaysComponent } from './DaysComponent'
import { GoalBadgeComponent } from './GoalBadgeComponent'
import { HeaderComponent } from './HeaderComponent'
import { selectCategoryImageByUserHabitId } from './select-category-image'
import { SwitchDateComponent } from './SwitchDateComponent'
import { TasksListComponent } from './TasksListComponent'
import { useDaySwitch } from './use-day-switch'
import { useDeleteHabit } from './use-delete-habit'
import { useSetActiveDay, useTodayTasksCompletion } from './use-shown-day'

type Props = StackScreenProps<Pick<RouteParams, 'TRACK_HABIT_MODAL'>>

/** The sheet in which one habit is checked off, day by day. */
export function TrackHabitModalComponent({ route, navigation }: Props) {
  const { userHabitId, isModeMany } = route.params
  const dispatch = useAppDispatch()
  const insets = useSafeAreaInsets()
  const habit = useAppSelector(state => selectCurrentUserHabit(state, { userHabitId }))
  const categoryImage = useAppSelector(state => selectCategoryImageByUserHabitId(state, { userHabitId }))
  const startDay = useAppSelector(getActiveDay)
  const isGoalCompleted = useAppSelector(selectIsGoalCompleted)
  const [opened] = useState({ day: startDay, isGoalOpen: !isGoalCompleted })
  const [isDeleteModalVisible, setIsDeleteModalVisible] = useState(false)
  const actionSheet = useRef<ActionSheetHandle>(null)
  const isReady = useIsReady(navigation)

  const days = useDaySwitch({
    startDay: opened.day,
    firstDay: habit ? formatDate(habit.mCreationDate) : opened.day,
    isReady,
    onSwitched: useSetActiveDay(),
  })
  const { tasksCount, doneTasksCount } = useTodayTasksCompletion({ activeDay: days.day, userHabitId })
  const isToday = days.day === today()
  const goBack = () => navigation.goBack()
  const onDeleteHabit = useDeleteHabit({ currentUserHabit: habit, goBack, setIsDeleteModalVisible })
  const habitParams = { habit_id: habit?.habit_id, custom: habit?.is_custom }

  const reportOpening = useEffectEvent(() => {
    const source = isModeMany ? AP.TRACKER.source.all_habits : AP.TRACKER.source.one_habit
    trackEvent(AC.TRACKER, AE.TRACKER.modal.open, { ...habitParams, source })
  })
  useEffect(() => {
    reportOpening()
    return () => trackEvent(AC.TRACKER, AE.TRACKER.modal.close)
  }, [])

  const onPressReminders = () => {
    const hasNotifications = habit?.times.some(({ reminder }) => reminder) ?? false
    trackEvent(AC.TRACKER, AE.TRACKER.add_reminder.click, { hasNotifications })
    if (habit) dispatch(navigateToHabitEdit(habit.id, true, AP.HABIT_SETTINGS.screen.source.tracking))
  }
  const onPressEdit = () => {
    trackEvent(AC.TRACKER, AE.TRACKER.edit.click, habitParams)
    actionSheet.current?.show()
  }
  const onPressStats = () => {
    trackEvent(AC.TRACKER, AE.TRACKER.stats.click, habitParams)
    if (!habit) return
    navigationService.navigate(ROUTES.HABIT_STATISTICS, {
      userHabitId: habit.id,
      from: ROUTES.TRACK_HABIT_MODAL,
      withSlideAnimation: true,
      sourceAnalytics: AP.STATS.open.source.tracking_popup,
    })
  }
  return (
    <View style={[styles.screen, { paddingTop: insets.top + dh(10) }]}>
      <View style={styles.sheet}>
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
        <AnimatedProgressContainerComponent userHabitId={habit?.id ?? -1} day={days.day} />
        <SwitchDateComponent
          activeDay={days.day}
          isToday={isToday}
          showPrevArrow={days.canPrev}
          showNextArrow={days.canNext}
          isDisableSwitchButtons={days.isSwitching}
          animValue={days.textOpacity}
          tasksCount={tasksCount}
          doneTasksCount={doneTasksCount}
          type={habit?.type}
          onArrowPress={days.onArrowPress}
          onTodayPress={days.onTodayPress}
          onPressEdit={onPressEdit}
          onPressStats={onPressStats}
        />
        <DaysComponent
          days={days}
          hasNeighbours={isReady}
          renderDay={(day, isShown) =>
            habit && (
              <TasksListComponent
                userHabit={habit}
                date={day}
                isReady={isShown && isReady}
                hasBadge={opened.isGoalOpen || day === today()}
                sourceCounter={getSourceCounter(isModeMany)}
                animValue={days.listOpacity}
              />
            )
          }
        />
        {opened.isGoalOpen ? (
          <GoalBadgeComponent />
        ) : (
          <ReflectionBadgeComponent currentUserHabitId={userHabitId} isToday={isToday} />
        )}
      </View>
      <HabitActionSheetComponent
        ref={actionSheet}
        withSlideAnimation
        currentUserHabitId={habit?.id ?? null}
        sourceAnalytics={AP.HABIT_ROUTINE.menu.open.source.tracking}
        onDelete={() => setIsDeleteModalVisible(true)}
      />
      {habit ? (
        <DeleteHabitModal
          visible={isDeleteModalVisible}
          userHabit={habit}
          source={AP.COUNTER.habit_delete.source.tracker}
          onClose={() => setIsDeleteModalVisible(false)}
          onDeleteHabit={onDeleteHabit}
        />
      ) : null}
    </View>
  )
}

function getSourceCounter(isModeMany: boolean | null) {
  const { modal, modal_all, modal_one } = AP.COUNTER.habit_check.source
  if (isModeMany === null) return modal
  return isModeMany ? modal_all : modal_one
}

/** True once the sheet has come up. */
function useIsReady(navigation: Props['navigation']) {
  const [isReady, setIsReady] = useState(false)
  useEffect(
    // What is drawn then must not hold up a tap.
    () => navigation.addListener('transitionEnd', () => startTransition(() => setIsReady(true))),
    [navigation],
  )
  return isReady
}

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
