import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { KeyboardStickyView } from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Lies over the lower end of the screen and rises with the keyboard. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    // The keyboard already covers what the system draws at the lower edge.
    <KeyboardStickyView offset={{ opened: bottom }} style={[styles.foot, { bottom }]}>
      {children}
    </KeyboardStickyView>
  )
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
})
