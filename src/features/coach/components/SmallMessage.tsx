/*
 * Draws the coach's small bubble: a head with the title and an optional close button, then a body
 * with the text and an optional main button. It keeps no state, and its flags choose between two
 * looks, a coloured band as head or a compact one. The text itself can resolve the message as well
 * as the button, so `Body` decides how touch and screen readers reach it. Closing goes through
 * `Head` to `onPressReject`.
 */
import { memo, type ReactNode } from 'react'
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_20 } from '@/ui/theme/hit-slops'
import { createShadow } from '@/ui/theme/shadow'
import { ALIGN_SMALL_COACH_BTN, COLOR_COACH_BTN, type ColorOfButton } from '../state/constants'
import { toPicture } from './message-picture'
import { MessageButton } from './MessageButton'

export type SmallMessageContent = {
  /** A URL or a picture of the app. */
  icon?: string | Picture
  /**
   * Drawn in the row of the subtitle, so it doesn't show without `subTitle`.
   */
  subIcon?: string | Picture
  title: string
  /**
   * Brings its own row with top padding, which is why the text row then drops `belowBand`.
   */
  subTitle?: string
  message?: string
  /**
   * If empty or missing, there is no button and the text becomes the control that resolves.
   */
  btnText?: string
  /**
   * Removes the band behind the title and changes two defaults: the close button is hidden and the
   * button is green.
   */
  isCompact?: boolean
  /**
   * Defaults to the opposite of `isCompact`; a value given here wins.
   */
  showClose?: boolean
  /**
   * Keeps a short body from collapsing; its content then sits at the bottom.
   */
  hasMinHeight?: boolean
  /** Only the button can be pressed, not the message. */
  disabledMessageTouchable?: boolean
  /**
   * Defaults to green in a compact bubble and to orange otherwise.
   */
  colorBtn?: ColorOfButton
  /**
   * Typed by the keys of `PLACES`, so each permitted value has an entry there. Defaults to the
   * centre.
   */
  alignBtn?: keyof typeof PLACES
}

type Props = {
  message: SmallMessageContent
  /** Called on a press on the button or anywhere on the text. */
  onPressResolve?: () => void
  /** The action of the button is still running. */
  isBusy?: boolean
  /**
   * Runs on the close button alone.
   */
  onPressReject?: () => void
}

/** The coach's small message bubble. It points to the avatar at the bottom right. */
export const SmallMessage = memo(function SmallMessage(props: Props) {
  const { message, onPressResolve, onPressReject, isBusy } = props
  const { subTitle, subIcon, btnText, isCompact = false, hasMinHeight = false } = message
  return (
    <View style={styles.bubble}>
      <Head message={message} onPressReject={onPressReject} />
      <Body
        isOnlyControl={!btnText}
        onPress={message.disabledMessageTouchable ? undefined : onPressResolve}
        style={hasMinHeight && styles.minHeight}
      >
        {subTitle ? (
          <View style={styles.subTitleRow}>
            {subIcon ? <CachedImage source={toPicture(subIcon)} resizeMode="contain" style={styles.icon} /> : null}
            <TextComponent style={styles.subTitle}>{subTitle}</TextComponent>
          </View>
        ) : null}
        <View style={[styles.textRow, !isCompact && !subTitle && styles.belowBand]}>
          <TextComponent style={styles.text}>{message.message}</TextComponent>
          {btnText ? (
            <MessageButton
              text={btnText}
              isBusy={isBusy}
              onPress={onPressResolve}
              style={[styles.button, getButtonStyles(message, isCompact)]}
              textStyle={styles.caption}
            />
          ) : null}
        </View>
      </Body>
      <Image source={require('./bubble-small-part.png')} style={styles.tail} />
    </View>
  )
})

function Head({ message, onPressReject }: Pick<Props, 'message' | 'onPressReject'>) {
  // The default of `showClose` reads `isCompact`, so it must come after it. Compact without
  // `showClose` gives false; compact with `showClose: true` still shows the cross.
  const { icon, title, isCompact = false, showClose = !isCompact } = message
  return (
    <View style={[styles.head, !isCompact && styles.band]}>
      {icon ? <CachedImage source={toPicture(icon)} resizeMode="contain" style={styles.icon} /> : null}
      <TextComponent role="heading" style={isCompact ? styles.compactTitle : styles.title}>
        {title}
      </TextComponent>
      {showClose ? (
        <TouchableComponent
          onPress={onPressReject}
          hitSlop={HIT_SLOP_20}
          accessibilityLabel={t('CONTROLS.CLOSE')}
          style={styles.close}
        >
          <Image source={IMAGES.ICON_CLOSE_GREEN_SMALL} style={styles.closeIcon} />
        </TouchableComponent>
      ) : null}
    </View>
  )
}

type BodyProps = {
  /** There is no button, so screen readers must be able to press the text. */
  isOnlyControl: boolean
  /**
   * Undefined turns the body into a plain view; a button inside keeps its own handler.
   */
  onPress?: () => void
  style: StyleProp<ViewStyle>
  children: ReactNode
}

function Body({ isOnlyControl, onPress, style, children }: BodyProps) {
  // Without a handler no touchable is created, so the text isn't announced as something to press.
  if (!onPress) return <View style={style}>{children}</View>
  // With a button present, the text stays pressable by touch but leaves the accessibility tree and
  // the tab order. Otherwise the same action would be offered twice, and an accessible wrapper
  // could hide the button inside it from screen readers.
  const asText = { role: 'none', accessible: false, tabIndex: -1 } as const
  return (
    <TouchableComponent {...(isOnlyControl ? undefined : asText)} hasOpacity={false} onPress={onPress} style={style}>
      {children}
    </TouchableComponent>
  )
}

/**
 * The text row runs horizontally, so these `alignSelf` values move the button up and down beside a
 * text of several lines. `as const` keeps the literal types that the style needs.
 */
const PLACES = {
  [ALIGN_SMALL_COACH_BTN.TOP]: 'flex-start',
  [ALIGN_SMALL_COACH_BTN.CENTER]: 'center',
  [ALIGN_SMALL_COACH_BTN.BOTTOM]: 'flex-end',
} as const

/**
 * Computes the part of the button's style that depends on the message; the fixed size comes from
 * `styles.button`, which is placed before it.
 */
function getButtonStyles(
  { alignBtn = ALIGN_SMALL_COACH_BTN.CENTER, colorBtn }: SmallMessageContent,
  isCompact: boolean,
) {
  // An explicit colour wins over the look. For example, a compact bubble with ORANGE gets an
  // orange button, and one without `colorBtn` a green button.
  const color = colorBtn ?? (isCompact ? COLOR_COACH_BTN.GREEN : COLOR_COACH_BTN.ORANGE)
  return {
    alignSelf: PLACES[alignBtn],
    backgroundColor: color === COLOR_COACH_BTN.GREEN ? COLORS.SEA_2 : COLORS.DUSTY_ORANGE,
  }
}

/**
 * The bottom right corner is square because the tail joins there: it is 17 wide and shifted out by
 * 16, so 1 overlaps and no gap shows. The bubble doesn't clip its children, so `band` has to
 * repeat the top radii, or its background would cover the rounded corners.
 */
const styles = StyleSheet.create({
  bubble: {
    marginRight: dw(5),
    borderRadius: dw(15),
    borderBottomRightRadius: 0,
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.1, radius: dw(4), offset: dw(1) }),
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: dw(12),
    paddingTop: dw(15),
    paddingBottom: dw(4),
  },
  band: {
    paddingTop: dw(12),
    paddingBottom: dw(12),
    borderTopLeftRadius: dw(15),
    borderTopRightRadius: dw(15),
    backgroundColor: COLORS.DUCK_EGG_BLUE,
  },
  icon: { width: dw(22), height: dw(22), marginRight: dw(8) },
  title: { flex: 1, color: COLORS.SPRUCE },
  compactTitle: { ...FONT_STYLE.SEMI_BOLD, flexShrink: 1 },
  // The icon has a transparent margin, which must not make the row higher.
  close: { alignSelf: 'flex-start', marginLeft: 'auto', marginVertical: dw(-5), marginRight: dw(-5) },
  closeIcon: { width: dw(28), height: dw(28) },
  minHeight: { justifyContent: 'flex-end', minHeight: dw(58.96) },
  subTitleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: dw(12),
    paddingTop: dw(11),
    paddingBottom: dw(3),
  },
  subTitle: { ...FONT_STYLE.SEMI_BOLD, flexShrink: 1, color: COLORS.SPRUCE, lineHeight: dw(22) },
  textRow: { flexDirection: 'row', paddingHorizontal: dw(12), paddingBottom: dw(15) },
  belowBand: { paddingTop: dw(11) },
  text: { flex: 1, lineHeight: dw(21.98) },
  button: { minWidth: dw(80), height: dw(32), marginLeft: dw(10) },
  caption: { fontSize: dw(12) },
  tail: {
    position: 'absolute',
    right: dw(-16),
    bottom: dh(0.2),
    width: dw(17),
    height: dw(19),
    resizeMode: 'stretch',
    pointerEvents: 'none',
  },
})
