import { useEffect, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { Modal } from '@/ui/dialogs/Modal'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Frame = { x: number; y: number; width: number; height: number }

type Props = {
  visible: boolean
  /** Drawn twice while the tutorial is up: in its place and, bright, over the fog. */
  children: ReactNode | ((copy: { inTutorial: boolean }) => ReactNode)
  wrapperColor?: string
  wrapperBorderRadius?: number
  title: string
  message: string
  btnText?: string
  showClose?: boolean
  /** Scrolls the list around the children instead of pointing where they are. */
  alignWithScroll?: boolean
  scrollTo?: (point: { x?: number; y?: number }) => void
  getScrollValueY?: () => number
  pointerEvents?: ViewStyle['pointerEvents']
  wrapperPadding?: number
  onModalWillShow?: () => void
  onPressResolve?: () => void
  onPressReject?: () => void
}

const TOP_AFTER_SCROLL = dh(100)

/** Darkens the screen around one element and explains it in a bubble below. */
export function CoachTutorialWithSmallMessageComponent(props: Props) {
  const { visible, children, wrapperPadding = dw(10), pointerEvents, onPressResolve, onPressReject } = props
  const draw = (inTutorial: boolean) => (typeof children === 'function' ? children({ inTutorial }) : children)
  const target = useRef<View>(null)
  const [frame, setFrame] = useState<Frame | null>(null)
  const { alignWithScroll, scrollTo, getScrollValueY } = props

  useEffect(() => {
    if (!visible) return
    target.current?.measureInWindow((x, y, width, height) => {
      const isMoved = alignWithScroll && scrollTo
      if (isMoved) scrollTo({ y: y - TOP_AFTER_SCROLL + (getScrollValueY?.() ?? 0) })
      setFrame({ x, y: isMoved ? TOP_AFTER_SCROLL : y, width, height })
    })
  }, [visible, alignWithScroll, scrollTo, getScrollValueY])

  const place = frame && {
    left: frame.x - wrapperPadding,
    top: frame.y - wrapperPadding,
    width: frame.width + 2 * wrapperPadding,
    padding: wrapperPadding,
    pointerEvents,
  }
  return (
    <View ref={target} collapsable={false}>
      {draw(false)}
      <Modal
        visible={visible && frame !== null}
        onClose={onPressReject}
        onModalWillShow={props.onModalWillShow}
        foggingColor={COLORS.DARK_TAUPE}
        animationIn="fadeIn"
        animationOut="fadeOut"
        canHiddenOnSwipe={false}
        avoidKeyboard={false}
        childrenWithoutWrapper
      >
        <View style={styles.screen}>
          <View style={[styles.copy, place]}>{draw(true)}</View>
          <View style={[styles.bubble, { top: (frame?.y ?? 0) + (frame?.height ?? 0) + wrapperPadding + dw(20) }]}>
            <View style={styles.line}>
              <TextComponent role="heading" style={styles.title}>
                {props.title}
              </TextComponent>
              {props.showClose && <CloseButton onPress={onPressReject} />}
            </View>
            <TextComponent style={styles.message}>{props.message}</TextComponent>
            {props.btnText ? (
              <Button
                title={props.btnText}
                onPress={onPressResolve}
                style={styles.button}
                styleTitle={styles.caption}
              />
            ) : null}
          </View>
        </View>
      </Modal>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  copy: { position: 'absolute', borderRadius: dw(15), backgroundColor: COLORS.WHITE },
  bubble: {
    position: 'absolute',
    left: dw(15),
    right: dw(15),
    padding: dw(15),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { ...FONT_STYLE.SEMI_BOLD, flexShrink: 1 },
  message: { marginTop: dw(8), lineHeight: dw(22) },
  button: { alignSelf: 'flex-end', minWidth: dw(80), minHeight: dw(32), marginTop: dw(10), marginHorizontal: 0 },
  caption: { fontSize: dw(12) },
})
