/*
 * Lays out a close button, the entry's date and a menu button above the scrolling text. The shadow
 * is a separate layer behind them whose opacity follows the scroll offset owned by the parent. The
 * presses are passed on to the parent, so the header keeps no state.
 */
import { Animated, Image, StyleSheet, View } from 'react-native'
import { DATE_FORMAT_TEXT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { t } from '@/core/texts'
import { between } from '@/ui/animations/between'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  date: Date
  canEditInfo?: boolean
  onClose: () => void
  onMenu: () => void
  /** The scroll offset of the text below. */
  scrollValue: Animated.Value
}

/** The fixed header of an entry. It gets a shadow when the text is scrolled. */
export function Header({ date, canEditInfo = true, onClose, onMenu, scrollValue }: Props) {
  // The shadow depends on the first `dh(20)` of scrolling. Reading an animated value means that
  // scrolling doesn't render the header again.
  const opacity = between(scrollValue, 0, dh(20))
  // The shadow layer comes first, so it is drawn beneath the buttons and can fade without making
  // them transparent. If the entry can't be edited, an empty view as wide as the menu button takes
  // its place; otherwise the date would move off centre.
  return (
    <View style={styles.row}>
      <Animated.View style={[styles.shadow, { opacity }]} />
      <TouchableComponent
        onPress={onClose}
        hitSlop={HIT_SLOP_10}
        accessibilityLabel={t('CONTROLS.CLOSE')}
        style={styles.side}
      >
        <Image source={IMAGES.ICON_CLOSE_BROWN} style={styles.icon} />
      </TouchableComponent>
      <TextComponent style={styles.date}>{formatDate(date, DATE_FORMAT_TEXT)}</TextComponent>
      {canEditInfo ? (
        <TouchableComponent
          onPress={onMenu}
          hitSlop={HIT_SLOP_10}
          accessibilityLabel={t('CONTROLS.MENU')}
          style={styles.side}
        >
          <Image source={IMAGES.ICON_MENU_BROWN} style={styles.icon} />
        </TouchableComponent>
      ) : (
        <View style={styles.side} />
      )}
    </View>
  )
}

/**
 * `zIndex` lifts the header above the scroller that follows it, so that the shadow falls on the
 * text instead of being covered. The shadow layer ignores touches, and its upper corners are
 * rounded.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: dw(55), paddingHorizontal: dw(12), zIndex: 1 },
  shadow: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: dh(25),
    borderTopRightRadius: dh(25),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 4, offset: 2 }),
    pointerEvents: 'none',
  },
  side: { alignItems: 'center', justifyContent: 'center', width: dw(28), height: dw(28) },
  icon: { width: dw(28), height: dw(28), resizeMode: 'contain' },
  date: { ...FONT_STYLE.SEMI_BOLD, flex: 1, fontSize: dw(16), letterSpacing: dw(-0.41), textAlign: 'center' },
})
