/*
 * Turns presses into the start and end of a hold and reports them to the parent, which decides
 * when the pledge is finished. A touch begins the hold on press-in and ends it on press-out. A
 * press without a touch starts a hold that nothing here ends. The button also scales the pulsing
 * circles behind it, and once `isFinished` is set it is disabled and changes its look.
 */
import { useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { CirclesComponent } from './CirclesComponent'

type Props = { isFinished?: boolean; onPressIn: () => void; onPressOut: () => void }

/**
 * At half size the circles are at most 80 wide, less than the button's 85, so they disappear
 * behind it.
 */
const HELD_SCALE = 0.5

/** The round button to hold down for the pledge. The circles that pulse behind it shrink while it is pressed. */
export function ButtonComponent({ isFinished = false, onPressIn, onPressOut }: Props) {
  const controller = useAnimationController()
  const [scale] = useState(() => new Animated.Value(1))
  // Runs from the current scale, so a release halfway through the shrinking grows back from there
  // without a jump.
  const scaleTo = (toValue: number) =>
    void controller.start(timing(scale, { toValue, duration: 500, easing: Easing.ease }))
  // A ref, because the handlers read it between renders and nothing drawn depends on it.
  const isTouched = useRef(false)
  // Shared by touches and by presses without one, so both report and animate alike.
  const hold = () => {
    onPressIn()
    scaleTo(HELD_SCALE)
  }

  // Once finished, the circles use the fixed scale and not the animated one. Lifting the finger
  // after that may still run `scale` back to 1, but the circles stay small.
  return (
    <View style={styles.place}>
      <Animated.View style={[styles.circles, { transform: [{ scale: isFinished ? HELD_SCALE : scale }] }]}>
        <CirclesComponent />
      </Animated.View>
      <TouchableComponent
        hasOpacity={false}
        disabled={isFinished}
        onPressIn={() => {
          // Must be set before the press ends, because `onPress` comes after the release and needs
          // to know that this hold is already over.
          isTouched.current = true
          hold()
        }}
        onPressOut={() => {
          onPressOut()
          scaleTo(1)
        }}
        // Screen readers press without touching, and cannot hold. For them the button stays held by itself.
        onPress={() => {
          // After a short touch the order is press-in, press-out, `onPress`: the mark is set, so
          // no new hold starts, and it is cleared for the next press. With a click alone the mark
          // is false, so the hold starts here.
          if (!isTouched.current) hold()
          isTouched.current = false
        }}
        // Comes in place of `onPress`. Without it, phone browsers open their menu, which ends the press.
        onLongPress={() => {
          // No `onPress` follows a long press, so the mark has to be cleared here as well.
          // Otherwise the next press by a screen reader would be taken for the end of a touch and
          // do nothing.
          isTouched.current = false
        }}
        style={[styles.button, isFinished && styles.finished]}
      >
        <TextComponent style={isFinished ? styles.finishedText : styles.text}>
          {t(isFinished ? 'PROMISE.BTN_COMPLETED' : 'PROMISE.BTN_HOLD')}
        </TextComponent>
      </TouchableComponent>
    </View>
  )
}

const SIZE = dw(85)

/**
 * The circles are larger than the button, so the offset is negative: (85 - 160) / 2 = -37.5 on
 * both axes centres them. They stick out on every side, and `pointerEvents: 'none'` keeps that rim
 * from catching touches.
 */
const styles = StyleSheet.create({
  place: { width: SIZE, height: SIZE },
  circles: {
    position: 'absolute',
    top: (SIZE - CirclesComponent.SIZE) / 2,
    left: (SIZE - CirclesComponent.SIZE) / 2,
    pointerEvents: 'none',
  },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: dw(8),
    borderRadius: SIZE / 2,
    backgroundColor: COLORS.DUSTY_ORANGE,
  },
  finished: { backgroundColor: COLORS.WHITE, ...PAPER_SHADOW },
  text: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE, fontSize: dw(12), lineHeight: dw(16), textAlign: 'center' },
  finishedText: { ...FONT_STYLE.BOLD, color: COLORS.DUSTY_ORANGE, textAlign: 'center' },
})
