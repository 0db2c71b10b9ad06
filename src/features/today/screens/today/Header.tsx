/*
 * Draws the bar above the Today page: the day's title in the middle, the mode switch on the left
 * and the other buttons on the right. It lies over the page and doesn't scroll with it. The page's
 * scroll position arrives as an animated value, which drives the opacity of the background and the
 * title and is passed on to the shadow. The bar keeps no state of its own: the mode and its
 * handler come from the parent, the active day from the store.
 */
import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { weekdayOf } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getActiveDay } from '@/features/habits/state/calendar-selectors'
import { useIsFirstSessionStart } from '@/features/onboarding/components/use-is-first-session-start'
import { between } from '@/ui/animations/between'
import { ShadowComponent } from '@/ui/headers/ShadowComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { AddHabitButtonComponent } from './AddHabitButtonComponent'
import { JournalButtonComponent } from './JournalButtonComponent'
import { ProfileButtonComponent } from './ProfileButtonComponent'
import { SwitchModeComponent } from './SwitchModeComponent'
import { TodayBackground } from './TodayBackground'

type Props = {
  isToday: boolean
  modeMany: boolean
  disabledChangeMode: boolean
  scrollYAnimatedValue: Animated.Value
  onPressMode: () => void
}

/**
 * The height of the row of buttons, without the safe area's inset.
 */
const HEIGHT = dw(44)

/** A fixed header. Its background fades in when the page is scrolled. */
export const Header = memo(function Header(props: Props) {
  const { isToday, modeMany, disabledChangeMode, scrollYAnimatedValue, onPressMode } = props
  const { top } = useSafeAreaInsets()
  const activeDay = useAppSelector(getActiveDay)
  // At the start of the first session the mode switch is disabled and the button for adding a
  // habit is left out. The journal and the profile stay available.
  const isFirstSessionStart = useIsFirstSessionStart()

  // An absolute view ignores the padding of the safe area around it, so the top inset is added
  // here: with an inset of 47 the header is dw(44) + 47 high. The background's range ends at
  // dh(5), before the title's at dh(15).
  return (
    <View style={[styles.header, { height: HEIGHT + top }]}>
      <Animated.View style={[styles.background, { opacity: between(scrollYAnimatedValue, 0, dh(5)) }]}>
        <TodayBackground />
      </Animated.View>
      <View style={styles.row}>
        <Animated.View style={[styles.titleBox, { opacity: between(scrollYAnimatedValue, 0, dh(15)) }]}>
          <TextComponent role="heading" style={styles.title}>
            {getDayShortPrefix(activeDay, isToday)}
          </TextComponent>
        </Animated.View>
        <SwitchModeComponent
          modeMany={modeMany}
          onPress={onPressMode}
          disabled={disabledChangeMode || isFirstSessionStart}
        />
        <View style={styles.buttons}>
          {!isFirstSessionStart && <AddHabitButtonComponent />}
          <JournalButtonComponent onPress={handlePressToJournal} />
          <ProfileButtonComponent />
        </View>
      </View>
      <ShadowComponent scrollYAnimatedValue={scrollYAnimatedValue} inputRange={dh(15)} />
    </View>
  )
})

/**
 * When isToday is true the day itself isn't looked at; otherwise its weekday selects the text.
 */
const getDayShortPrefix = (day: string, isToday: boolean) =>
  isToday ? t('DATE_FMT.TODAY') : t(`DATE_FMT.DAYS.${weekdayOf(day)}`)

/**
 * Defined outside the component, so the memoized journal button gets the same function on each
 * render. The route it came from is passed along as a parameter.
 */
const handlePressToJournal = () => navigationService.navigate(ROUTES.REFLECTION_LIST, { fromRoute: ROUTES.TODAY })

/**
 * With "box-none" a view lets touches through but its children still get them, so the page under
 * the header can be touched between the buttons. The title box spans the whole row and therefore
 * takes no touches at all.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  row: {
    position: 'absolute',
    top: HEADER_OFFSET,
    left: 0,
    right: 0,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: dw(13),
    pointerEvents: 'box-none',
  },
  titleBox: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18) },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: dw(9) },
})
