import { KeyboardAwareScrollView } from 'react-native-keyboard-controller'
import { IS_IOS } from '@/platform/device/os'
import { dw } from '@/ui/theme/dimensions'
import type { FormScrollViewProps } from './form-scroll-view-props'

/** Between the keyboard and the field, so that a button has room there. */
const ABOVE_KEYBOARD = dw(120)

/** A long form: it brings the field in which one types above the keyboard. */
export const FormScrollView = ({ scroll, ...rest }: FormScrollViewProps) => (
  <KeyboardAwareScrollView
    {...rest}
    bottomOffset={ABOVE_KEYBOARD}
    keyboardDismissMode={IS_IOS ? 'interactive' : 'on-drag'}
    scrollEventThrottle={16}
    onScroll={({ nativeEvent }) => scroll.setValue(nativeEvent.contentOffset.y)}
  />
)
