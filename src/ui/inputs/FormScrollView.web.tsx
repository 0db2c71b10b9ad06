import { ScrollView } from 'react-native'
import type { FormScrollViewProps } from './form-scroll-view-props'

/** Browsers scroll to the focused field themselves. */
export const FormScrollView = ({ scroll, ...rest }: FormScrollViewProps) => (
  <ScrollView
    {...rest}
    keyboardShouldPersistTaps="handled"
    scrollEventThrottle={16}
    onScroll={({ nativeEvent }) => scroll.setValue(nativeEvent.contentOffset.y)}
  />
)
