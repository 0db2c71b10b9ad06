/*
 * Connects one slot of a habit to the store and passes what it shows to the row that is tapped. A
 * tap has two handlers: one reacts within the app by ending the tutorial, setting the small
 * message and telling the parent, the other dispatches the check itself with the day it counts
 * for. Both belong to the same row, but only the second one's result is returned to it.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatTime } from '@/core/dates/time'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getVisibleTrackHabitTutorial } from '@/features/coach/state/selectors'
import { setSmallMessage, setVisibleTrackHabitTutorialAC } from '@/features/coach/state/slice'
import { useIsSmallMessage } from '@/features/coach/components/use-is-small-message'
import type { DailyHabitTime } from '@/features/courses/state/records'
import { getHabitSmallSteps } from '@/features/habits/state/description-texts'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { useMilestoneData } from '../../components/use-milestone-data'
import { checkOffAndTrack } from '../../components/check-off'
import { CheckItemComponent } from './CheckItemComponent'

type Props = {
  habit: UserHabitMerged
  item: DailyHabitTime
  /** "YYYY-MM-DD": checks count for this day. */
  day: string
  canTrack?: boolean
  /** The hook is shown above the first row only. */
  canShowHabitHookBlock: boolean
  /** Whether the slot was the last one tapped in the list. */
  isLastTapped: (slotId: number) => boolean
  showTutorial?: boolean
  sourceCounter: string
  /**
   * Like `isLastTapped`, this needs a stable identity, otherwise `memo` can't spare the row a
   * render when its parent renders.
   */
  onCheck?: (slotId: number, isCompleted: boolean) => void
}

/** A slot of a habit, to be checked off. */
export const CheckHabitItemComponent = memo(function CheckHabitItemComponent(props: Props) {
  const { habit, item, day, canTrack = true, sourceCounter } = props
  const dispatch = useAppDispatch()
  const isTutorialShown = useAppSelector(getVisibleTrackHabitTutorial)
  const isSmallMessage = useIsSmallMessage(habit.id)
  const { milestone } = useMilestoneData(habit.id, 0)
  // Falsy both when another row shows the hook and when the habit has no text for it.
  const hook = props.canShowHabitHookBlock && habit.habit_hook_text

  const handleTap = useLatestCallback((slotId: number, isCompleted: boolean) => {
    // Any tap ends the tutorial, also one that takes a check back. Clearing the flag keeps later
    // taps from tracking the event again.
    if (isTutorialShown) {
      trackEvent(AC.TUTORIAL, AE.TUTORIAL.habit_check.done)
      dispatch(setVisibleTrackHabitTutorialAC(false))
    }
    if (!isSmallMessage) dispatch(setSmallMessage(habit.id))
    props.onCheck?.(slotId, isCompleted)
  })
  const send = useLatestCallback((slotId: number, isCompleted: boolean, tappedAt: Date) => {
    // `day` comes from the props and not from `tappedAt`: a slot of yesterday that is tapped today
    // still counts for yesterday. `hasHook` tells whether this row shows the hook, so it is false
    // in the other rows of the same habit.
    const check = { slotId, isCompleted, tappedAt, day, source: sourceCounter, hasHook: Boolean(hook) }
    return dispatch(checkOffAndTrack({ userHabit: habit, ...check }))
  })

  const smallSteps = getHabitSmallSteps(habit.small_steps_unit, habit.small_steps_value)
  // Only a row that can't be tracked, isn't completed and shows no hook lies flat.
  const isRaised = canTrack || item.is_completed || Boolean(hook)
  return (
    <View style={[styles.row, hook ? styles.withHook : null, isRaised && styles.raised]}>
      {hook ? (
        <View style={styles.hook}>
          <TextComponent style={styles.label}>{t('TODAY.TRACK_HABIT_MODAL.TRIGGER')}</TextComponent>
          <TextComponent style={styles.text}>{hook}</TextComponent>
        </View>
      ) : null}
      <CheckItemComponent
        id={item.id}
        title={habit.name}
        description={[item.time && formatTime(item.time), smallSteps].filter(Boolean).join('・')}
        iconActive={habit.icon_active}
        iconInactive={habit.icon_inactive}
        habitId={habit.habit_id}
        isCompleted={item.is_completed}
        milestone={milestone}
        canTrack={canTrack}
        isLastTapped={props.isLastTapped}
        showTutorial={props.showTutorial}
        onCheck={handleTap}
        onCheckDebounce={send}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  row: { marginBottom: dw(10), borderRadius: dw(10) },
  raised: createShadow({ color: COLORS.TE_PAPA_GREEN, opacity: 0.1, radius: 3, offset: 2 }),
  withHook: { backgroundColor: COLORS.DUCK_EGG_BLUE },
  hook: { paddingHorizontal: dw(12), paddingTop: dw(10), paddingBottom: dw(8) },
  label: { fontSize: dw(12), lineHeight: dw(17) },
  text: { ...FONT_STYLE.SEMI_BOLD, lineHeight: dw(20) },
})
