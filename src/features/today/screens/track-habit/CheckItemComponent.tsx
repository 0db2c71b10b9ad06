import { memo, useState } from 'react'
import { Animated, Easing, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { CheckboxComponent } from '@/ui/inputs/CheckboxComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { AUDIO } from '@/ui/theme/sounds'
import { canIconMove } from '../../components/HabitImgComponent'
import { CheckItemFace } from './CheckItemFace'
import { TapHabitCoachComponent } from './TapHabitCoachComponent'
import { useCompleteHabitTutorial } from './use-complete-habit-tutorial'
import { useDebounce } from './use-debounce'
import { NO_MILESTONE, useMilestoneStar } from './use-milestone-star'
import { useUpdateState } from './use-update-state'

type CheckHandler<Result> = (id: number, isCompleted: boolean, tappedAt: Date) => Result

type Props = {
  /** Id of the slot or of the user's job. */
  id: number
  title: string
  description?: string | null
  iconActive: string
  iconInactive: string
  /** The catalogue's habit id, for animated icons. */
  habitId?: number | null
  /** The value in the store. */
  isCompleted: boolean
  canTrack?: boolean
  /** Days of the last milestone reached; -1 disables the celebration. */
  milestone?: number
  /** Whether it was the last one tapped in its list, so that a new milestone is celebrated here. */
  isLastTapped: (id: number) => boolean
  showTutorial?: boolean
  debounceWait?: number
  /** Called on every tap. */
  onCheck?: CheckHandler<void>
  /** Called once the taps have settled. Resolves to false if the change was not saved. */
  onCheckDebounce: CheckHandler<Promise<boolean>>
  style?: StyleProp<ViewStyle>
  styleTitle?: StyleProp<TextStyle>
}

/** A row with a checkbox. The box reacts to every tap at once; the final value is reported after a delay. */
export const CheckItemComponent = memo(function CheckItemComponent(props: Props) {
  const { id, title, description, habitId, isCompleted, canTrack = true, milestone = NO_MILESTONE } = props
  const { showTutorial = false, debounceWait = 500 } = props
  const [isDone, setIsDone, isTapped] = useUpdateState(isCompleted)
  const star = useMilestoneStar(milestone, () => props.isLastTapped(id))
  const tutorial = useCompleteHabitTutorial(showTutorial)
  const controller = useAnimationController()
  const [iconProgress] = useState(() => new Animated.Value(0))

  const { call: report } = useDebounce((isOn: boolean, tappedAt: Date) => {
    const isSaved = props.onCheckDebounce(id, isOn, tappedAt)
    // A box that was already checked in the store sends no request.
    if (isOn) void tutorial.awaitAnswer(isCompleted || isSaved)
    controller.stop()
    iconProgress.setValue(0)
    // Vector animations don't support the native driver.
    const animation = { toValue: 1, duration: 1500, easing: Easing.ease, useNativeDriver: false }
    if (isOn && canIconMove(habitId)) void controller.start(timing(iconProgress, animation))
  }, debounceWait)
  const check = (isOn: boolean) => {
    const tappedAt = new Date()
    setIsDone(isOn)
    report(isOn, tappedAt)
    props.onCheck?.(id, isOn, tappedAt)
  }
  const checkInTutorial = useLatestCallback(() => {
    tutorial.showReward()
    check(true)
  })
  const toggle = useLatestCallback(() => {
    // Quick people press the box before the tip has come in.
    if (tutorial.isWaiting || (tutorial.isRefused && !isDone)) checkInTutorial()
    else check(!isDone)
  })

  const isLocked = !canTrack && !isDone
  const drawBox = (onPress: () => void, isCovered = false) => (
    <CheckboxComponent
      aria-label={[title, description].filter(Boolean).join(', ')}
      checked={isDone && !tutorial.isWaiting}
      disabled={!canTrack}
      sound={AUDIO.HABIT_DONE}
      // No sound if it was checked off elsewhere, and only one of the two boxes in the tutorial plays it.
      isQuiet={!isTapped || isCovered}
      onPress={onPress}
    />
  )
  return (
    <View style={[styles.row, isLocked && styles.locked, props.style]}>
      <CheckItemFace
        title={title}
        description={description}
        habitId={habitId}
        isLocked={isLocked}
        iconProgress={iconProgress}
        {...star}
        iconActive={props.iconActive}
        iconInactive={props.iconInactive}
        styleTitle={props.styleTitle}
      />
      {tutorial.isNeeded ? (
        <TapHabitCoachComponent
          circleBorder
          visible={tutorial.isVisible}
          showReward={tutorial.isRewardShown}
          onClose={tutorial.close}
          onModalHide={tutorial.hide}
          onPressReject={tutorial.putAside}
        >
          {({ inTutorial }: { inTutorial: boolean }) =>
            inTutorial ? drawBox(checkInTutorial) : drawBox(toggle, tutorial.isVisible)
          }
        </TapHabitCoachComponent>
      ) : (
        drawBox(toggle)
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: dw(70),
    paddingVertical: dw(12),
    paddingLeft: dw(12),
    paddingRight: dw(18),
    // The border of a locked row must not change its size.
    borderWidth: dw(1),
    borderColor: COLORS.WHITE,
    borderRadius: dw(10),
    backgroundColor: COLORS.WHITE,
  },
  locked: { borderColor: COLORS.LIGHT_PEACH_TWO, backgroundColor: COLORS.VERY_LIGHT_PINK_SEVEN },
})
