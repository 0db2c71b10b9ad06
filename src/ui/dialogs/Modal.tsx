import { memo, useEffect, useRef, type ReactNode } from 'react'
import { Animated, Modal as NativeModal, Pressable, StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { onBack } from '@/platform/app-life/back'
import { enterDialog, nameDialog, refuseFocus } from '@/platform/screen-reader/headings'
import { between } from '@/ui/animations/between'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { KeyboardAvoider } from '@/ui/inputs/keyboard'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useIsNew } from '@/ui/hooks/use-is-new'
import { HeadingContext } from '@/ui/text/Heading'
import { COLORS } from '@/ui/theme/colors'
import { dh, WINDOW } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { BannerHost } from './BannerHost'
import { InsideOverlayContext } from './overlay-queue'
import { useOverlayPhases, type PhaseCallbacks } from './use-overlay-phases'
import { useSwipeDown } from './use-swipe-down'

export type ModalProps = PhaseCallbacks & {
  /** Controlled by the parent: `onClose` only requests closing. */
  visible: boolean
  children?: ReactNode
  /** For screen readers, if the dialog has no heading. */
  label?: string
  onClose?: () => void
  canHiddenOnSwipe?: boolean
  canHiddenOnBackdropPress?: boolean
  /** The back button calls `onBackButtonPress` instead of `onClose`. */
  isHandleBackButtonPress?: boolean
  onBackButtonPress?: () => void
  onBackdropPress?: () => void
  fogging?: boolean
  foggingOpacity?: number
  foggingColor?: string
  backdropTransitionInTiming?: number
  backdropTransitionOutTiming?: number
  animationIn?: 'fadeInUpBig' | 'fadeIn' | null
  animationOut?: 'fadeOutDownBig' | 'fadeOut' | null
  /** For dialogs with animations of their own. */
  disableAnimation?: boolean
  avoidKeyboard?: boolean
  /** Rendered in the free space above the sheet. */
  avoidArea?: ReactNode
  onLayoutAvoidArea?: (event: LayoutChangeEvent) => void
  /** Without the white sheet. */
  childrenWithoutWrapper?: boolean
}

/**
 * The base of every dialog: a sheet that slides up over a dark backdrop. If several dialogs are visible, they are shown
 * one after another. To show one on top of another, put it into the other's children.
 */
export const Modal = memo(function Modal({
  visible,
  children,
  label,
  onClose,
  canHiddenOnSwipe = true,
  canHiddenOnBackdropPress = true,
  isHandleBackButtonPress = false,
  onBackButtonPress,
  onBackdropPress,
  fogging = true,
  foggingOpacity = 0.6,
  foggingColor = COLORS.COCOA,
  backdropTransitionInTiming = 300,
  backdropTransitionOutTiming = 300,
  animationIn,
  animationOut,
  disableAnimation = false,
  avoidKeyboard = true,
  avoidArea,
  onLayoutAvoidArea,
  childrenWithoutWrapper = false,
  ...callbacks
}: ModalProps) {
  const durations = {
    content: disableAnimation ? 1 : 500,
    backdropIn: backdropTransitionInTiming,
    backdropOut: backdropTransitionOutTiming,
  }
  // The dialog must not cover another screen that opens meanwhile, for example from a tapped reminder. Dialogs with
  // their own animations close themselves.
  const isAllowed = useIsScreenFocused() || disableAnimation
  const { phase, content, backdrop } = useOverlayPhases(visible && isAllowed, durations, callbacks)
  const { pull, panHandlers } = useSwipeDown(canHiddenOnSwipe && phase === 'open', () => onClose?.())
  const isReduced = useReducedMotion()
  const isNew = useIsNew(phase)

  useEffect(() => {
    if (phase === 'open') pull.setValue(0)
    else pull.stopAnimation()
  }, [phase, pull])

  const dialog = useRef<View>(null)
  const isGone = phase === 'gone'
  useEffect(() => (isGone ? undefined : enterDialog(dialog.current)), [isGone])

  const pressBack = useLatestCallback(() => {
    if (isHandleBackButtonPress) onBackButtonPress?.()
    else onClose?.()
  })
  useEffect(() => {
    if (isGone) return
    // Phones send the back button to the dialog's own window (`onRequestClose`), browsers do not.
    return onBack(() => {
      pressBack()
      return true
    })
  }, [isGone, pressBack])

  const pressBackdrop = () => {
    if (canHiddenOnBackdropPress) onClose?.()
    onBackdropPress?.()
  }

  // Screens contain several dialogs, so closed ones render nothing.
  if (isGone) return null

  const onlyFades = isReduced || (phase === 'leaving' ? animationOut === 'fadeOut' : animationIn === 'fadeIn')
  const rise = between(content, 0, 1, onlyFades ? 0 : WINDOW.height, 0)
  // The sheet is opaque by the time it is visible, because a transparent one is slow to render.
  const opacity = between(content, 0, onlyFades ? 1 : 0.3)
  const backdropOpacity = between(backdrop, 0, 1, 0, fogging ? foggingOpacity : 0)

  return (
    <NativeModal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      onRequestClose={pressBack}
    >
      <InsideOverlayContext value>
        <Animated.View style={[styles.backdrop, { backgroundColor: foggingColor, opacity: backdropOpacity }]}>
          <Pressable
            ref={refuseFocus}
            style={styles.fill}
            onPress={pressBackdrop}
            accessible={false}
            tabIndex={-1}
            testID="backdrop"
          />
        </Animated.View>
        <KeyboardAvoider enabled={avoidKeyboard} style={styles.container}>
          <Animated.View
            ref={dialog}
            {...panHandlers}
            onAccessibilityEscape={pressBack}
            style={[styles.container, { opacity, transform: [{ translateY: Animated.add(rise, pull) }] }]}
          >
            <HeadingContext value={nameDialog}>
              {avoidArea ? (
                <View style={styles.container} onLayout={onLayoutAvoidArea}>
                  {avoidArea}
                </View>
              ) : null}
              {childrenWithoutWrapper ? children : <Sheet>{children}</Sheet>}
            </HeadingContext>
          </Animated.View>
        </KeyboardAvoider>
        {(isNew || phase === 'leaving') && <View style={StyleSheet.absoluteFill} />}
        <BannerHost />
      </InsideOverlayContext>
    </NativeModal>
  )
})

const Sheet = ({ children }: { children: ReactNode }) => (
  <View style={styles.sheet}>
    {children}
    <View style={styles.below} />
  </View>
)

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: StyleSheet.absoluteFill,
  container: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    // In a low window contents that can shrink do so; others stick out at the top.
    flexShrink: 1,
    justifyContent: 'flex-end',
    backgroundColor: COLORS.WHITE,
    borderTopLeftRadius: dh(25),
    borderTopRightRadius: dh(25),
    // Sets it off from a screen without fogging.
    ...createShadow({ color: COLORS.COCOA, opacity: 0.35, radius: 14 }),
  },
  // Closes the gap when the sheet is lifted above the keyboard.
  below: { position: 'absolute', top: '100%', left: 0, right: 0, height: dh(300), backgroundColor: COLORS.WHITE },
})
