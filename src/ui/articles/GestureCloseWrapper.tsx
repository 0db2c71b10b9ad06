import { useImperativeHandle, useMemo, useState, type ReactNode, type Ref } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { timing } from '@/ui/animations/combinators'
import { swallowClick } from '@/ui/lists/swallow-click'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { dh, WINDOW } from '@/ui/theme/dimensions'
import { PullContext } from './pull-context'

export type GestureCloseHandle = { setScrollVal: (offset: number) => void }

type Props = {
  ref?: Ref<GestureCloseHandle>
  /** How far the page is pulled down: 0 at rest, 1 out of the window. */
  panValue: Animated.Value
  isEnabled?: boolean
  onClose: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** So far, or so fast in units a second, a page has to be pulled to be let go. */
const FAR = dh(100)
const FAST = 800
/** The finger that pulls has gone so far down before the page follows. */
const SLACK = 10

/** Lets a page be pulled down and away once it is scrolled to its upper end. */
export function GestureCloseWrapper({ ref, panValue, isEnabled = true, onClose, style, children }: Props) {
  const [isAtTop, setIsAtTop] = useState(true)
  useImperativeHandle(ref, () => ({ setScrollVal: offset => setIsAtTop(offset <= 0) }), [])

  const follow = useLatestCallback((way: number) => panValue.setValue(Math.max(0, way - SLACK) / WINDOW.height))
  const release = useLatestCallback((way: number, speed: number) => {
    swallowClick()
    if (way > FAR || (way > SLACK && speed > FAST)) onClose()
    else timing(panValue, { toValue: 0, duration: 200 }).start()
  })

  const canPull = isEnabled && isAtTop
  const scroll = useMemo(() => Gesture.Native(), [])
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        .enabled(canPull)
        .activeOffsetY(SLACK)
        .failOffsetX([-20, 20])
        .simultaneousWithExternalGesture(scroll)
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
