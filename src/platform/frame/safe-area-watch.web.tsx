import { useEffect, type ReactNode } from 'react'
import { Dimensions, View, type ViewStyle } from 'react-native'
import type { Metrics } from 'react-native-safe-area-context'
import { readSafeArea } from './safe-area.web'

type Props = {
  children?: ReactNode
  style?: ViewStyle
  onInsetsChange: (event: { nativeEvent: Metrics }) => void
}

/** The bundler takes this for the package's own. That one measures right after the first picture what the app has just read. */
export function NativeSafeAreaProvider({ children, style, onInsetsChange }: Props) {
  useEffect(() => {
    // The page's own event comes before the toolkit knows the new size.
    const resizes = Dimensions.addEventListener('change', () => onInsetsChange({ nativeEvent: readSafeArea() }))
    return () => resizes.remove()
  }, [onInsetsChange])
  return <View style={style}>{children}</View>
}
