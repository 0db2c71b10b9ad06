/*
 * Draws the coach's round bubble: an optional picture, a title, a text, the main button and, if
 * the message can be skipped, a skip text and a close button. It keeps no state. The content comes
 * in through `message`, and presses leave through two callbacks: the main button resolves, while
 * skip and close both reject. The constants and styles below the component are read when it
 * renders, by which time the whole module has been evaluated.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { createShadow } from '@/ui/theme/shadow'
import { COLOR_COACH_BTN, type ColorOfButton } from '../state/constants'
import { toPicture } from './message-picture'
import { MessageButton } from './MessageButton'

export type LargeMessageContent = {
  /** A URL or a picture of the app. */
  icon?: string | Picture
  /**
   * Cut off after two lines, like the text, because the circle has a fixed height.
   */
  title: string
  /**
   * May be missing. Its text element is rendered all the same, so its bottom margin still
   * separates the title from the button.
   */
  message?: string
  /**
   * Handed on even if undefined. Unlike in the small bubble, the button is rendered in either
   * case.
   */
  btnText?: string
  /**
   * Adds the close button, and the skip text too unless `showSkip` is false.
   */
  canSkip?: boolean
  /**
   * Defaults to true and has no effect without `canSkip`. With `canSkip` true and this false, the
   * close button is the one way to reject.
   */
  showSkip?: boolean
  /**
   * GREEN gives the green background. Another value, or none, keeps the orange of the base style.
   */
  colorBtn?: ColorOfButton
}

type Props = {
  message: LargeMessageContent
  /**
   * Runs on the main button alone, since the title and text of this bubble have no press handler.
   */
  onPressResolve?: () => void
  /** The action of the button is still running. */
  isBusy?: boolean
  /**
   * Shared by skip and close, so the caller can't tell which of the two was pressed.
   */
  onPressReject?: () => void
  /** False: touches outside the buttons go through to the views below. */
  withPointerEvents?: boolean
}

/** The coach's large round message. It covers the habit that it is about. */
export const LargeMessage = memo(function LargeMessage(props: Props) {
  const { message, onPressResolve, onPressReject, isBusy, withPointerEvents = true } = props
  const { icon, canSkip, showSkip = true, colorBtn } = message
  // The bubble's `box-none` exempts just the bubble itself, not its children. The picture and both
  // texts therefore need their own `none` to let touches through.
  const pointerEvents = withPointerEvents ? 'auto' : 'none'
  const isGreen = colorBtn === COLOR_COACH_BTN.GREEN
  // The comparison is strict: 54 characters keep the normal size, 55 get the smaller one. A
  // missing text counts as 0.
  const isLong = (message.message?.length ?? 0) > LONG_TEXT
  return (
    <View style={[styles.bubble, canSkip && !icon && styles.belowClose, !withPointerEvents && styles.onlyButtons]}>
      <Image source={require('./bubble-large-part.png')} style={styles.tail} />
      {icon ? (
        <CachedImage source={toPicture(icon)} resizeMode="contain" pointerEvents={pointerEvents} style={styles.icon} />
      ) : null}
      <TextComponent role="heading" numberOfLines={2} style={[styles.title, styles.cut, { pointerEvents }]}>
        {message.title}
      </TextComponent>
      <TextComponent
        numberOfLines={2}
        style={[styles.message, styles.cut, isLong && styles.longMessage, { pointerEvents }]}
      >
        {message.message}
      </TextComponent>
      <MessageButton
        text={message.btnText}
        isBusy={isBusy}
        onPress={onPressResolve}
        style={[styles.button, isGreen && styles.greenButton]}
      />
      {canSkip && showSkip ? (
        <TouchableTextComponent
          text={t('COACH.SKIP')}
          onPress={onPressReject}
          hitSlop={HIT_SLOP_10}
          style={styles.skip}
          textStyle={styles.skipText}
        />
      ) : null}
      {canSkip ? (
        <TouchableComponent onPress={onPressReject} accessibilityLabel={t('CONTROLS.CLOSE')} style={styles.close}>
          <Image source={IMAGES.ICON_CLOSE_BROWN_SMALL} style={styles.closeIcon} />
        </TouchableComponent>
      ) : null}
    </View>
  )
})

/** In browsers the ellipsis of a truncated, centred line overflows by this width. */
const ELLIPSIS_OVERFLOW = dw(6)

/** A longer text, such as an intention with its time and place, is written smaller and wider to fit into two lines. */
const LONG_TEXT = 54

/**
 * The radius of 139 is half of the side of 278, which makes the square a circle; change them
 * together. `ELLIPSIS_OVERFLOW` is taken off the bubble's side padding and given back by `cut`, so
 * texts still start 30 from the edge, but the ellipsis has room inside the text's own box. A
 * normal text is thus 278 - 2 * 30 = 218 wide, and the margins of -10 in `longMessage` widen it to
 * 238.
 */
const styles = StyleSheet.create({
  bubble: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: dw(278),
    height: dw(278),
    paddingHorizontal: dw(30) - ELLIPSIS_OVERFLOW,
    paddingVertical: dw(15),
    borderRadius: dw(139),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.COCOA, opacity: 0.16, radius: 4, offset: 3 }),
  },
  onlyButtons: { pointerEvents: 'box-none' },
  // Without a picture, a long title would overlap the close button.
  belowClose: { paddingTop: dw(45) },
  tail: {
    position: 'absolute',
    right: dw(14.5),
    bottom: dw(-2.5),
    width: dw(70),
    height: dw(50),
    pointerEvents: 'none',
  },
  icon: { width: dw(45), height: dw(45) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(20), letterSpacing: dw(-0.52), textAlign: 'center' },
  cut: { paddingHorizontal: ELLIPSIS_OVERFLOW },
  message: {
    marginBottom: dw(10),
    fontSize: dw(16),
    lineHeight: dw(26.08),
    letterSpacing: dw(-0.41),
    textAlign: 'center',
  },
  longMessage: { marginHorizontal: dw(-10), fontSize: dw(14) },
  button: { minWidth: dw(100), height: dw(35), backgroundColor: COLORS.DUSTY_ORANGE },
  greenButton: { backgroundColor: COLORS.BLUE_GREEN },
  skip: { marginTop: dw(10) },
  skipText: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.DUSTY_ORANGE, fontSize: dw(12) },
  close: {
    position: 'absolute',
    top: dw(17),
    right: dw(28),
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(41),
    height: dw(41),
    borderWidth: dw(3),
    borderColor: COLORS.WHITE,
    borderRadius: dw(20.5),
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
  },
  closeIcon: { width: dw(28), height: dw(28) },
})
