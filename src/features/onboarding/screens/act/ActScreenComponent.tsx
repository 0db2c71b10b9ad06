/*
 * Shows the habit to be done at the ACT step of the first session, above a large button and a skip
 * button. The route carries just the habit's id, and the habit itself is read from the store. A
 * plain habit appears as icon and name, a routine as a card that also lists its jobs. The card is
 * positioned with sizes taken from `IconComponent`, so a change of those sizes moves the card as
 * well.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { ButtonComponent } from '@/ui/buttons/ButtonComponent'
import { SkipButton } from '@/ui/buttons/SkipButton'
import type { Picture } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { useNoWayBack } from '@/ui/screens/use-no-way-back'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { HabitNameComponent } from './HabitNameComponent'
import { IconComponent } from './IconComponent'
import { ListJobsComponent } from './ListJobsComponent'

const BACKGROUND = require('./bg.webp') as Picture

/**
 * Both buttons share this handler, so the flow manager is not told which one was pressed. `void`
 * drops the result, and nothing here waits for it.
 */
const endStep = () => void firstSessionFlowManager.finishCurrStep(FIRST_SESSION_FLOW_STEPS.ACT)

/** Asks a new person to do the first habit now. Both answers continue the session. */
export function ActScreenComponent() {
  // The type is only a promise to the compiler: whoever opens this route has to pass
  // `userHabitId`.
  const { userHabitId } = useRoute<RouteProp<RouteParams, 'ACT'>>().params
  // While this is null, the middle of the page stays empty, but the title, text and both buttons
  // are there, so the session can still go on.
  const habit = useAppSelector(state => selectUserHabit(state, { userHabitId }))
  // Without a habit this is false, and the page keeps the wider top padding.
  const isRoutine = habit !== null && userHabitIsRoutine(habit)
  useNoWayBack()
  return (
    <ScreenFrame background={BACKGROUND} color={COLORS.WHITE} header={null}>
      <ScrollView bounces={false} contentContainerStyle={[styles.page, isRoutine && styles.fullPage]}>
        <TextComponent role="heading" style={styles.title}>
          {t('ACT.TITLE')}
        </TextComponent>
        <View style={styles.content}>{habit && <Practice habit={habit} isRoutine={isRoutine} />}</View>
        <TextComponent style={styles.text}>{t('ACT.TEXT')}</TextComponent>
      </ScrollView>
      <ButtonComponent hasLightning text={t('ACT.BTN_BIG')} onPress={endStep} style={styles.button} />
      <SkipButton title={t('ACT.BTN_SKIP')} onPress={endStep} style={styles.skip} />
    </ScreenFrame>
  )
}

/**
 * The caller works out `isRoutine` because the page padding depends on it too.
 */
function Practice({ habit, isRoutine }: { habit: UserHabitMerged; isRoutine: boolean }) {
  // A missing or empty address gives null, which renders nothing and also keeps `cardBelowIcon`
  // off the card below.
  const icon = habit.icon_active ? <IconComponent source={{ uri: habit.icon_active }} isRoutine={isRoutine} /> : null
  if (!isRoutine)
    return (
      <>
        {icon}
        <HabitNameComponent name={habit.name} style={styles.name} />
      </>
    )
  // The icon straddles the card's top edge. It is positioned absolutely and takes no room, so the
  // card has to make space for it with `cardBelowIcon`; without an icon the normal padding is
  // enough.
  return (
    <View style={[styles.card, icon && styles.cardBelowIcon]}>
      {icon && <View style={styles.iconOnEdge}>{icon}</View>}
      <HabitNameComponent name={habit.name} />
      <ListJobsComponent jobs={habit.jobs ?? []} />
    </View>
  )
}

/**
 * In units before `dw` scales them, the frame of 151 is lifted by 75.5, which puts its centre on
 * the card's edge, and the same margin keeps its upper half clear of the title. The disc of 115
 * reaches 57.5 into the card, so a top padding of 65.5 leaves 8 between disc and name.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: dh(44), paddingHorizontal: dw(30) },
  // The jobs of a routine take most of a small screen.
  fullPage: { paddingTop: dh(24) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(28), lineHeight: dw(37), textAlign: 'center' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: dh(8) },
  name: { marginTop: dh(10) },
  card: {
    alignSelf: 'stretch',
    gap: dw(10),
    padding: dw(15),
    borderRadius: dw(15),
    backgroundColor: getColorAlpha(COLORS.WHITE, 0.7),
    ...PAPER_SHADOW,
  },
  cardBelowIcon: { marginTop: IconComponent.ROUTINE_FRAME / 2, paddingTop: IconComponent.DISC / 2 + dw(8) },
  iconOnEdge: { position: 'absolute', top: -IconComponent.ROUTINE_FRAME / 2, left: 0, right: 0, alignItems: 'center' },
  text: { fontSize: dw(16), lineHeight: dw(25), textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: dh(20) },
  skip: { position: 'relative', right: 0, alignSelf: 'center', marginTop: dh(6), marginBottom: dh(16) },
})
