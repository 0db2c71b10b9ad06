import { KeyboardAwareScrollView } from 'react-native-keyboard-controller'
import { IS_IOS } from '@/platform/device/os'
import { dw } from '@/ui/theme/dimensions'
import type { FormScrollViewProps } from './form-scroll-view-props'

/** The space between keyboard and field, so that a button fits in. */
const ABOVE_KEYBOARD = dw(120)

/** The scroll view of a long form. It keeps the focused field above the keyboard. */
export const FormScrollView = ({ scroll, ...rest }: FormScrollViewProps) => (
  <KeyboardAwareScrollView
    {...rest}
    bottomOffset={ABOVE_KEYBOARD}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode={IS_IOS ? 'interactive' : 'on-drag'}
    scrollEventThrottle={16}
    onScroll={({ nativeEvent }) => scroll.setValue(nativeEvent.contentOffset.y)}
  />
)
