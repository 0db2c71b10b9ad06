/*
 * Shows the best streak as a large number on a wide picture with a balloon at its edge. The number
 * comes from `useCountUp`, which animates it or returns it as it is. Without a handler the tile is
 * disabled.
 */
import { memo } from 'react'
import { Image, ImageBackground, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { useCountUp } from './use-count-up'

/**
 * An undefined `value` is shown as a dash. Leaving out `isCounting` means that the number is
 * animated.
 */
type Props = { value?: number; isCounting?: boolean; onPress?: () => void }

/** A full-width tile with the best streak. */
export const BigBtnComponent = memo(function BigBtnComponent({ value, isCounting, onPress }: Props) {
  const shown = useCountUp(value, isCounting)
  return (
    <TouchableComponent disabled={!onPress} hasOpacity={false} style={styles.block} onPress={onPress}>
      <ImageBackground
        source={require('../bg.webp')}
        resizeMode="cover"
        style={styles.background}
        imageStyle={styles.corners}
      >
        <Image source={require('../ballon.png')} style={styles.balloon} />
        <TextComponent style={styles.value}>{shown}</TextComponent>
        <TextComponent style={styles.title}>{t('HABIT_STATS.STATISTIC.BEST_STREAK')}</TextComponent>
      </ImageBackground>
    </TouchableComponent>
  )
})

/**
 * The corners are rounded on the image itself, so the block needn't clip its content. The balloon
 * can therefore rise 20 above the picture, into the top margin of the same size.
 */
const styles = StyleSheet.create({
  block: { marginTop: dw(20), borderRadius: dw(15) },
  background: { width: '100%', height: dw(95), alignItems: 'center', justifyContent: 'center' },
  corners: { borderRadius: dw(15) },
  balloon: {
    position: 'absolute',
    top: dw(-20),
    right: dw(50),
    width: dw(76),
    height: dw(86),
    resizeMode: 'contain',
  },
  value: { ...FONT_STYLE.BOLD, color: COLORS.SPRUCE, fontSize: dw(38), lineHeight: dw(44), textAlign: 'center' },
  title: { fontSize: dw(18), lineHeight: dw(24), textAlign: 'center' },
})
