import { memo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { BrownMessageComponent } from '@/features/coach/components/BrownMessageComponent'
import { IconCoach } from '@/features/coach/components/IconCoach'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { CARDS_END } from './MilestonesComponent'
import type { TourStep } from './use-milestones-tour'

type Props = {
  /** Scale of the bubble: 0 hidden, 1 shown. */
  animValueChange: AnimatedNodeInput
  /** Opacity of the whole tutorial. */
  animValueShow: AnimatedNodeInput
  currStep: TourStep
  disabledBtn?: boolean
  onPressBtn: () => void
}

/** The coach's message about milestones, at the bottom of the screen. */
export const MessageComponent = memo(function MessageComponent(props: Props) {
  const { animValueChange, animValueShow, currStep, disabledBtn = false, onPressBtn } = props
  const { width, height, handleLayout } = useGettingSize({ aroundChanges: true })
  const texts = `TODAY.MILESTONES_TUTORIAL.STEPS.${currStep}`
  // Scales from the bottom right corner, where the coach's face is.
  const from = (shift: number) => between(animValueChange, 0, 1, shift, 0)
  const transform = [
    { translateX: from((width ?? 0) / 2) },
    { translateY: from(Math.max(0, (height ?? 0) / 2 - dw(10))) },
    { scale: animValueChange },
  ]
  // On a short screen a long text would cover the cards. On a very short one it must, to keep its button in sight.
  const bottom = Math.max(dw(10), Math.min(dw(145), WINDOW.height - CARDS_END - (height ?? 0)))
  return (
    <Animated.View style={[styles.row, { bottom, opacity: animValueShow }]}>
      <Animated.View style={[styles.bubble, { transform }]} onLayout={handleLayout}>
        <BrownMessageComponent
          title={t(`${texts}.TITLE`)}
          message={t(`${texts}.MESSAGE`)}
          subMessage={t('TODAY.MILESTONES_TUTORIAL.STEP', { step: currStep })}
          btnText={t('TODAY.MILESTONES_TUTORIAL.BTN')}
          disabledBtn={disabledBtn}
          onPressBtn={onPressBtn}
        />
      </Animated.View>
      <IconCoach />
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: dw(15),
    right: dw(10),
    flexDirection: 'row',
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
  bubble: { flex: 1, marginRight: dw(5) },
})
