/*
 * Shows the goal sheet during the first session and moves that flow on once the person accepts.
 * Visibility comes from a flag in the store, passed through `useTodayIsStill`, so the modal needs
 * no props. Accepting clears the flag and finishes the goal step; the two belong together, as one
 * hides the sheet and the other lets the flow continue.
 */
import { memo } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { useTodayIsStill } from '@/features/coach/state/today-phase'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { getIsShowGoalModal, setIsShowGoalModalAC } from '@/features/onboarding/state/first-session-slice'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { SheetPaint } from '@/ui/dialogs/SheetPaint'
import { TextComponent } from '@/ui/text/TextComponent'
import { BOTTOM_OFFSET, dh, dw, WINDOW } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { GoalBlockComponent } from './GoalBlockComponent'

/** Proposes the first goal, three full days. It only closes by its button. */
export const GoalModalComponent = memo(function GoalModalComponent() {
  const visible = useTodayIsStill(useAppSelector(getIsShowGoalModal))
  // The modal gets no `onClose` and swiping is turned off, so the button below has to stay
  // reachable. That is why it sits outside the scroll view.
  return (
    <Modal visible={visible} canHiddenOnSwipe={false}>
      <View style={styles.sheet}>
        <SheetPaint source={require('./bg.webp')} />
        <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
          <TextComponent role="heading" style={styles.title}>
            {t('GOAL_MODAL.TITLE')}
          </TextComponent>
          <Image source={require('./stairs.webp')} style={styles.stairs} />
          <GoalBlockComponent />
          <TextComponent style={styles.description}>{t('GOAL_MODAL.DESCRIPTION_PAID')}</TextComponent>
        </ScrollView>
        <BottomBlockComponent />
      </View>
    </Modal>
  )
})

const BottomBlockComponent = memo(function BottomBlockComponent() {
  const dispatch = useAppDispatch()
  // Clearing the flag alone would hide the sheet but leave the flow at the goal step.
  const accept = () => {
    dispatch(setIsShowGoalModalAC(false))
    firstSessionFlowManager.finishCurrStep(FIRST_SESSION_FLOW_STEPS.GOAL)
  }
  return (
    <View style={styles.bottom}>
      <Button size={Button.SIZE.LARGE} title={t('GOAL_MODAL.BTN_TITLE')} onPress={accept} />
    </View>
  )
})

/**
 * The sheet wants a height of `dw(607)` but leaves at least `dh(60)` free above it. If those are
 * 700 and 60 on a window of 800, it is between 700 and 740 high. On a window of 600 both limits
 * become 540 and the content scrolls. Without `Math.min` the minimum would exceed the maximum
 * there and win over it.
 */
const styles = StyleSheet.create({
  sheet: {
    minHeight: Math.min(dw(607), WINDOW.height - dh(60)),
    maxHeight: WINDOW.height - dh(60),
    paddingTop: dw(40),
  },
  title: { ...FONT_STYLE.BOLD, fontSize: dw(22), lineHeight: dw(29.96), textAlign: 'center' },
  stairs: { width: '100%', height: dw(125), marginTop: dh(20) },
  description: {
    marginTop: dh(20),
    marginHorizontal: dw(30),
    fontSize: dw(16),
    lineHeight: dw(26),
    textAlign: 'center',
  },
  bottom: { height: dw(110) + BOTTOM_OFFSET, alignItems: 'center' },
})
