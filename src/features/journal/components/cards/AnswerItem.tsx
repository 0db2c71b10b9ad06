/*
 * Shows the tag of a question as a chip whose wrapper grows from nothing, or from a dashed
 * placeholder, to the chip's size. While waiting, the chip is rendered unseen and out of the
 * layout, so that it can be measured. A change of `isVisible` measures it, stores the size and
 * runs one value between 0 and 1, from which all animated styles are derived. When the run has
 * finished, the size is cleared and the normal layout takes over.
 */
import { memo, useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { between } from '@/ui/animations/between'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = {
  tag: string
  /** The wizard has reached the question. */
  isVisible: boolean
  /** The question was answered. */
  isActive: boolean
  isHabit: boolean
  /** Shows an empty placeholder until the chip appears. */
  hasPlace?: boolean
}

type Size = { width: number; height: number }

/** The chip of a question. It first expands and then fades in, and disappears in reverse order. */
export const AnswerItem = memo(function AnswerItem(props: Props) {
  const { tag, isVisible, isActive, isHabit, hasPlace = false } = props
  const controller = useAnimationController()
  const chip = useRef<View>(null)
  // Starts at the end that fits `isVisible`, so a chip that is visible from the start appears
  // without animation.
  const [value] = useState(() => new Animated.Value(isVisible ? 1 : 0))
  /** Only set during the animation. */
  const [size, setSize] = useState<Size | null>(null)
  const wasVisible = useRef(isVisible)

  useEffect(() => {
    // The effect also runs on mount, when nothing has changed and nothing may be animated.
    if (wasVisible.current === isVisible) return
    wasVisible.current = isVisible
    // The size depends on the text, so it must be measured first. `collapsable={false}` on the
    // chip keeps its native view on Android, which measuring needs.
    chip.current?.measure((_x, _y, width, height) => {
      setSize({ width, height })
      // One linear run covers both phases: 175 ms for the size and 175 ms for the chip's opacity.
      // Running back to 0 reverses their order. The native driver can't animate width and height,
      // so it is off.
      const change = timing(value, {
        toValue: isVisible ? 1 : 0,
        duration: 350,
        easing: Easing.linear,
        useNativeDriver: false,
      })
      // An interrupted run keeps the size, because the run that replaced it still needs it.
      void controller.start(change).then(({ finished }) => finished && setSize(null))
    })
  }, [isVisible, value, controller])

  const look = [styles.chip, isActive && (isHabit ? styles.habit : styles.active)]
  // Hidden and at rest. During the fade-out `size` is still set, so the chip stays in the layout
  // until the end.
  const isWaiting = !isVisible && !size
  // The fixed size on the chip keeps it from being squeezed while its wrapper is narrower. The
  // outline fades in the first half of the run, before the chip appears in the second.
  return (
    <Animated.View style={[size && growOf(value, size, hasPlace), isWaiting && hasPlace && styles.place]}>
      {hasPlace && (isWaiting || size) ? (
        <Animated.View style={[styles.outline, size && { opacity: between(value, 0, 0.5, 1, 0) }]} />
      ) : null}
      <Animated.View
        aria-hidden={isWaiting}
        style={[isWaiting && styles.unseen, size && { opacity: between(value, 0.5, 1) }]}
      >
        <View ref={chip} collapsable={false} style={[look, size]}>
          <TextComponent numberOfLines={1} style={[styles.tag, isActive && styles.activeTag]}>
            {tag}
          </TextComponent>
        </View>
      </Animated.View>
    </Animated.View>
  )
})

/**
 * The measured width lacks the chip's right margin, so `GAP` is added. With a placeholder, a chip
 * 60 wide takes the wrapper from 104 + 6 = 110 to 66; without one it starts at 0. The height only
 * changes if there is no placeholder.
 */
const growOf = (value: Animated.Value, { width, height }: Size, hasPlace: boolean) => ({
  width: between(value, 0, 0.5, hasPlace ? PLACEHOLDER_WIDTH + GAP : 0, width + GAP),
  height: between(value, 0, 0.5, hasPlace ? height : 0, height),
})

export const GAP = dw(6)
/**
 * Shared by chip and placeholder, so that a row keeps its height when one replaces the other. Half
 * of it rounds their ends.
 */
const HEIGHT = dw(22)
const PLACEHOLDER_WIDTH = dw(104)

/**
 * `StyleSheet.create` runs when the module loads, so the constants that it reads must be defined
 * above it.
 */
const styles = StyleSheet.create({
  place: { width: PLACEHOLDER_WIDTH + GAP, height: HEIGHT },
  outline: {
    ...StyleSheet.absoluteFill,
    right: GAP,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: HEIGHT / 2,
    borderColor: COLORS.PINKISH_GREY_3,
  },
  // Wide enough to measure the chip in one line.
  unseen: { position: 'absolute', left: 0, width: dw(260), opacity: 0 },
  chip: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    maxWidth: '100%',
    height: HEIGHT,
    marginRight: GAP,
    paddingHorizontal: dw(8),
    borderRadius: HEIGHT / 2,
    backgroundColor: COLORS.GALLERY,
  },
  active: { backgroundColor: COLORS.VERY_LIGHT_PINK },
  habit: { backgroundColor: COLORS.DUCK_EGG_BLUE },
  tag: { color: COLORS.GRAY, fontSize: dw(12), letterSpacing: dw(-0.31) },
  activeTag: { color: COLORS.BLACK },
})
