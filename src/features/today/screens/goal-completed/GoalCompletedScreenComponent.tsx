/*
 * Leads through three steps over a drawn background: praise with confetti and a cup, its meaning,
 * and a proposal from the catalogue. The hook useSteps decides which step is shown and supplies
 * the animated values; this component maps them to content and buttons. The first step has no
 * button and ends with the confetti or a timeout. From the second on, one button leads forward,
 * and without a proposal it goes straight to the choice of a habit, so the third step is skipped.
 */
import { memo } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { HabitCardComponent } from '@/features/habits/components/HabitCardComponent'
import { selectSecondHabitOrRoutine } from '@/features/habits/state/catalogue-selectors'
import { Vector } from '@/platform/vector-animation/Vector'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { useNoWayBack } from '@/ui/screens/use-no-way-back'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'
import { DuskCoast } from '../../components/DuskCoast'
import { BottomBlockComponent } from './BottomBlockComponent'
import { useSteps } from './use-steps'

/** Celebrates the third full day, then suggests a second habit. */
export const GoalCompletedScreenComponent = memo(function GoalCompletedScreenComponent() {
  // The step changes only after the old content has faded out, so the same opacity serves the
  // outgoing and the incoming content. The value cup is separate, because the cup stays visible
  // between the first two steps.
  const { step, opacity, cup, endConfetti, showIdea } = useSteps()
  const suggestion = useAppSelector(selectSecondHabitOrRoutine)
  // Going back is disabled while this screen is visible. The habit's page opens on top of it, and there it must work.
  useNoWayBack()

  // Opens the page on top and leaves this screen in the stack, unlike chooseAnother, which
  // replaces it.
  const view = () => {
    if (!suggestion) return
    const { id, type } = suggestion
    navigationService.navigate(ROUTES.HABIT_INFO, { habitId: id, type, fromRoute: ROUTES.GOAL_COMPLETED })
  }
  // Decided on each render, so the second step's button follows the current proposal. With one, it
  // starts the fade to step 3; without one, it leaves the screen.
  const goOn = suggestion ? showIdea : chooseAnother
  const isLast = step === 3

  // The bottom block keeps its place in the tree from step 2 to 3, so it isn't mounted again: the
  // button only changes its title, and the skip text fades in. If the proposal disappears during
  // step 3, the title is empty and the button goes away, but closing and skipping remain. The
  // confetti is removed with step 1, even if it hasn't finished.
  return (
    <View style={styles.screen}>
      <DuskCoast />
      {step === 1 && (
        <Vector
          source={require('../../../../../assets/animations/confetti.json')}
          fit="cover"
          style={styles.confetti}
          onEnded={endConfetti}
        />
      )}
      <SafeAreaView edges={EDGES_VERTICAL} style={styles.content}>
        {isLast ? (
          <Animated.View style={[styles.content, { opacity }]}>
            <CloseButton color="WHITE" style={styles.close} />
            <TextComponent role="heading" style={styles.title}>
              {t('GOAL_COMPLETED.TITLE_3')}
            </TextComponent>
            <View style={styles.card}>{suggestion && <HabitCardComponent habit={suggestion} onPress={view} />}</View>
          </Animated.View>
        ) : (
          <View style={styles.praise}>
            <Animated.View style={{ opacity: cup, transform: [{ scale: cup }] }}>
              <Image source={require('./cup.webp')} style={styles.cup} />
            </Animated.View>
            <TextComponent isAnimated role="heading" style={[styles.title, { opacity }]}>
              {t(`GOAL_COMPLETED.TITLE_${step}`)}
            </TextComponent>
          </View>
        )}
        {step > 1 && (
          <BottomBlockComponent
            title={isLast ? suggestion && t('GOAL_COMPLETED.BTN_TITLE_2') : t('GOAL_COMPLETED.BTN_TITLE_1')}
            onPress={isLast ? view : goOn}
            isShowSkip={isLast}
            skipText={t('GOAL_COMPLETED.SKIP')}
            onSkipPress={chooseAnother}
          />
        )}
      </SafeAreaView>
    </View>
  )
})

/** Replaces this screen, so that going back doesn't return to the celebration. */
const chooseAnother = () =>
  navigationService.modifyStack([ROUTES.GOAL_COMPLETED], [navigationService.prepareRoute(ROUTES.HABIT_SELECT_TYPE)])

/**
 * Both content and praise fill the free height, which keeps the bottom block at the lower edge.
 * The confetti covers the whole screen but lets touches through.
 */
const styles = StyleSheet.create({
  // Opaque, because the navigator keeps the sheet below visible.
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { flex: 1 },
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  praise: { flex: 1, alignItems: 'center', paddingTop: dw(105) },
  cup: { width: dw(160), height: dw(157), marginBottom: dw(35) },
  title: {
    ...FONT_STYLE.BOLD,
    marginHorizontal: dw(30),
    fontSize: dw(28),
    lineHeight: dw(38.13),
    color: COLORS.WHITE,
    textAlign: 'center',
    textShadowColor: getColorAlpha(COLORS.PROPER_BLACK, 0.3),
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
  close: { alignSelf: 'flex-end', margin: dw(10) },
  card: { flex: 1, justifyContent: 'center' },
})
