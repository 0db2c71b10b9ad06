/*
 * Shows the open day and its progress between a back arrow and a group of buttons. For today the
 * group holds edit and statistics; for other days it holds a way back to today and, if allowed, an
 * arrow to the next day. The day isn't kept here: presses are reported to the caller, which passes
 * the new activeDay and the opacity of the date. The back arrow and the button group have fades of
 * their own.
 */
import { memo } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { useAnimationChangeItem } from '@/features/coach/components/use-animation-change-item'
import type { HabitType } from '@/features/habits/state/records'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createHitSlop, HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { formatDate } from './date-texts'
import { useTodayTasksCompletion } from './use-shown-day'

type Props = {
  /** "YYYY-MM-DD" */
  activeDay: string
  /**
   * Affects both the wording of the date and the choice of buttons on the right.
   */
  isToday: boolean
  /**
   * If false, the arrow turns transparent but keeps its room, so the date doesn't shift.
   */
  showPrevArrow: boolean
  /** Hidden for days after today. */
  showNextArrow: boolean
  /** A transition between days is running. */
  isDisableSwitchButtons: boolean
  /** Opacity of the date. */
  animValue: Animated.Value
  userHabitId: number
  /**
   * Only selects the text for a day without tasks; a missing type counts as a habit.
   */
  type?: HabitType
  /**
   * True asks for the previous day, false for the next one.
   */
  onArrowPress: (isPrev: boolean) => void
  onTodayPress: () => void
  onPressEdit: () => void
  onPressStats: () => void
}

/** The date and progress of the shown day, with buttons to change the day. */
export const SwitchDateComponent = memo(function SwitchDateComponent(props: Props) {
  const { activeDay, isToday, showPrevArrow, isDisableSwitchButtons, animValue, type = 'habit' } = props
  // Only the look follows over 200 ms. The button is disabled as soon as the flag is false, so a
  // fading arrow can't be pressed.
  const arrowOpacity = useFollowingValue(showPrevArrow, { duration: 200, easing: Easing.ease })
  // isExist is true for both values, because false is an item in its own right here: the buttons
  // for other days. The buttons below are chosen by right.item and not by isToday, so that they
  // match the opacity that comes with them.
  const right = useAnimationChangeItem(isToday, { duration: 200, isExist: () => true })
  return (
    <View style={styles.row}>
      <Animated.View style={{ opacity: arrowOpacity }}>
        <IconButton
          label={t('CONTROLS.PREVIOUS_DAY')}
          icon={IMAGES.ICON_BACK_BLACK}
          disabled={isDisableSwitchButtons || !showPrevArrow}
          onPress={() => props.onArrowPress(true)}
        />
      </Animated.View>
      <Animated.View aria-live="polite" style={[styles.date, { opacity: animValue }]}>
        <TextComponent style={styles.title}>{formatDate(activeDay, isToday)}</TextComponent>
        <DoneLine day={activeDay} userHabitId={props.userHabitId} type={type} />
      </Animated.View>
      {/* The key keeps the focus from moving to a button that does something else. */}
      <Animated.View key={String(right.item)} style={[styles.right, { opacity: right.animValue }]}>
        {right.item ? (
          <>
            <IconButton label={t('CONTROLS.EDIT')} icon={require('./icon-edit.png')} onPress={props.onPressEdit} />
            <IconButton
              label={t('CONTROLS.STATISTICS')}
              icon={require('./icon-stats.png')}
              onPress={props.onPressStats}
            />
          </>
        ) : (
          <>
            <TouchableTextComponent
              text={t('TODAY.TRACK_HABIT_MODAL.TODAY')}
              textStyle={styles.today}
              hitSlop={TODAY_HIT_SLOP}
              disabled={isDisableSwitchButtons}
              onPress={props.onTodayPress}
            />
            {props.showNextArrow ? (
              <IconButton
                isTurned
                label={t('CONTROLS.NEXT_DAY')}
                icon={IMAGES.ICON_BACK_BLACK}
                disabled={isDisableSwitchButtons}
                onPress={() => props.onArrowPress(false)}
              />
            ) : null}
          </>
        )}
      </Animated.View>
    </View>
  )
})

/**
 * The day and the habit together select the tasks that are counted.
 */
type DoneLineProps = { day: string; userHabitId: number; type: HabitType }

/** Selects the checks itself, so that a check only re-renders this line. */
function DoneLine({ day, userHabitId, type }: DoneLineProps) {
  const { isLoaded, tasksCount, doneTasksCount } = useTodayTasksCompletion({ activeDay: day, userHabitId })
  // Becomes part of the text's key, so TAKE_BREAK has to exist for both kinds.
  const kind = type === 'routine' ? 'ROUTINE' : 'HABIT'
  // With 2 of 5 done the line is "2/5" followed by the word for done; with 0 of 5 it is just
  // "0/5". Without tasks it suggests a break, but only once the data is loaded. Before that the
  // value is false, which renders as nothing, so no break is announced too early.
  const text = tasksCount
    ? `${doneTasksCount}/${tasksCount}${doneTasksCount ? t('TODAY.TRACK_HABIT_MODAL.DONE') : ''}`
    : isLoaded && t(`TODAY.TRACK_HABIT_MODAL.${kind}.TAKE_BREAK`)
  return <TextComponent style={styles.done}>{text}</TextComponent>
}

type IconButtonProps = {
  /**
   * The button shows only a picture, so this is its name for screen readers.
   */
  label: string
  icon: Picture
  /**
   * Rotates the icon by half a turn, so the back arrow also serves as the arrow to the next day.
   */
  isTurned?: boolean
  disabled?: boolean
  onPress: () => void
}

const IconButton = ({ label, icon, isTurned, disabled, onPress }: IconButtonProps) => (
  <TouchableComponent aria-label={label} hitSlop={HIT_SLOP_10} disabled={disabled} onPress={onPress}>
    <Image source={icon} style={[styles.icon, isTurned && styles.turned]} />
  </TouchableComponent>
)

// Smaller on the right, where the button for the next day is.
const TODAY_HIT_SLOP = createHitSlop(dw(10), { right: dw(-20) })

/**
 * The minHeight of `done` equals its lineHeight, so the row keeps its height while that line is
 * still empty. `date` takes the remaining width and pushes the buttons to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: dw(15), paddingVertical: dw(12) },
  icon: { width: dw(21), height: dw(21), resizeMode: 'contain' },
  turned: { transform: [{ rotate: '180deg' }] },
  date: { flex: 1, marginLeft: dw(14) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), lineHeight: dw(24) },
  done: { minHeight: dw(17), fontSize: dw(12), lineHeight: dw(17) },
  right: { flexDirection: 'row', alignItems: 'center', gap: dw(24) },
  today: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN, fontSize: dw(16) },
})
