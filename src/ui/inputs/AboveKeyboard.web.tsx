/*
 * Pins its children above the bottom safe area without tracking the keyboard, since the bottom
 * edge moves up with the shrinking page.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Browsers shrink the page when the keyboard opens. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return <View style={[styles.foot, { bottom }]}>{children}</View>
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
})
