import { memo } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { CARD_SHADOW } from '@/ui/theme/shadow'
import type { CustomIcon } from '../../state/records'

type Props = {
  item: CustomIcon
  /** URL of the picture. */
  uri: string
  /** The icons have no names, so screen readers read their position. */
  label: string
  isActive?: boolean
  disabled?: boolean
  onPress: (item: CustomIcon) => void
}

/** An icon to choose from. The chosen one has a tick. */
export const RoundIcon = memo(function RoundIcon(props: Props) {
  const { item, uri, label, isActive = false, disabled = false, onPress } = props
  const tick = useFollowingValue(isActive, { duration: 200 })
  return (
    <View style={styles.cell}>
      <TouchableComponent
        role="radio"
        aria-checked={isActive}
        accessibilityLabel={label}
        disabled={disabled}
        onPress={() => onPress(item)}
        style={[styles.circle, isActive && styles.active]}
      >
        <CachedImage source={{ uri }} resizeMode="contain" style={styles.icon} />
        <Animated.View style={[styles.badge, { opacity: tick, transform: [{ scale: tick }] }]}>
          <Image source={IMAGES.ICON_DONE_SMALL_WHITE} style={styles.tick} />
        </Animated.View>
      </TouchableComponent>
    </View>
  )
})

const styles = StyleSheet.create({
  cell: { alignItems: 'center', width: '25%', height: dw(65), marginBottom: dh(20) },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(65),
    height: dw(65),
    padding: dw(10),
    borderRadius: dw(32.5),
    backgroundColor: COLORS.WHITE,
    ...CARD_SHADOW,
  },
  active: { backgroundColor: COLORS.DUCK_EGG_BLUE },
  icon: { width: '100%', height: dw(40) },
  badge: {
    position: 'absolute',
    right: -dw(3),
    bottom: -dw(3),
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(27),
    height: dw(27),
    borderRadius: dw(13.5),
    backgroundColor: COLORS.BLUE_GREEN,
    pointerEvents: 'none',
  },
  tick: { width: dw(13), height: dw(13), resizeMode: 'contain' },
})
