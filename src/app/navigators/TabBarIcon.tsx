/*
 * Draws one tab button: two pictures on top of each other, a drop of paint behind them, a label
 * and, depending on the route, the day of the month or a badge. `isFocused` comes from the bar and
 * decides which picture is opaque, how the label looks and whether the drop is shown. A press
 * hands the route and that same flag back to the bar, which does the navigating.
 */
import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useCurrentDay } from '@/core/dates/use-current-day'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { timing } from '@/ui/animations/combinators'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { OwnPicture } from '@/ui/pictures/OwnPicture'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { TAB_BAR_HEIGHT } from '@/ui/theme/tab-bar'
import { PulseBadgeComponent } from './PulseBadgeComponent'

/**
 * Looked up by route name while rendering. A tab without an entry here would throw when its
 * pictures are destructured, so a new tab needs one, and a text under `TAB_BAR` as well.
 */
const PICTURES: Record<string, { icon: number; active: number; drop: number }> = {
  [ROUTES.TODAY]: {
    icon: require('./tab-icons/today.png'),
    active: require('./tab-icons/today-active/today.png'),
    drop: require('./tab-icons/drop-today.png'),
  },
  [ROUTES.INSIGHTS]: {
    icon: require('./tab-icons/insights.png'),
    active: require('./tab-icons/insights-active/insights.png'),
    drop: require('./tab-icons/drop-insights.png'),
  },
}

type Route = { key: string; name: string }
type Props = { data: Route; isFocused: boolean; onPress: (route: Route, isFocused: boolean) => void }

export function TabBarIcon({ data, isFocused, onPress }: Props) {
  const { icon, active, drop } = PICTURES[data.name]
  const scale = useDrop(isFocused)
  return (
    <TouchableComponent
      style={styles.button}
      hasOpacity={false}
      role="tab"
      aria-selected={isFocused}
      onPress={() => onPress(data, isFocused)}
    >
      <View style={styles.box}>
        <Animated.Image source={drop} style={[styles.drop, { transform: [{ scale }] }]} />
        {/* Both are there from the start, because a browser can't load the other one without a connection. */}
        <OwnPicture source={icon} style={[styles.icon, isFocused && styles.hidden]} resizeMode="contain" />
        <OwnPicture source={active} style={[styles.icon, !isFocused && styles.hidden]} resizeMode="contain" />
        {data.name === ROUTES.TODAY && <DayOfMonth isFocused={isFocused} />}
        {data.name === ROUTES.INSIGHTS && <PulseBadgeComponent />}
      </View>
      <TextComponent style={[styles.label, isFocused && styles.labelFocused]}>
        {t(`TAB_BAR.${data.name}`)}
      </TextComponent>
    </TouchableComponent>
  )
}

/**
 * Takes the last two characters of the current day, and `Number` drops a leading zero: a day that
 * ends in "07" is shown as 7. The number is part of the picture, so it is hidden from screen
 * readers.
 */
function DayOfMonth({ isFocused }: { isFocused: boolean }) {
  return (
    <View style={styles.dayBox} aria-hidden>
      <TextComponent style={[styles.day, !isFocused && { color: COLORS.MALTA }]}>
        {Number(useCurrentDay().slice(-2))}
      </TextComponent>
    </View>
  )
}

/** The drop of paint behind the icon: it grows when the tab opens and disappears at once when another one does. */
function useDrop(isFocused: boolean) {
  // The tab that is open at the first render starts at 1, so its drop is there at once instead of
  // growing. The ref keeps one animated value for all renders.
  const scale = useRef(new Animated.Value(isFocused ? 1 : 0)).current
  useEffect(() => {
    if (!isFocused) return scale.setValue(0)
    const drop = timing(scale, { toValue: 1, duration: 150, easing: Easing.bezier(0.42, 0, 1, 1) })
    drop.start()
    // Runs before the effect does so again, so a drop that is still growing is stopped before the
    // value is set to 0.
    return () => drop.stop()
  }, [isFocused, scale])
  return scale
}

/**
 * The drop is wider than the box and centred on it: 5 to the left, 27 for the icon and 5 to the
 * right make 37.
 */
const styles = StyleSheet.create({
  button: { flex: 1, height: TAB_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  box: { width: dw(27), height: dw(27) },
  drop: { position: 'absolute', left: -dw(5), width: dw(37), height: dw(27) },
  icon: { position: 'absolute', width: dw(27), height: dw(27) },
  hidden: { opacity: 0 },
  dayBox: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingTop: dw(5) },
  day: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(9) },
  // The line is taller than the letters need, or Android would cut the tail of the "y".
  label: { fontSize: dw(10), lineHeight: dw(14), marginTop: dh(1), color: COLORS.MALTA },
  labelFocused: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLACK },
})
