import { useCallback, useSyncExternalStore } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { listen, type Moving } from './moving-values.web'

// @ts-expect-error -- the single files of the package have no types
export { default as ScreenContainer } from 'react-native-screens/lib/module/components/ScreenContainer'

type Props = ViewProps & {
  /** 0 if nobody can see the screen. While another one comes over it, that is still to come. */
  activityState: number | Moving
  /** False for one that is only made ready: it keeps its place in the layout, and opens without being laid out anew. */
  shouldFreeze: boolean
}

/** The place of one screen among the others. The package's own is drawn again for every frame of a movement. */
export function Screen({ activityState, shouldFreeze, style, children }: Props) {
  const follow = useCallback(
    (listener: () => void) => (typeof activityState === 'number' ? () => undefined : listen(activityState, listener)),
    [activityState],
  )
  const isCovered = useSyncExternalStore(follow, () =>
    typeof activityState === 'number' ? shouldFreeze : activityState.__getValue() === 0,
  )
  return (
    <View pointerEvents="box-none" style={[style, isCovered && styles.covered]}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ covered: { display: 'none' } })
