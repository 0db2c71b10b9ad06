import { useEffect, useState, type ReactNode } from 'react'
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useGettingSize } from '@/ui/hooks/use-getting-size'

type Props = {
  isOpen: boolean
  /** The edge to which the children are aligned while the container is lower than they are. */
  edge: 'top' | 'bottom'
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Animates its height when the children appear or disappear, so that the content below doesn't jump. */
export function Collapsible({ isOpen, edge, style, children }: Props) {
  const { height, handleLayout } = useGettingSize({ aroundChanges: true })
  const [room] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  // Children that are there on mount need no animation.
  const [isOwnHeight, setIsOwnHeight] = useState(isOpen)

  useEffect(() => {
    if (height === null) return
    const toValue = isOpen ? height : 0
    if (isOwnHeight) {
      room.setValue(toValue)
      setIsOwnHeight(false)
    } else void controller.start(timing(room, { ...SLIDE, toValue }))
  }, [height, isOpen, isOwnHeight, room, controller])

  return (
    <Animated.View style={[style, isOwnHeight ? undefined : { height: room }]}>
      <View onLayout={handleLayout} style={isOwnHeight ? undefined : [styles.layer, { [edge]: 0 }]}>
        {children}
      </View>
    </Animated.View>
  )
}

const SLIDE = { duration: 300, easing: Easing.ease, useNativeDriver: false }

const styles = StyleSheet.create({ layer: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' } })
