import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { hasOverlay } from '@/ui/dialogs/overlay-queue'
import { noteTouchEnd, noteTouchStart } from '../state/tips'

/** Touches inside a dialog bubble up to the screen that opened it. Those are ignored. */
const noteStart = () => {
  if (!hasOverlay()) noteTouchStart()
}

/** Only browsers have mouse events. `pointerdown` would fire for touches too. */
const MOUSE: object = { onMouseDown: noteStart, onMouseUp: noteTouchEnd }

/**
 * Wraps the tabs and reports touches, so that the next tip only appears after the person has touched something else.
 */
export const TutorialProvider = ({ children }: { children: ReactNode }) => (
  <View style={styles.tabs} onTouchStart={noteStart} onTouchEnd={noteTouchEnd} onTouchCancel={noteTouchEnd} {...MOUSE}>
    {children}
  </View>
)

const styles = StyleSheet.create({ tabs: { flex: 1 } })
