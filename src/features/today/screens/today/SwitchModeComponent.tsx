/*
 * Renders the button that changes the layout of the habits, together with the coach's tip about
 * it. The mode itself belongs to the parent, which changes it in onPress. With fewer than two
 * habits there is nothing to switch, so an empty box takes the button's place. Pressing the button
 * and answering the tip both end in finish, which stores that the tip is done.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AppState } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { getFinishSwitchMode } from '@/features/coach/state/selectors'
import { setFinishSwitchModeTutorial } from '@/features/coach/state/slice'
import { useTipTurn } from '@/features/coach/state/tips'
import { getHasMoreThanOneHabit } from '@/features/habits/state/getters'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { OwnPicture } from '@/ui/pictures/OwnPicture'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createHitSlop } from '@/ui/theme/hit-slops'

/** Smaller at the bottom, because the first day of the week is right below. */
const HIT_SLOP = createHitSlop(dw(20), { bottom: dw(7) })

/**
 * The condition on the number of habits matches the one that hides the button, so the tip isn't
 * requested while there is no button to point at.
 */
const getIsTipWanted = (state: AppState) =>
  !getFinishSwitchMode(state) && getHasMoreThanOneHabit(state) && getIsFinishedFirstSession(state)

type Props = { modeMany: boolean; onPress: () => void; disabled?: boolean }

/** Switches between big cards and the grid. The icon shows the layout that it switches to. */
export const SwitchModeComponent = memo(function SwitchModeComponent(props: Props) {
  const { modeMany, onPress, disabled = false } = props
  const dispatch = useAppDispatch()
  const hasChoice = useAppSelector(getHasMoreThanOneHabit)
  // This hook runs before the early return below, because React needs the same hooks in the same
  // order on each render.
  const isTipVisible = useTipTurn('switchMode', useAppSelector(getIsTipWanted))

  // Runs on a press of the button and on either answer to the tip. Without the guard, each
  // ordinary switch of the layout would be tracked as a finished tutorial.
  const finish = () => {
    if (!isTipVisible) return
    dispatch(setFinishSwitchModeTutorial(true))
    trackEvent(AC.TUTORIAL, AE.TUTORIAL.change_layout.done)
  }
  // One handler serves both cases: finish does nothing without a visible tip, and the layout
  // changes either way.
  const press = () => {
    finish()
    onPress()
  }

  // The empty box has the button's size. The header's row uses "space-between", so with nothing
  // here the buttons on the right would move to the left edge.
  if (!hasChoice) return <View style={styles.box} />
  return (
    <CoachTutorialWithSmallMessageComponent
      visible={isTipVisible}
      title={t('COACH.TUTORIAL.SWITCH_MODE.TITLE')}
      message={t('COACH.TUTORIAL.SWITCH_MODE.MESSAGE')}
      btnText={t('COACH.TUTORIAL.SWITCH_MODE.BTN')}
      wrapperColor={COLORS.VERY_LIGHT_PINK_FOUR}
      onModalWillShow={() => trackEvent(AC.TUTORIAL, AE.TUTORIAL.change_layout.show)}
      onPressResolve={finish}
      onPressReject={finish}
    >
      {({ inTutorial }) => (
        <TouchableComponent
          onPress={press}
          disabled={disabled || (isTipVisible && !inTutorial)}
          hitSlop={HIT_SLOP}
          style={styles.box}
          aria-label={t(modeMany ? 'CONTROLS.ONE_HABIT' : 'CONTROLS.ALL_HABITS')}
        >
          {modeMany ? (
            <OwnPicture source={require('./habits-mode-one.png')} style={styles.one} />
          ) : (
            <OwnPicture source={require('./habits-mode-many.png')} style={styles.many} />
          )}
        </TouchableComponent>
      )}
    </CoachTutorialWithSmallMessageComponent>
  )
})

/**
 * The picture for many habits is smaller, dw(17) in a box of dw(21), and is centred. The box stays
 * the same in both modes, so the button doesn't change size.
 */
const styles = StyleSheet.create({
  box: { width: dw(21), height: dw(21), alignItems: 'center', justifyContent: 'center' },
  one: { width: dw(21), height: dw(21) },
  many: { width: dw(17), height: dw(17) },
})
