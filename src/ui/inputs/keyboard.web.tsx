// Browsers shrink the page when the keyboard opens, and scroll to the focused field themselves.
import { useEffect, useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { dw } from '@/ui/theme/dimensions'
import type { FormScrollViewProps, KeyboardAvoiderProps } from './keyboard-props'

export const KeyboardHost = ({ children }: { children: ReactNode }) => children

export const KeyboardAvoider = ({ children, style }: KeyboardAvoiderProps) => <View style={style}>{children}</View>

export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return <View style={[styles.foot, { bottom }]}>{children}</View>
}

export const FormScrollView = ({ scroll, ...rest }: FormScrollViewProps) => (
  <ScrollView
    {...rest}
    style={styles.form}
    keyboardShouldPersistTaps="handled"
    scrollEventThrottle={16}
    onScroll={({ nativeEvent }) => scroll.setValue(nativeEvent.contentOffset.y)}
  />
)

/**
 * A press moves the focus before it ends. If the layout changed at once, the button would move away from the finger.
 */
const END_OF_PRESS = 100

const isInField = () => document.activeElement?.matches('input, textarea') ?? false

/** Browsers have no event for the keyboard. It is open while a text field has the focus. */
export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let isPressed = false
    const update = () => {
      clearTimeout(timer)
      if (isInField()) setIsShown(true)
      else if (!isPressed) timer = setTimeout(() => setIsShown(isInField()), END_OF_PRESS)
    }
    const press = () => {
      isPressed = true
    }
    const release = () => {
      isPressed = false
      update()
    }
    const listeners = {
      focusin: update,
      focusout: update,
      pointerdown: press,
      pointerup: release,
      pointercancel: release,
    }
    const all = Object.entries(listeners)
    all.forEach(([event, listener]) => addEventListener(event, listener, true))
    return () => {
      clearTimeout(timer)
      all.forEach(([event, listener]) => removeEventListener(event, listener, true))
    }
  }, [])
  return isShown
}

const stay = (event: Event) => event.preventDefault()

/**
 * Keeps the focus in the text field when something in this view is pressed, as `keyboardShouldPersistTaps` does on
 * phones. Otherwise browsers would move the focus to the pressed element.
 */
export function keepFocus(view: View | null) {
  const element = view as unknown as HTMLElement | null
  element?.addEventListener('mousedown', stay)
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  // The browser keeps the written line above the button, which floats over the form.
  form: { scrollPaddingBottom: dw(85) } as ViewStyle,
})
