/*
 * Provides the two parts of the map's top that follow the scroll position: the picture, and the
 * back button with the header that replaces it. Both read the same animated value from the screen,
 * so scrolling moves them without a new render. The offsets come from the shared layout, which
 * keeps the shrinking button and the appearing header in agreement.
 */
import { memo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { HeaderFeedLayout } from '@/ui/articles/HeaderFeedLayout'
import { growWhenPulled } from '@/ui/articles/grow-when-pulled'
import { PrevButton } from '@/ui/buttons/PrevButton'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { BACK_SHRINKS, PICTURE_GONE, PICTURE_HEIGHT } from './layout'

type Props = { scrollValue: Animated.Value }

/** The picture at the top of the list. It grows when the list is pulled down. */
export const JourneyPicture = memo(function JourneyPicture({ scrollValue }: Props) {
  // Needs the same height as the style below, or the growth wouldn't fit the picture.
  const transform = growWhenPulled(scrollValue, PICTURE_HEIGHT)
  return <Animated.Image source={require('./journey-default.webp')} style={[styles.picture, { transform }]} />
})

/** The back button: on the picture, and in a white header once the picture has scrolled away. */
export const JourneyHeader = memo(function JourneyHeader({ scrollValue }: Props) {
  // Full size up to `BACK_SHRINKS`, half size midway, gone at `PICTURE_GONE`. Without the clamp
  // the button would grow while the list is pulled down, and turn upside down with a negative
  // scale further on.
  const scale = scrollValue.interpolate({
    inputRange: [BACK_SHRINKS, PICTURE_GONE],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  })
  return (
    <>
      <Animated.View style={[styles.back, { transform: [{ scale }] }]}>
        <PrevButton hasBg />
      </Animated.View>
      <HeaderFeedLayout scrollValue={scrollValue} collapsibleOffset={PICTURE_GONE}>
        <PrevButton style={styles.barBack} />
        <TextComponent style={styles.barTitle}>{t('JOURNEY.YOUR_VOYAGE_MAP')}</TextComponent>
      </HeaderFeedLayout>
    </>
  )
})

const styles = StyleSheet.create({
  picture: { width: '100%', height: PICTURE_HEIGHT, resizeMode: 'cover' },
  back: { position: 'absolute', top: HEADER_OFFSET + dh(8), left: 0 },
  barBack: { position: 'absolute', bottom: dh(8), left: 0 },
  barTitle: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
})
