import { StyleSheet, View } from 'react-native'
import { pressByKeys } from './press-by-keys'

type Props = { label: string; onPress: () => void }

const ACTIONS = [{ name: 'activate' }]

/**
 * For a pressable area that contains other buttons: an invisible button over the area, for screen readers and
 * keyboards.
 */
export const SpokenButton = ({ label, onPress }: Props) => (
  <View
    ref={pressByKeys}
    accessible
    role="button"
    accessibilityLabel={label}
    tabIndex={0}
    accessibilityActions={ACTIONS}
    onAccessibilityAction={onPress}
    style={styles.cover}
  />
)

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, borderRadius: 9999, pointerEvents: 'none' },
})
