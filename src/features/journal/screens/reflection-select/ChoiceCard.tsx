/*
 * Draws an option as a radio button with a picture, a title, an optional message and a tick that
 * fades in when the option is active. The card keeps no selection of its own: it reports its item
 * on a press and waits for the parent to change isActive. The type of the item stays open, so the
 * parent gets back exactly what it passed in.
 */
import { memo, type ReactNode } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'

type Props<Item> = {
  item: Item
  title: string
  message?: string
  /** A picture of the app or a URL. */
  icon: Picture | string
  /** Rendered instead of the picture. */
  iconComponent?: ReactNode
  isActive?: boolean
  /**
   * Gets the item, so that a list can hand the same function to all cards. A new function per card
   * would defeat memo.
   */
  onPress: (item: Item) => void
}

/**
 * memo would lose the type parameter, which is why the exported version is cast back to the type
 * of this function.
 */
function ChoiceCardView<Item>(props: Props<Item>) {
  // The default makes aria-checked a real false, so a card without isActive is announced as not
  // checked.
  const { item, title, message, icon, iconComponent, isActive = false, onPress } = props
  // Follows isActive within 50 ms and is used as the opacity of the tick.
  const tick = useFollowingValue(isActive, { duration: 50, easing: Easing.ease })
  // The picture is used only if iconComponent is null or undefined. The tick is always rendered,
  // merely transparent, so the texts keep their width and do not wrap anew on selection.
  return (
    <TouchableComponent
      role="radio"
      aria-checked={isActive}
      onPress={() => onPress(item)}
      style={[styles.card, isActive && styles.activeCard]}
    >
      <View style={styles.icon}>
        {iconComponent ?? (
          <CachedImage
            source={typeof icon === 'string' ? { uri: icon } : icon}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
      </View>
      <View style={styles.texts}>
        <TextComponent numberOfLines={2} style={styles.title}>
          {title}
        </TextComponent>
        {message ? (
          <TextComponent numberOfLines={2} style={styles.message}>
            {message}
          </TextComponent>
        ) : null}
      </View>
      <Animated.View style={[styles.tick, { opacity: tick }]}>
        <Image source={IMAGES.ICON_DONE_GREEN} style={styles.tickPicture} />
      </Animated.View>
    </TouchableComponent>
  )
}

/** One option of several. */
export const ChoiceCard = memo(ChoiceCardView) as typeof ChoiceCardView

/**
 * A fixed height, whatever the texts. Both are cut after two lines, and the card uses this same
 * constant.
 */
export const CARD_HEIGHT = dh(75)

/**
 * The inactive card has a white border of the same width, so activeCard changes only the colour
 * and nothing shifts.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CARD_HEIGHT,
    marginHorizontal: dw(15),
    paddingHorizontal: dw(15),
    borderWidth: dw(1.5),
    borderRadius: dw(15),
    borderColor: COLORS.WHITE,
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  activeCard: { borderColor: COLORS.GREYISH_TEAL },
  icon: { alignItems: 'center', width: dw(54), marginRight: dw(13) },
  picture: { width: dw(46), height: dw(46) },
  texts: { flex: 1 },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), lineHeight: dw(24), letterSpacing: dw(-0.46) },
  message: { color: COLORS.COCOA, fontSize: dw(13), lineHeight: dw(18) },
  tick: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(26),
    height: dw(26),
    marginLeft: dw(8),
    borderRadius: dw(13),
    backgroundColor: COLORS.DUCK_EGG_BLUE,
  },
  tickPicture: { width: dw(13), height: dw(10), resizeMode: 'contain' },
})
