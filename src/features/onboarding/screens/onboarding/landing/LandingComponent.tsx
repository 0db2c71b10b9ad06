/*
 * Stacks the sections of the plan in a scroll view, with a button fixed over its lower end. The
 * category and the name come from the store; the category is handed down to the sections that vary
 * with it. The button stays hidden and disabled until the person scrolls or the measured content
 * turns out to fit. Both routes set the same flag, which starts the fade and enables the button.
 */
import { useRef, useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { shallowEqual } from 'react-redux'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { AppState } from '@/app/store/state'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { BottomButtonComponent } from '@/features/onboarding/components/BottomButtonComponent'
import { getCategoryOrDefault } from '@/features/onboarding/state/slice'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { useFading } from '../use-fading'
import { BoostPlanComponent } from './BoostPlanComponent'
import { DescriptionPlanComponent } from './DescriptionPlanComponent'
import { LandingCommentsComponent } from './LandingCommentsComponent'
import { PlanComponent } from './PlanComponent'
import { StatisticsComponent } from './StatisticsComponent'

const BACKGROUND = require('../landing-top.webp') as Picture
const PEOPLE = require('../people.gif') as Picture

/**
 * Creates a new object on each call, so it has to be used with `shallowEqual`. With the default
 * comparison by reference, each change in the store would render the whole page again.
 */
const getParamsForLanding = (state: AppState) => ({
  category: getCategoryOrDefault(state),
  userName: selectUserNameWithoutDefault(state),
})

/** Presents the finished plan on one long page. */
export function LandingComponent({ onNext }: { onNext: () => unknown }) {
  const { category, userName } = useAppSelector(getParamsForLanding, shallowEqual)
  const { top, bottom } = useSafeAreaInsets()
  // Goes only from false to true, so the button stays once it has appeared, even after scrolling
  // back up. Setting true again on later scroll events changes nothing.
  const [isButtonShown, setIsButtonShown] = useState(false)
  const fading = useFading(isButtonShown, 400)

  // The button appears on the first scroll, or at once if the content fits on the screen.
  const heights = useRef({ page: 0, content: 0 })
  // Each layout callback knows just one height, so it is merged into the ref, and the check waits
  // until both are above 0, in whichever order they arrive. With a page of 800, a content of 760
  // shows the button at once, while 1900 leaves it to the first scroll. A ref is enough, because
  // the heights themselves aren't rendered.
  const measure = (change: Partial<typeof heights.current>) => {
    const { page, content } = Object.assign(heights.current, change)
    if (page > 0 && content > 0 && content <= page) setIsButtonShown(true)
  }
  // `disabled` is needed besides the fade, because a transparent button could still be pressed.
  // The button is outside the scroll view, so it doesn't move with the content. The top inset is
  // added to the content's padding, not to the screen, so the background picture reaches up behind
  // the status bar.
  return (
    <View style={styles.screen}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={() => setIsButtonShown(true)}
        onLayout={({ nativeEvent }) => measure({ page: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => measure({ content })}
        contentContainerStyle={[styles.content, { paddingTop: top + dh(30), paddingBottom: bottom }]}
      >
        <Image source={BACKGROUND} style={styles.background} />
        <TitleComponent style={styles.title}>
          {userName ? t('ONBOARDING.LANDING.TITLE_WITH_NAME', { user_name: userName }) : t('ONBOARDING.LANDING.TITLE')}
        </TitleComponent>
        <PlanComponent category={category} />
        <BoostPlanComponent category={category} />
        <StatisticsComponent category={category} />
        <DescriptionPlanComponent />
        <LandingCommentsComponent />
        <View style={styles.footer}>
          <TextComponent style={styles.closing}>{t('ONBOARDING.LANDING.SUBTITLE')}</TextComponent>
          <Image source={PEOPLE} resizeMode="cover" style={styles.people} />
        </View>
      </ScrollView>
      <BottomButtonComponent animationValue={fading} disabled={!isButtonShown} onPress={onNext} />
    </View>
  )
}

/**
 * The background is positioned within the content, so it scrolls away with the title. If the
 * button becomes taller, the footer's padding has to grow too, or the button covers the end of the
 * picture.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { gap: dw(20) },
  background: { position: 'absolute', top: 0, width: '100%', height: dw(300) },
  title: { ...FONT_STYLE.BOLD, marginHorizontal: dw(20), fontSize: dw(20) },
  // Ends above the fixed button.
  footer: { gap: dw(15), paddingBottom: dw(105) },
  closing: { ...FONT_STYLE.BOLD, fontSize: dw(22), textAlign: 'center' },
  people: { width: '100%', height: dw(213.7) },
})
