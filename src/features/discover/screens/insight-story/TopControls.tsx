/*
 * Draws the band over the top of a story: an optional shade, the progress bars passed as children,
 * and a row of icon buttons. It keeps no state; the look supplies the icons and the caller decides
 * what each press does. The band and the row let touches on their empty parts through to whatever
 * lies beneath.
 */
import type { ReactNode, Ref } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import { createHitSlop, HIT_SLOP_15, type HitSlop } from '@/ui/theme/hit-slops'
import { BOOKMARKED, type CLASSIC_LOOK, type NEW_LOOK } from './story-look'

type Props = {
  look: typeof CLASSIC_LOOK | typeof NEW_LOOK
  /**
   * Picks both the icon and the spoken label of the bookmark button. Undefined counts as not
   * bookmarked.
   */
  isInBookmark?: boolean
  /** Shows the share and bookmark buttons. */
  hasAdditionalButtons: boolean
  /**
   * Attached to the bookmark button, so it stays empty while hasAdditionalButtons is false.
   */
  refBookmarkView?: Ref<View>
  onShare: () => void
  onBookmark: () => void
  onClose: () => void
  /** The progress bars. */
  children: ReactNode
}

export function TopControls(props: Props) {
  const { look, isInBookmark, hasAdditionalButtons, refBookmarkView, onShare, onBookmark, onClose, children } = props
  return (
    <View style={styles.band}>
      {look.hasShade && <LinearGradient {...VERTICAL_GRADIENT} colors={SHADE} style={styles.shade} />}
      {children}
      <View style={styles.icons}>
        {hasAdditionalButtons && (
          <>
            <TouchableIconComponent icon={look.share} label={t('CONTROLS.SHARE')} onPress={onShare} />
            <TouchableIconComponent
              iconRef={refBookmarkView}
              icon={isInBookmark ? BOOKMARKED : look.bookmark}
              label={t(isInBookmark ? 'CONTROLS.UNSAVE' : 'CONTROLS.SAVE')}
              onPress={onBookmark}
              hitSlop={BESIDE_SHARE}
            />
          </>
        )}
        <View style={styles.gap} />
        <TouchableIconComponent icon={look.close} label={t('CONTROLS.CLOSE')} onPress={onClose} />
      </View>
    </View>
  )
}

/**
 * The label is what screen readers announce, as the button itself is just an image.
 */
type IconProps = { icon: Picture; label: string; onPress: () => void; iconRef?: Ref<View>; hitSlop?: HitSlop }

const TouchableIconComponent = ({ icon, label, onPress, iconRef, hitSlop = HIT_SLOP_15 }: IconProps) => (
  <TouchableComponent ref={iconRef} aria-label={label} hitSlop={hitSlop} onPress={onPress}>
    <Image source={icon} style={styles.icon} />
  </TouchableComponent>
)

/** Reaches only halfway to the share button on its left. */
const BESIDE_SHARE = createHitSlop(dw(15), { left: dw(5) })
/**
 * Fades from 20% black to fully transparent, so the shade has no visible lower edge. It is drawn
 * for looks with hasShade.
 */
const SHADE = [getColorAlpha(COLORS.BLACK, 0.2), getColorAlpha(COLORS.BLACK, 0)] as const

/**
 * The gap takes all free width and so pushes the close button to the right edge, even when the
 * share and bookmark buttons are absent.
 */
const styles = StyleSheet.create({
  band: { height: dh(75), paddingBottom: dw(25), pointerEvents: 'box-none' },
  shade: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: dw(15),
    borderTopRightRadius: dw(15),
    pointerEvents: 'none',
  },
  icons: {
    flexDirection: 'row',
    gap: dw(10),
    marginTop: dh(10),
    paddingHorizontal: dw(12),
    pointerEvents: 'box-none',
  },
  icon: { width: dw(28), height: dw(28), resizeMode: 'cover' },
  gap: { flex: 1, pointerEvents: 'none' },
})
