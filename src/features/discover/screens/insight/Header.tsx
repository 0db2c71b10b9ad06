/*
 * Draws the collapsing header over the list and drives it from the list's scroll value, so that
 * title, bookmark button and tip move together. The button, the tip, the back button and, among
 * the bookmarks, the title all run the same switchMode.
 */
import { memo } from 'react'
import { Animated, Image, StyleSheet } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { HeaderScrollableComponent } from '@/ui/headers/HeaderScrollableComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { useBackButton } from '@/ui/screens/use-back-button'
import { dh, dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { Tip } from './Tip'
import { useTips } from './use-tips'

type Props = {
  bg: Picture
  isFocus: boolean
  isOnlyBookmark: boolean
  scrollYAnimatedValue: Animated.Value
  /**
   * Used for a press on the title while the whole feed is shown. Among the bookmarks the title
   * switches back to the feed instead.
   */
  scrollToTop: () => void
  switchShowOnlyBookmark: () => void
}

/** The collapsing title, and the button that switches between the feed and the bookmarks. */
export const Header = memo(function Header(props: Props) {
  const { bg, isFocus, isOnlyBookmark, scrollYAnimatedValue, scrollToTop } = props
  const tip = useTips(isFocus, isOnlyBookmark)
  const switchMode = useLatestCallback(async () => {
    // The mode is still the old one here, so leaving the bookmarks is reported as off.
    trackEvent(AC.INSIGHT, isOnlyBookmark ? AE.INSIGHT.bookmarks.off : AE.INSIGHT.bookmarks.on)
    // The tip is hidden before the mode changes, because its text and whether it is due depend on
    // the mode.
    await tip.hide()
    props.switchShowOnlyBookmark()
  })
  // Among the bookmarks, going back returns to the whole feed.
  useBackButton(switchMode, isOnlyBookmark)
  // Maps a scroll offset from 0 to dh(61) onto the given range. Halfway, [1, 2 / 3] gives a scale
  // of 5/6. Clamping keeps the button from growing when the list is pulled below its top, and from
  // shrinking further down the feed.
  const collapse = (outputRange: [number, number]) =>
    scrollYAnimatedValue.interpolate({ inputRange: [0, dh(61)], outputRange, extrapolate: 'clamp' })
  return (
    <>
      <HeaderScrollableComponent
        title={t('INSIGHT.TITLE')}
        bg={bg}
        scrollValue={scrollYAnimatedValue}
        hasBack={false}
        titleLeft={dw(15)}
        bounceCof={0.75}
        onTitlePress={isOnlyBookmark ? switchMode : scrollToTop}
        rightContent={
          <Animated.View style={[styles.bookmark, { transform: [{ scale: collapse([1, 2 / 3]) }] }]}>
            <TouchableComponent
              hitSlop={HIT_SLOP_10}
              aria-label={t(isOnlyBookmark ? 'CONTROLS.SHOW_ALL' : 'CONTROLS.SHOW_SAVED')}
              onPress={switchMode}
            >
              <Image
                source={isOnlyBookmark ? IMAGES.ICON_BOOKMARK_BLACK_ACTIVE : IMAGES.ICON_BOOKMARK_BLACK}
                style={styles.icon}
              />
            </TouchableComponent>
          </Animated.View>
        }
      />
      {tip.isDue && (
        <Animated.View
          style={[styles.tip, { opacity: tip.opacity, transform: [{ translateY: collapse([0, dw(-34)]) }] }]}
        >
          <Tip i18nText={tip.i18nText} onPress={switchMode} />
        </Animated.View>
      )}
    </>
  )
})

/**
 * The tip is placed for the open header, and its translateY of up to dw(-34) makes it follow the
 * button as the header collapses.
 */
const styles = StyleSheet.create({
  bookmark: { marginRight: dw(15) },
  icon: { width: dw(24), height: dw(24), resizeMode: 'contain' },
  tip: { position: 'absolute', top: HEADER_OFFSET + dw(74), right: dw(6) },
})
