/*
 * Draws one cell of the sphere grid, an icon above a name, and marks it with a disc and a tick
 * when it is active. The button for adding a sphere uses the same cell with a smaller icon. The
 * cell doesn't remember whether it is chosen: the flag comes from the caller, and a press only
 * calls back. The flag also drives the disc, whose opacity and scale follow one animated value.
 */
import { Animated, Image, StyleSheet, View } from 'react-native'
import { SphereIcon } from '@/features/journal/components/spheres/SphereIcon'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'

type Props = {
  iconName?: keyof typeof SphereIcon.ICONS_NAMES
  title: string
  /** Renders the button that adds a sphere. */
  isAdding?: boolean
  isActive?: boolean
  onPress: () => void
}

/** A life sphere that can be chosen. */
export function SphereItem({ iconName, title, isAdding, isActive = false, onPress }: Props) {
  // Adding is an action and not a choice, so that cell gets neither the checkbox role nor a
  // checked state. Otherwise screen readers would announce it as an unchecked option.
  return (
    <TouchableComponent
      role={isAdding ? undefined : 'checkbox'}
      aria-checked={isAdding ? undefined : isActive}
      accessibilityLabel={title}
      onPress={onPress}
      style={styles.item}
    >
      <View style={styles.place}>
        <Disc isShown={isActive} />
        <SphereIcon name={iconName} isActive={isActive} style={isAdding ? styles.smallIcon : styles.icon} />
      </View>
      <View style={styles.name}>
        {isActive ? <Image source={IMAGES.ICON_DONE_GREEN} style={styles.tick} /> : null}
        <TextComponent numberOfLines={2} style={[styles.title, isActive && styles.activeTitle]}>
          {title}
        </TextComponent>
      </View>
    </TouchableComponent>
  )
}

/** The circle behind a chosen sphere, which scales up. */
function Disc({ isShown }: { isShown: boolean }) {
  // The disc stays mounted when it isn't shown, so it can fade out as well as in. Halfway, at 0.5,
  // it is half opaque and has 95% of its size.
  const value = useFollowingValue(isShown, { duration: 150 })
  const scale = value.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] })
  return <Animated.View style={[styles.disc, { opacity: value, transform: [{ scale }] }]} />
}

/**
 * Also the snapping distance of the list that shows the cells. Both must stay equal, or scrolling
 * would come to rest between two columns.
 */
export const COLUMN = dw(96)
/**
 * Serves as width and height and, halved, as the radius, which keeps the disc round if the size
 * changes.
 */
const DISC = dw(62)

/**
 * The fixed height of an item keeps the rows level across columns, whether a name takes one line
 * or two.
 */
const styles = StyleSheet.create({
  item: { alignItems: 'center', width: COLUMN, height: dw(92) },
  place: { alignItems: 'center', justifyContent: 'center', width: DISC, height: DISC },
  disc: {
    ...StyleSheet.absoluteFill,
    borderRadius: DISC / 2,
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  icon: { width: dw(52), height: dw(52), resizeMode: 'contain' },
  smallIcon: { width: dw(42), height: dw(42), resizeMode: 'contain' },
  name: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: dw(3) },
  tick: { width: dw(10), height: dw(8), marginRight: dw(4), resizeMode: 'contain' },
  title: { flexShrink: 1, color: COLORS.COCOA, fontSize: dw(13), lineHeight: dw(17), textAlign: 'center' },
  activeTitle: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.SPRUCE },
})
