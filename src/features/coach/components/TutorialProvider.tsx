import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { hasOverlay } from '@/ui/dialogs/overlay-queue'
import { noteTouchEnd, noteTouchStart } from '../state/tips'

/** A dialog passes its touches on to the screen that opened it; those do not count. */
const noteStart = () => {
  if (!hasOverlay()) noteTouchStart()
}

/** Phones have none, and a browser says `pointerdown` for every finger too. */
const MOUSE: object = { onMouseDown: noteStart, onMouseUp: noteTouchEnd }

/** Stands around the tabs. The tips there come one at a time, the next when the person has touched something else. */
export const TutorialProvider = ({ children }: { children: ReactNode }) => (
  <View style={styles.tabs} onTouchStart={noteStart} onTouchEnd={noteTouchEnd} onTouchCancel={noteTouchEnd} {...MOUSE}>
    {children}
  </View>
)

const styles = StyleSheet.create({ tabs: { flex: 1 } })
