import { memo, useCallback, useRef, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { ModalWithTutorial, type ModalWithTutorialProps } from './ModalWithTutorial'
import { measureView } from './spotlight/measure'

type Passed = Omit<ModalWithTutorialProps, 'children' | 'renderContent' | 'getPositionContent' | 'onClose'>

export type CoachTutorialProps = Passed & {
  /** Rendered in place and, during the tutorial, a second time above the overlay: there `inTutorial` is true. */
  children: ReactNode | ((copy: { inTutorial: boolean }) => ReactNode)
  message?: ModalWithTutorialProps['children']
  /** Called on a press outside the highlighted view, and on going back. */
  onPressReject?: () => void
  style?: StyleProp<ViewStyle>
}

/** Highlights its children while the coach explains them. Only they stay interactive meanwhile. */
export const CoachTutorialComponent = memo(function CoachTutorialComponent(props: CoachTutorialProps) {
  const { children, message, onPressReject, style, ...passed } = props
  const target = useRef<View>(null)
  const measure = useCallback(() => measureView(target.current), [])
  const draw = (inTutorial: boolean) => (typeof children === 'function' ? children({ inTutorial }) : children)
  return (
    <View ref={target} collapsable={false} style={[styles.place, style]}>
      {draw(false)}
      <ModalWithTutorial
        {...passed}
        getPositionContent={measure}
        renderContent={() => draw(true)}
        onClose={onPressReject}
      >
        {message}
      </ModalWithTutorial>
    </View>
  )
})

const styles = StyleSheet.create({ place: { pointerEvents: 'box-none' } })
