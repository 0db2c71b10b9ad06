import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ControlHeaderIconComponent } from '@/ui/headers/ControlHeaderIconComponent'
import { KeyboardAvoider, useIsKeyboardShown } from '@/ui/inputs/keyboard'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { WINDOW } from '@/ui/theme/dimensions'

type Props = {
  title?: string
  /** Usually scrolls the content to its top. */
  onTitlePress?: () => unknown
  hasBack?: boolean
  /** Without it there is no close button. */
  onClosePress?: () => unknown
  /** Replaces the close button at the right end of the header. */
  right?: ReactNode
  /** Replaces the whole header; null for none. It is placed below the status bar. */
  header?: ReactNode
  /** A picture behind the whole screen; null for the plain colour. */
  background?: Picture | null
  color?: string
  /** Shown below the content, and above the keyboard while that is open. */
  footer?: ReactNode
  /** Ends the content above the keyboard. Steps such as `TextContainer` do that themselves. */
  isAboveKeyboard?: boolean
  children?: ReactNode
}

/** The layout of most screens: background, header, content, and a footer that stays above the keyboard. */
export function ScreenFrame({
  title,
  onTitlePress,
  hasBack = true,
  onClosePress,
  right,
  header,
  background = IMAGES.BG,
  color = COLORS.VERY_LIGHT_PINK_FOUR,
  footer,
  isAboveKeyboard = footer !== undefined,
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets()
  const isKeyboardShown = useIsKeyboardShown()
  return (
    <View style={[styles.screen, { backgroundColor: color }]}>
      {background !== null && <Image source={background} style={styles.background} />}
      <KeyboardAvoider enabled={isAboveKeyboard} style={styles.screen}>
        {/* The open keyboard already covers the bottom safe area. */}
        <View
          style={[styles.screen, { paddingTop: top, paddingBottom: isAboveKeyboard && isKeyboardShown ? 0 : bottom }]}
        >
          {header === undefined ? (
            <ControlHeaderIconComponent
              title={title}
              onPressTitle={onTitlePress}
              isShowBack={hasBack}
              isShowClose={Boolean(onClosePress)}
              onPressClose={onClosePress}
              rightSideComponent={right}
              style={styles.header}
            />
          ) : (
            header
          )}
          <View style={styles.content}>{children}</View>
          {footer}
        </View>
      </KeyboardAvoider>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // As high as the window: it must not move when the keyboard opens.
  background: { position: 'absolute', width: WINDOW.width, height: WINDOW.height },
  header: { marginTop: 0 },
  content: { flex: 1, minHeight: 0 },
})
