import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { KeyboardStickyView } from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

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

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
})
