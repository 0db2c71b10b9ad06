import { memo, type Ref } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { OwnPicture } from '@/ui/pictures/OwnPicture'
import { TextComponent } from '@/ui/text/TextComponent'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

export const MILESTONE_SIZE = {
  L: 'l',
  M: 'm',
  S_SHADOW: 's-shadow',
  XS_SHADOW: 'xs-shadow',
  XXS: 'xxs',
  XXXS: 'xxxs',
} as const

export type MilestoneSize = (typeof MILESTONE_SIZE)[keyof typeof MILESTONE_SIZE]

type Props = {
  ref?: Ref<View>
  /** The number written in the star. */
  count: number
  /** The milestone is reached: a coloured star instead of a grey one. */
  isActive?: boolean
  size?: MilestoneSize
  style?: StyleProp<ViewStyle>
}

/** The star of a milestone with its number of days. */
export const MilestoneComponent = memo(function MilestoneComponent({
  ref,
  count,
  isActive = false,
  size = MILESTONE_SIZE.XXS,
  style,
}: Props) {
  const { active, grey, box, number } = SIZES[size]
  return (
    <View ref={ref} aria-hidden collapsable={false} style={[styles.box, box, style]}>
      <OwnPicture source={isActive ? active : grey} style={styles.star} fadeDuration={0} />
      <TextComponent style={[styles.number, number, isActive ? styles.dark : styles.pale]}>{count}</TextComponent>
    </View>
  )
})

const createSize = (width: number, height: number, fontSize: number, active: number, grey: number, number = {}) => ({
  active,
  grey,
  box: { width: dw(width), height: dw(height) },
  number: { fontSize: dw(fontSize), ...number },
})

const { STAR_XXS, STAR_S_SHADOW, STAR_XXS_ACTIVE, STAR_XS_SHADOW_ACTIVE, STAR_M_ACTIVE, STAR_L_ACTIVE } = IMAGES
// Centres the number in the smallest stars. Not a transform, because a browser would recompute it for every frame of
// other animations.
const LOWERED = { top: dw(0.5) }

const SIZES = {
  l: createSize(85, 81, 24, STAR_L_ACTIVE, STAR_XXS, FONT_STYLE.SEMI_BOLD),
  m: createSize(45, 43, 18, STAR_M_ACTIVE, STAR_XXS, FONT_STYLE.SEMI_BOLD),
  's-shadow': createSize(33, 32, 8, STAR_XS_SHADOW_ACTIVE, STAR_S_SHADOW, FONT_STYLE.SEMI_BOLD),
  'xs-shadow': createSize(28, 27, 8, STAR_XS_SHADOW_ACTIVE, STAR_S_SHADOW, FONT_STYLE.SEMI_BOLD),
  xxs: createSize(24, 24, 8, STAR_XXS_ACTIVE, STAR_XXS, { ...FONT_STYLE.BOLD, ...LOWERED }),
  xxxs: createSize(20, 20, 8, STAR_XXS_ACTIVE, STAR_XXS, LOWERED),
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  star: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'contain' },
  number: { letterSpacing: dw(-0.31), textAlign: 'center' },
  dark: { color: COLORS.COCOA },
  pale: { color: COLORS.REDDISH_GREY },
})
