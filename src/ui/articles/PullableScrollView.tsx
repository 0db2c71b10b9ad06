/*
 * Renders an animated scroll view that passes itself to the gesture of the surrounding
 * `PullContext`, or stays a plain one where no context is given.
 */
import { use, type ComponentProps } from 'react'
import { Animated, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { IS_WEB } from '@/platform/device/os'
import { PullContext } from './pull-context'

/** The scroll view of a page inside `GestureCloseWrapper`. */
export function PullableScrollView({ style, ...rest }: ComponentProps<typeof Animated.ScrollView>) {
  const pull = use(PullContext)
  if (!pull) return <Animated.ScrollView {...rest} style={style} />
  // Browsers read `touch-action` from the element that scrolls.
  const touchAction = { touchAction: pull.isAtTop ? 'pan-down' : 'pan-y' } as ViewStyle
  // `bounces` stands before the spread, so a caller's own value wins; the touch action comes last
  // in the style and overrides the caller's.
  const scroller = <Animated.ScrollView bounces={!pull.isAtTop} {...rest} style={[style, IS_WEB && touchAction]} />
  return IS_WEB ? scroller : <GestureDetector gesture={pull.scroll}>{scroller}</GestureDetector>
}
