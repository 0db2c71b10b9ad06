/*
 * Lays out the coach's picture beside a speech bubble and animates both from the one progress
 * value that the spotlight supplies. The picture's row moves during the first part and the bubble
 * grows during the last, overlapping between 0.4 and 0.6. As nothing here starts an animation, the
 * same steps run backwards when the value returns to 0.
 */
import { Animated, Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { between } from '@/ui/animations/between'
import { dw } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { BrownMessageComponent } from '../BrownMessageComponent'
import type { StepLook } from './looks'

export type StepCount = { step: number; count: number }

type Props = StepCount & {
  look: StepLook
  /** Number of the step's texts. */
  texts: 1 | 2 | 3
  /** Progress of the spotlight: 0 hidden, 1 shown. */
  animValue: Animated.Value
  onPressBtn: () => void
}

/** The coach's message on her tour: she slides in from the side, then the bubble scales up. */
export function StepMessage({ look, texts, step, count, animValue, onPressBtn }: Props) {
  const { picture, girl, bubble, isGirlLeft } = look
  const { width, height, handleLayout } = useGettingSize({ aroundChanges: true })
  // The sign of the horizontal offsets: -1 starts them on the left, 1 on the right.
  const side = isGirlLeft ? -1 : 1
  const entrance = {
    opacity: between(animValue, 0, 0.6),
    transform: [{ translateX: between(animValue, 0, 0.6, side * dw(50), 0) }],
  }
  // Scaling works from the centre, so the shift makes the bubble grow out of its lower corner
  // beside the coach. For a bubble of 200 by 100 with the coach on the left, it starts at -100 and
  // 50, which is that corner, and ends at 0 and 0. Before the size is known, the shifts are 0.
  const growth = {
    opacity: between(animValue, 0.4, 1),
    transform: [
      { translateX: between(animValue, 0.4, 1, (side * (width ?? 0)) / 2, 0) },
      { translateY: between(animValue, 0.4, 1, (height ?? 0) / 2, 0) },
      { scale: between(animValue, 0.4, 1) },
    ],
  }
  // Prefix of the text keys; `texts` picks the wording, independently of the `step` that is
  // displayed.
  const title = `TODAY.COACH_TUTORIALS.STEPS.${texts}`
  return (
    <Animated.View style={[styles.row, !isGirlLeft && styles.girlRight, entrance]}>
      <Image source={picture} style={[styles.girl, girl]} />
      <View style={[styles.place, bubble]}>
        <Animated.View style={growth} onLayout={handleLayout}>
          <BrownMessageComponent
            title={t(`${title}.TITLE`)}
            message={t(`${title}.MESSAGE`)}
            subMessage={t('TODAY.COACH_TUTORIALS.STEP', { cur_step: step, count_steps: count })}
            btnText={t('TODAY.COACH_TUTORIALS.BTN')}
            fromLeft={isGirlLeft}
            onPressBtn={onPressBtn}
          />
        </Animated.View>
      </View>
    </Animated.View>
  )
}

/**
 * `row-reverse` puts the coach on the right without changing the order of the children.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', pointerEvents: 'box-none' },
  girlRight: { flexDirection: 'row-reverse' },
  girl: { resizeMode: 'stretch' },
  place: { flex: 1, pointerEvents: 'box-none' },
})
