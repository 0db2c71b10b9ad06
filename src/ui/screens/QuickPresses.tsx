import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsScreenFocused } from '@/ui/animations/use-is-screen-focused'

/** A card that grows into its page needs as long. */
const QUICK_PRESS = 300

/**
 * Takes the presses on a screen or dialog that has just come to the top. It lies under the finger before it can be
 * seen, so a second quick press was meant for the former one. For the steps of a screen give it a `key`.
 * `hasFormer` is false for the screen with which the app starts.
 */
export function QuickPresses({ hasFormer = true }: { hasFormer?: boolean }) {
  const isFocused = useIsScreenFocused()
  const [isNew, setIsNew] = useState(hasFormer)
  useEffect(() => {
    if (!isFocused) return
    const timer = setTimeout(() => setIsNew(false), QUICK_PRESS)
    return () => {
      clearTimeout(timer)
      setIsNew(true)
    }
  }, [isFocused])
  return isNew && <View style={StyleSheet.absoluteFill} />
}
