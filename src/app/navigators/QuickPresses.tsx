import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

type Props = { navigation: { getState: () => { routes: unknown[] } } }

/** A card that grows into its page needs as long. */
const QUICK_PRESS = 300

/**
 * Takes the presses on a screen that has just opened above another one. It lies under the finger before it can be seen,
 * so a second quick press was meant for the former screen.
 */
export function QuickPresses({ navigation }: Props) {
  const [isOpening, setIsOpening] = useState(() => navigation.getState().routes.length > 1)
  useEffect(() => {
    const timer = setTimeout(() => setIsOpening(false), QUICK_PRESS)
    return () => clearTimeout(timer)
  }, [])
  return isOpening && <View style={StyleSheet.absoluteFill} />
}
