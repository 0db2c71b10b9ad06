import { useEffect, useState, type ReactNode } from 'react'
import { Keyboard, StyleSheet, type View } from 'react-native'
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IS_IOS } from '@/platform/device/os'
import { dw } from '@/ui/theme/dimensions'
import type { FormScrollViewProps, KeyboardAvoiderProps } from './keyboard-props'

/** Provides the keyboard's position to the components inside it. Surrounds the whole app. */
export { KeyboardProvider as KeyboardHost }

/** Fills its parent and ends above the keyboard. */
export const KeyboardAvoider = (props: KeyboardAvoiderProps) => <KeyboardAvoidingView behavior="padding" {...props} />

/** Stays at the bottom of the screen, and above the keyboard while that is open. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    // The open keyboard already covers the bottom safe area.
    <KeyboardStickyView offset={{ opened: bottom }} style={[styles.foot, { bottom }]}>
      {children}
    </KeyboardStickyView>
  )
}

/** The space between keyboard and field, so that a button fits in. */
const ABOVE_KEYBOARD = dw(120)

/** The scroll view of a long form. It keeps the focused field above the keyboard. */
export const FormScrollView = ({ scroll, ...rest }: FormScrollViewProps) => (
  <KeyboardAwareScrollView
    {...rest}
    bottomOffset={ABOVE_KEYBOARD}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode={IS_IOS ? 'interactive' : 'on-drag'}
    scrollEventThrottle={16}
    onScroll={({ nativeEvent }) => scroll.setValue(nativeEvent.contentOffset.y)}
  />
)

/** For components that change their layout while the keyboard is open. */
export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
    ]
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [])
  return isShown
}

/** Only needed in browsers. */
export function keepFocus(_view: View | null) {}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
})
