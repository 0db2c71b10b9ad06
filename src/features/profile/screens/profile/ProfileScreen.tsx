/*
 * Puts together the profile screen: the card with name and numbers stays fixed at the top, and the
 * banners and community links scroll below it. Each time the screen gets the focus it reports the
 * visit and fetches fresh statistics into the store, from which this component and the card read
 * them. One animated scroll value links the list to the thin line under the card. The presses are
 * reported and handled here, as the banners and cards only receive callbacks and links.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Animated, Image, type ScrollView, StyleSheet, View } from 'react-native'
import { trackEventProfile } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { APP_INVITE_LINK, FACEBOOK_LINK, INSTAGRAM_LINK } from '@/core/settings/invite-links'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { share } from '@/features/discover/components/share'
import { fetchStatsProfile } from '@/features/statistics/state/loading'
import { getProfileStats } from '@/features/statistics/state/selectors'
import { between } from '@/ui/animations/between'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { JoinCard } from './JoinCard'
import { ProfileBannerComponent } from './ProfileBannerComponent'
import { ProfileCard } from './ProfileCard'

/** The profile: name, statistics, and links to the journal, settings and communities. */
export function ProfileScreen() {
  const dispatch = useAppDispatch()
  // Can be undefined as long as no number is known, which the journal banner below has to handle.
  const { userReflections } = useAppSelector(getProfileStats)
  const list = useRef<ScrollView>(null)
  // Written through onScroll and read by the line's opacity, so scrolling doesn't need a render of
  // the screen.
  const [scroll] = useState(() => new Animated.Value(0))
  const onScroll = useScrollEvent(scroll)

  // Runs on every focus and not just on mounting, so the numbers are also renewed on the way back
  // from another screen. useCallback is essential: with a new function on each render the effect
  // would run again while focused, and every change of the statistics would cause another event
  // and another request.
  useFocusEffect(
    useCallback(() => {
      trackEventProfile(AE.PROFILE.open)
      // If it fails, the stored numbers stay.
      dispatch(fetchStatsProfile()).catch(() => undefined)
    }, [dispatch]),
  )

  const openSettings = () => {
    trackEventProfile(AE.PROFILE.settings.open)
    navigationService.navigate(ROUTES.SETTINGS)
  }
  const invite = () => {
    trackEventProfile(AE.PROFILE.share.open)
    void share('APP', { link: APP_INVITE_LINK })
  }

  // The line lies outside the list and appears as the content moves under it, so the card is set
  // apart only after scrolling. The journal banner gets an empty string while the number is
  // unknown; null or undefined would make it fall back to the same text without its number.
  return (
    <ScreenFrame
      title={t('PROFILE.TITLE')}
      onTitlePress={() => list.current?.scrollTo({ y: 0 })}
      right={
        <TouchableComponent onPress={openSettings} hitSlop={HIT_SLOP_10} accessibilityLabel={t('SETTINGS.TITLE')}>
          <Image source={require('./icon-settings.png')} style={styles.settings} />
        </TouchableComponent>
      }
    >
      <ProfileCard />
      <Animated.View style={[styles.line, { opacity: between(scroll, 0, dh(50), 0, 0.05) }]} />
      <Animated.ScrollView
        ref={list}
        alwaysBounceVertical={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={styles.list}
      >
        <ProfileBannerComponent type="INVITE" onPress={invite} />
        <ProfileBannerComponent
          type="JOURNAL"
          subTitle={
            userReflections === undefined ? '' : t('PROFILE.BANNER.JOURNAL.SUBTITLE', { number: userReflections })
          }
          onPress={() => navigationService.navigate(ROUTES.REFLECTION_LIST, { fromRoute: ROUTES.PROFILE })}
        />
        <TextComponent role="heading" aria-level={2} style={styles.heading}>
          {t('JOIN.TITLE')}
        </TextComponent>
        <View style={styles.cards}>
          <JoinCard
            type="FACEBOOK"
            link={FACEBOOK_LINK}
            trackEvent={() => trackEventProfile(AE.PROFILE.facebook.open)}
          />
          <JoinCard
            type="INSTAGRAM"
            link={INSTAGRAM_LINK}
            trackEvent={() => trackEventProfile(AE.PROFILE.instagram.open)}
          />
        </View>
      </Animated.ScrollView>
    </ScreenFrame>
  )
}

/**
 * Two cards of dw(168) take up dw(336) of the row, and what remains becomes the gap between them.
 * JoinCard sets its own horizontal margin to zero for this.
 */
const styles = StyleSheet.create({
  settings: { width: dw(22), height: dw(22) },
  line: { height: 1, backgroundColor: COLORS.BLACK },
  list: { paddingTop: dh(15), paddingHorizontal: dw(15), paddingBottom: dh(15) },
  heading: {
    ...FONT_STYLE.SEMI_BOLD,
    // The banner above has a margin of its own.
    marginTop: dh(10),
    marginBottom: dh(20),
    fontSize: dw(22),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
  cards: { flexDirection: 'row', justifyContent: 'space-between' },
})
