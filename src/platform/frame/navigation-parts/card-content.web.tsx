import { StyleSheet, View, type ViewProps } from 'react-native'

type Props = ViewProps & { enabled: boolean; layout: object }

/**
 * The box in which a screen lies. The package's own measures the page and gives it another height, so that long screens
 * can scroll the page itself; here the page always fills the window, and only lists scroll.
 */
export const CardContent = ({ enabled: _, layout: __, style, ...rest }: Props) => (
  <View {...rest} style={[styles.card, style]} />
)

const styles = StyleSheet.create({ card: { flex: 1, overflow: 'hidden', pointerEvents: 'box-none' } })
