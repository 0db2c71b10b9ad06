import { useEffect, useState } from 'react'
import { Animated, Image, PanResponder, StyleSheet, View } from 'react-native'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { bannerPlace, dismissNotification, registerBannerHost, useBanner } from './banner'

/** A tap or a swipe dismisses the banner. */
const { panHandlers } = PanResponder.create({
  onStartShouldSetPanResponder: () => true,
  onPanResponderRelease: dismissNotification,
})

/** Renders the banner of `showNotificationError`. There is one above all screens and one in each dialog. */
export function BannerHost() {
  const [host] = useState(() => ({}))
  useEffect(() => registerBannerHost(host), [host])
  const banner = useBanner(host)
  const isReduced = useReducedMotion()
  if (!banner) return null

  const translateY = bannerPlace.interpolate({ inputRange: [0, 1], outputRange: [isReduced ? 0 : -dh(200), 0] })
  return (
    <Animated.View
      {...panHandlers}
      role="alert"
      aria-live={banner.isSlim ? 'off' : 'assertive'}
      style={[
        styles.card,
        banner.isGoodNews && styles.goodNews,
        banner.isSlim ? styles.slim : styles.wide,
        { opacity: isReduced ? bannerPlace : 1, transform: [{ translateY }] },
      ]}
    >
      {banner.isSlim ? null : (
        <Image source={banner.isGoodNews ? IMAGES.ICON_DONE_WHITE : IMAGES.ICON_ALERT} style={styles.icon} />
      )}
      <View style={!banner.isSlim && styles.texts}>
        {banner.title ? (
          <TextComponent style={[styles.title, banner.isSlim && styles.titleSlim]}>{banner.title}</TextComponent>
        ) : null}
        {banner.text ? (
          <TextComponent style={[styles.text, !banner.title && styles.textAlone]}>{banner.text}</TextComponent>
        ) : null}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: dw(15),
    backgroundColor: COLORS.DUSTY_ORANGE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.2, radius: 6, offset: 3 }),
  },
  goodNews: { backgroundColor: COLORS.BLUE_GREEN },
  slim: {
    top: HEADER_OFFSET + dh(10),
    alignSelf: 'center',
    paddingVertical: dh(2),
    paddingHorizontal: dw(10),
  },
  wide: {
    top: HEADER_OFFSET + HEADER_HEIGHT + dh(4),
    left: dw(10),
    right: dw(10),
    paddingVertical: dh(12),
    paddingHorizontal: dw(15),
  },
  icon: { width: dw(21), height: dw(22), resizeMode: 'contain' },
  texts: { flex: 1, marginLeft: dw(12) },
  title: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(18) },
  titleSlim: { fontSize: dw(13) },
  text: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(16) },
  textAlone: { marginVertical: dh(10) },
})
