import { memo, useCallback, useRef, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { ModalWithTutorial, type ModalWithTutorialProps } from './ModalWithTutorial'
import { measureView } from './spotlight/measure'

type Passed = Omit<ModalWithTutorialProps, 'children' | 'renderContent' | 'getPositionContent' | 'onClose'>

export type CoachTutorialProps = Passed & {
  /** Drawn in its place and, while the tutorial is up, once more over the fog: then `inTutorial` is true. */
  children: ReactNode | ((copy: { inTutorial: boolean }) => ReactNode)
  message?: ModalWithTutorialProps['children']
  /** Somebody pressed beside the lit thing, or wants to go back. */
  onPressReject?: () => void
  style?: StyleProp<ViewStyle>
}

/** Lets the coach explain its children, which stay live meanwhile while nothing else can be pressed. */
export const CoachTutorialComponent = memo(function CoachTutorialComponent(props: CoachTutorialProps) {
  const { children, message, onPressReject, style, ...passed } = props
  const thing = useRef<View>(null)
  const measure = useCallback(() => measureView(thing.current), [])
  const draw = (inTutorial: boolean) => (typeof children === 'function' ? children({ inTutorial }) : children)
  return (
    <View ref={thing} collapsable={false} style={[styles.place, style]}>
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
