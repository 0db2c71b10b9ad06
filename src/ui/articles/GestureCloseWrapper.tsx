import { useImperativeHandle, useMemo, useState, type ReactNode, type Ref } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { timing } from '@/ui/animations/combinators'
import { ignoreNextClick, preventFling } from '@/ui/lists/ignore-click'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dh, WINDOW } from '@/ui/theme/dimensions'
import { PullContext } from './pull-context'

export type GestureCloseHandle = { setScrollVal: (offset: number) => void }

type Props = {
  ref?: Ref<GestureCloseHandle>
  /** How far the page is dragged down, from 0 to 1, where it has left the window. */
  panValue: Animated.Value
  isEnabled?: boolean
  onClose: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The page closes if it is dragged at least this far, or at this speed in units per second. */
const MIN_DISTANCE = dh(100)
const MIN_SPEED = 800
/** The finger has to move down this far before the page follows. */
const ACTIVATION_DISTANCE = 10

/** Closes a page that is dragged down, provided that it is scrolled to its top. */
export function GestureCloseWrapper({ ref, panValue, isEnabled = true, onClose, style, children }: Props) {
  const [isAtTop, setIsAtTop] = useState(true)
  useImperativeHandle(ref, () => ({ setScrollVal: offset => setIsAtTop(offset <= 0) }), [])

  const follow = useLatestCallback((distance: number) =>
    panValue.setValue(Math.max(0, distance - ACTIVATION_DISTANCE) / WINDOW.height),
  )
  const release = useLatestCallback((distance: number, speed: number) => {
    ignoreNextClick()
    if (distance > MIN_DISTANCE || (distance > ACTIVATION_DISTANCE && speed > MIN_SPEED)) onClose()
    else timing(panValue, { toValue: 0, duration: 200 }).start()
  })

  const canPull = isEnabled && isAtTop
  const scroll = useMemo(() => Gesture.Native(), [])
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        .enabled(canPull)
        .activeOffsetY(ACTIVATION_DISTANCE)
        .failOffsetX([-20, 20])
        .simultaneousWithExternalGesture(scroll)
        .onStart(preventFling)
        .onUpdate(event => follow(event.translationY))
        .onEnd(event => release(event.translationY, event.velocityY)),
    [canPull, scroll, follow, release],
  )
  const pull = useMemo(() => ({ isAtTop: canPull, scroll }), [canPull, scroll])
  const translateY = Animated.multiply(panValue, WINDOW.height)
  return (
    <GestureDetector gesture={pan} touchAction={canPull ? 'pan-down' : 'pan-y'}>
      <Animated.View style={[style, { transform: [{ translateY }] }]}>
        <PullContext value={pull}>{children}</PullContext>
      </Animated.View>
    </GestureDetector>
  )
}
