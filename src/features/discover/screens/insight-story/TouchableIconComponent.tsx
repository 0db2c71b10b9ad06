/*
 * Renders an icon as a button with a spoken label, forwarding the ref to the touchable rather than
 * to the image.
 */
import type { Ref } from 'react'
import { Image, StyleSheet, type View } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_15, type HitSlop } from '@/ui/theme/hit-slops'

/**
 * Without a hitSlop the default one applies; pass a smaller one where neighbouring buttons would
 * otherwise overlap.
 */
type Props = { icon: Picture; label: string; onPress: () => void; iconRef?: Ref<View>; hitSlop?: HitSlop }

export const TouchableIconComponent = ({ icon, label, onPress, iconRef, hitSlop = HIT_SLOP_15 }: Props) => (
  <TouchableComponent ref={iconRef} aria-label={label} hitSlop={hitSlop} onPress={onPress}>
    <Image source={icon} style={styles.icon} />
  </TouchableComponent>
)

const styles = StyleSheet.create({ icon: { width: dw(28), height: dw(28), resizeMode: 'cover' } })
