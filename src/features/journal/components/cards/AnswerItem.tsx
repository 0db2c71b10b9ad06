import { memo, useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = {
  tag: string
  /** The question has been reached. */
  isVisible: boolean
  /** It was also answered. */
  isActive: boolean
  isHabit: boolean
}

type Size = { width: number; height: number }

/** The chip of one question. A new one first grows and then fades in; one that goes does the same backwards. */
export const AnswerItem = memo(function AnswerItem({ tag, isVisible, isActive, isHabit }: Props) {
  const controller = useAnimationController()
  const chip = useRef<View>(null)
  const [value] = useState(() => new Animated.Value(isVisible ? 1 : 0))
  /** Only while it changes. */
  const [size, setSize] = useState<Size | null>(null)
  const wasVisible = useRef(isVisible)

  useEffect(() => {
    if (wasVisible.current === isVisible) return
    wasVisible.current = isVisible
    chip.current?.measure((_x, _y, width, height) => {
      setSize({ width, height })
      const change = timing(value, {
        ...{ toValue: isVisible ? 1 : 0, duration: 350, easing: Easing.linear },
        useNativeDriver: false,
      })
      void controller.start(change).then(({ finished }) => finished && setSize(null))
    })
  }, [isVisible, value, controller])

  const look = [styles.chip, isActive && (isHabit ? styles.habit : styles.active)]
  return (
    <Animated.View style={size ? [styles.changing, frameOf(value, size)] : !isVisible && styles.hidden}>
      <View ref={chip} collapsable={false} style={[look, size]}>
        <TextComponent numberOfLines={1} style={[styles.tag, isActive && styles.activeTag]}>
          {tag}
        </TextComponent>
      </View>
    </Animated.View>
  )
})

function frameOf(value: Animated.Value, { width, height }: Size) {
  const upTo = (end: number) => value.interpolate({ inputRange: [0, 0.5], outputRange: [0, end], extrapolate: 'clamp' })
  const opacity = value.interpolate({ inputRange: [0.5, 1], outputRange: [0, 1], extrapolate: 'clamp' })
  return { width: upTo(width + GAP), height: upTo(height), opacity }
}

const GAP = dw(6)

const styles = StyleSheet.create({
  hidden: { position: 'absolute', left: 0, right: 0, opacity: 0 },
  changing: { overflow: 'hidden' },
  chip: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    maxWidth: '100%',
    height: dw(22),
    marginRight: GAP,
    paddingHorizontal: dw(8),
    borderRadius: dw(11),
    backgroundColor: COLORS.GALLERY,
  },
  active: { backgroundColor: COLORS.VERY_LIGHT_PINK },
  habit: { backgroundColor: COLORS.DUCK_EGG_BLUE },
  tag: { color: COLORS.GRAY, fontSize: dw(12), letterSpacing: dw(-0.31) },
  activeTag: { color: COLORS.BLACK },
})
