/*
 * Renders the journal button inside the coach's tutorial wrapper. The store says whether the tip
 * is wanted, and useTipTurn decides whether it is visible now. Without the tip a press goes
 * straight to onPress; in the tutorial it first finishes the tip. Finishing sets a flag in the
 * coach's state, which in turn makes the tip unwanted.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import type { AppState } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { setFinishTodayReflectionTutorial } from '@/features/coach/state/slice'
import { useTipTurn } from '@/features/coach/state/tips'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { OwnPicture } from '@/ui/pictures/OwnPicture'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { useTimeoutCall } from '../../components/cards/use-timeout-call'

/**
 * Three conditions must hold: the coach allows the tip, it wasn't finished before, and the first
 * session is over.
 */
const getIsTipWanted = (state: AppState) =>
  state.coach.canShowTodayReflection && !state.coach.finishTodayReflection && getIsFinishedFirstSession(state)

type Props = { onPress: () => void }

/** The journal button. After the first check-off the coach shows a one-time tip about it. */
export const JournalButtonComponent = memo(function JournalButtonComponent({ onPress }: Props) {
  const dispatch = useAppDispatch()
  // Being wanted isn't enough: the tip shows when the hook also grants it the turn under the key
  // 'journal'.
  const isTipVisible = useTipTurn('journal', useAppSelector(getIsTipWanted))

  // Shared by a press in the tutorial and by a rejection of the tip. The guard keeps the "done"
  // event and the flag from being set when no tip is visible.
  const finish = () => {
    if (!isTipVisible) return
    trackEvent(AC.TUTORIAL, AE.TUTORIAL.reflection_list.done)
    dispatch(setFinishTodayReflectionTutorial(true))
  }
  // The tip closes before the journal opens.
  const pressInTip = useTimeoutCall(onPress, { onCall: finish })

  // The child function is told whether it renders for the tutorial. While the tip is visible, the
  // button outside the tutorial is disabled, so a press can't open the journal without finishing
  // the tip.
  return (
    <CoachTutorialWithSmallMessageComponent
      visible={isTipVisible}
      title={t('COACH.TUTORIAL.JOURNAL.TITLE')}
      message={t('COACH.TUTORIAL.JOURNAL.MESSAGE')}
      wrapperColor={COLORS.VERY_LIGHT_PINK_FOUR}
      onModalWillShow={() => trackEvent(AC.TUTORIAL, AE.TUTORIAL.reflection_list.show)}
      onPressReject={finish}
    >
      {({ inTutorial }) => (
        <TouchableComponent
          onPress={inTutorial ? pressInTip : onPress}
          disabled={isTipVisible && !inTutorial}
          hitSlop={HIT_SLOP_10}
          aria-label={t('CONTROLS.JOURNAL')}
        >
          <OwnPicture source={require('./icon-journal.png')} style={styles.icon} />
        </TouchableComponent>
      )}
    </CoachTutorialWithSmallMessageComponent>
  )
})

const styles = StyleSheet.create({ icon: { width: dw(30), height: dw(19) } })
