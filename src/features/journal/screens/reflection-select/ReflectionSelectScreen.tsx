/*
 * Lets the person pick the day or a habit and hands that choice to the matching wizard. The chosen
 * subject marks the active card, sets the colour of the close button and drives the blend between
 * the two backgrounds and the two fades over the list. The entrance animation runs beside this: it
 * decides which title is shown and from when the start button takes presses. From here the way
 * leads on to a wizard, with data made from the choice, or back to the routes in `finishedRoutes`,
 * which then get a result that says nothing was finished.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { useCallback, useMemo, useState } from 'react'
import { Animated, FlatList, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { selectUserHabitsWithDataHabits } from '@/features/habits/state/selectors'
import { THEMES } from '@/features/journal/components/themes'
import { WIZARD_ROUTES } from '@/features/journal/state/constants'
import { DAY_SUBJECT, transformReflectionForCreate, type ReflectionSubject } from '@/features/journal/state/drafts'
import { getSourceForEvent } from '@/features/journal/state/event-sources'
import { greet } from '@/features/journal/state/greeting'
import { between } from '@/ui/animations/between'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { Button } from '@/ui/buttons/Button'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { useHiddenTabBar } from '@/ui/screens/use-hidden-tab-bar'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import { CARD_HEIGHT } from './ChoiceCard'
import { HabitCard } from './HabitCard'
import { useIntro } from './use-intro'

type Props = StackScreenProps<Pick<RouteParams, 'REFLECTION_SELECT'>>

/**
 * Compares the objects themselves, not their ids: a copy of DAY_SUBJECT would count as a habit.
 * That is why the same DAY_SUBJECT object goes into the list and serves as the fallback.
 */
const isDay = (subject: ReflectionSubject) => subject === DAY_SUBJECT
const getKey = ({ id }: ReflectionSubject) => String(id)

/** Asks what to write about: the day or one of the habits. Choosing a habit changes the theme to green. */
export function ReflectionSelectScreen({ route, navigation }: Props) {
  const { finishedRoutes, currentReflection } = route.params
  const name = useAppSelector(selectUserNameWithoutDefault)
  const habits = useAppSelector(selectUserHabitsWithDataHabits)
  // The day comes first, so there is one card even for a person without habits. The array stays
  // the same object until the habits change.
  const subjects = useMemo(() => [DAY_SUBJECT, ...habits], [habits])
  // Runs on the first render only. An id that no longer belongs to a habit, or a missing one, ends
  // up as the day. Habits that change later don't touch the choice.
  const [reflection, setReflection] = useState<ReflectionSubject>(
    () => subjects.find(({ id }) => id === currentReflection) ?? DAY_SUBJECT,
  )
  // Only the answer of the first render counts, because useIntro keeps it in state. A screen that
  // is first drawn without focus therefore shows everything at once.
  const intro = useIntro(navigation.isFocused())
  const isAsking = intro.phase === 'asking'
  // 0 is brown, 1 is green.
  const look = useFollowingValue(!isDay(reflection), { duration: 400 })
  useHiddenTabBar()
  const start = () => {
    // The second of two quick presses comes when the wizard is already opening.
    if (navigation.isFocused()) openWizard(reflection, finishedRoutes)
  }

  // FlatList draws its rows again when a prop changes, and `subjects` stays the same when another
  // card is chosen. The new function that comes with a new `reflection` is what moves the active
  // mark.
  const renderItem = useCallback(
    ({ item }: { item: ReflectionSubject }) => (
      <Animated.View style={[styles.card, intro.styles.card]}>
        <HabitCard item={item} isActive={item.id === reflection.id} onPress={setReflection} />
      </Animated.View>
    ),
    [intro.styles, reflection],
  )
  // Every finished route gets the same result, with this screen's own name and `finished: false`,
  // so the routes can tell a cancelled choice from a written entry.
  const close = () => {
    const params = { result: { route: route.name, finished: false } }
    navigationService.modifyStack(
      WIZARD_ROUTES,
      finishedRoutes.map(finished => ({ name: finished, params })),
    )
  }
  const header = (
    <View style={styles.header}>
      <CloseButton color={isDay(reflection) ? 'BROWN' : 'GREEN'} onPress={close} style={styles.close} />
    </View>
  )
  return (
    <View style={styles.screen}>
      <Image source={THEMES.BROWN.bg} style={styles.background} />
      <Animated.Image source={THEMES.GREEN.bg} style={[styles.background, { opacity: look }]} />
      <ScreenFrame background={null} color={COLORS.TRANSPARENT} header={header}>
        <Animated.View style={[styles.titleRoom, intro.styles.title]}>
          {/* The key makes the question a heading of its own, which screen readers read too. */}
          <TextComponent key={String(isAsking)} role="heading" numberOfLines={2} style={styles.title}>
            {isAsking ? t('REFLECTION.TITLE_1') : greet('REFLECTION.TITLE_0', name)}
          </TextComponent>
        </Animated.View>
        <FlatList<ReflectionSubject>
          role="radiogroup"
          data={subjects}
          renderItem={renderItem}
          keyExtractor={getKey}
          snapToInterval={CARD_HEIGHT + GAP}
          decelerationRate="fast"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        />
        <Fading look={look} />
        <Animated.View style={[styles.start, intro.styles.button, intro.phase === 'appearing' && styles.untouchable]}>
          <Button size={Button.SIZE.LARGE} title={t('REFLECTION.BTN_TITLE')} onPress={start} />
        </Animated.View>
      </ScreenFrame>
    </View>
  )
}

/** Fades out the last visible card, to show that the list continues. */
function Fading({ look }: { look: Animated.Value }) {
  // The fade lies inside the safe area but has to reach the edge of the screen. It is moved down
  // by the inset and made taller by the same amount: with an inset of 34, `bottom` is -34 and the
  // height is dh(187) + 34, so its upper edge stays where it was.
  const { bottom } = useSafeAreaInsets()
  const place = [styles.fading, { bottom: -bottom, height: dh(187) + bottom }]
  return (
    <>
      <Animated.View style={[place, { opacity: between(look, 0, 1, 1, 0) }]}>
        <LinearGradient {...VERTICAL_GRADIENT} {...fadeInto(COLORS.LIGHT_TAN)} style={styles.screen} />
      </Animated.View>
      <Animated.View style={[place, { opacity: look }]}>
        <LinearGradient {...VERTICAL_GRADIENT} {...fadeInto(COLORS.LIGHT_BLUE_GREY)} style={styles.screen} />
      </Animated.View>
    </>
  )
}
/**
 * Starts with the same colour at zero opacity, so only the opacity changes on the way down. The
 * colour is full from the middle (0.5) on, which leaves the lower half as a plain ground for the
 * button.
 */
const fadeInto = (color: string) =>
  ({ colors: [getColorAlpha(color, 0), color, color], locations: [0, 0.5, 1] }) as const

/**
 * Records the start and opens the wizard. Both use the same `data`, so the event and the draft
 * can't disagree about the habit.
 */
function openWizard(reflection: ReflectionSubject, finishedRoutes: RouteName[]) {
  const { day, habit } = AP.REFLECTION.start.success.reflection_type
  const data = transformReflectionForCreate(reflection)
  // The source comes from the first finished route, so the order of that list matters. An entry
  // about the day is sent without the habit fields, and an empty habit id is sent as null.
  trackEvent(AC.REFLECTION, AE.REFLECTION.start.success, {
    source: getSourceForEvent(finishedRoutes[0]),
    ...(isDay(reflection)
      ? { reflection_type: day }
      : { reflection_type: habit, habit_id: data.habit_id || null, custom: data.is_custom }),
  })
  const wizard = isDay(reflection) ? ROUTES.REFLECTION_SETTINGS_DAY : ROUTES.REFLECTION_SETTINGS_HABIT
  navigationService.navigate(wizard, { data, finishedRoutes })
}

/**
 * Used twice: as the space below each card and as part of the list's snap interval. Both must stay
 * equal. If the interval were 2 points too small, the list would stop 2 points off at the second
 * card, 4 at the third, and so on.
 */
const GAP = dh(10)

const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { position: 'absolute', width: '100%', height: '100%' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', height: HEADER_HEIGHT },
  close: { alignSelf: 'center', marginRight: dw(10) },
  titleRoom: { justifyContent: 'center', height: dw(72), marginTop: dh(8), marginBottom: dh(26) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    fontSize: dw(28),
    lineHeight: dw(36),
    letterSpacing: dw(-0.72),
    textAlign: 'center',
  },
  card: { paddingBottom: GAP },
  // Padding, so that the last card can be scrolled above the button.
  cards: { flexGrow: 1, justifyContent: 'center', paddingTop: dh(5), paddingBottom: dh(130) },
  fading: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  start: { position: 'absolute', right: 0, bottom: dh(32), left: 0, alignItems: 'center' },
  // The journal's button is in the same place, and a second press on it must not start an entry.
  untouchable: { pointerEvents: 'none' },
})
