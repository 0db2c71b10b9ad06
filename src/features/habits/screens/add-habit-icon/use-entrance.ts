import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { between } from '@/ui/animations/between'
import { parallel, sequence, timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { dh } from '@/ui/theme/dimensions'

const fade = (value: Animated.Value, toValue: number) => timing(value, { toValue, duration: 300, easing: Easing.ease })

const getStyle = (value: Animated.Value, from: number) => ({
  opacity: value,
  transform: [{ translateY: between(value, 0, 1, from, 0) }],
})

/** Slides in the title and then the icons whenever the screen is focused, and fades both out together. */
export function useEntrance() {
  const controller = useAnimationController()
  const isFocused = useIsFocused()
  const [{ title, icons, styles }] = useState(() => {
    const values = { title: new Animated.Value(0), icons: new Animated.Value(0) }
    return { ...values, styles: { title: getStyle(values.title, -dh(30)), icons: getStyle(values.icons, -dh(20)) } }
  })
  useEffect(() => {
    if (isFocused) void controller.start(sequence([fade(title, 1), fade(icons, 1)]))
  }, [isFocused, controller, title, icons])

  const fadeOut = () => controller.start(parallel([fade(title, 0), fade(icons, 0)]))
  return { styles, fadeOut }
}
