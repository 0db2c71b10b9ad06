/*
 * Draws the wizard for both kinds of entries and connects its buttons to the wizard's state.
 * `wizard.state` says where the wizard is, while `change.shown` says what is on the screen, which
 * may still be moving there, so what is drawn follows `change.shown`. The card and the step share
 * the draft. What the person enters in a step stays there until a button reads it, apart from the
 * mood, which is kept here, and typed words, which are also passed on through `keepTyped`.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { ReflectionCardLarge } from '@/features/journal/components/cards/ReflectionCardLarge'
import { THEMES, type Theme } from '@/features/journal/components/themes'
import { greet } from '@/features/journal/state/greeting'
import type { Mood } from '@/features/journal/state/moods'
import type { ButtonType, StepData } from '@/features/journal/state/wizard'
import type { Picture } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TallPage } from '@/ui/screens/TallPage'
import { useBackButton } from '@/ui/screens/use-back-button'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { StepControls } from './StepControls'
import { CurrentStep, type StepTexts } from './steps/CurrentStep'
import type { StepHandle } from './steps/step-handle'
import { useCardPosition } from './use-card-position'
import type { ReflectionWizard } from './use-reflection-wizard'
import { useStepChange } from './use-step-change'
import { WizardDialogs } from './WizardDialogs'
import { WizardHeader } from './WizardHeader'

type Props = StepTexts & {
  wizard: ReflectionWizard
  /**
   * Compared with THEMES.BROWN by identity to decide about the decoration of the last step, so
   * pass the object from THEMES and not a copy.
   */
  color: Theme
  /** "daily", "habit" or "routine". */
  type: string
  name: string | null
  /** The earliest day that can be chosen. */
  minDate?: string | null
  /**
   * The caller decides what a new date means: the day's screen writes it into the draft, the
   * habit's screen may have to ask about a missed day first.
   */
  onDateChosen: (date: Date) => void
  children?: ReactNode
}

/** The layout of the wizard: the current step, and a card that shows the entry so far. */
export function ReflectionSettingsLayout(props: Props) {
  const { wizard, color, type, name, minDate, onDateChosen, children, ...texts } = props
  const { draft } = wizard.state
  // The mood that is marked now, which can be ahead of the draft: choosing one changes only this
  // state, and the buttons read it from here. The effect below brings it back in line when the
  // draft gets another mood.
  const [mood, setMood] = useState<Mood | null>(draft.mood)
  useEffect(() => setMood(draft.mood), [draft.mood])
  const chooseMood = (chosen: Mood | null) => {
    // Marks the entry as begun, after which a new date in the route's params no longer replaces
    // the one in the draft.
    wizard.begin()
    setMood(chosen)
  }
  const change = useStepChange({ target: wizard.state, hasMood: Boolean(mood), isOpening: wizard.isOpening })
  const { currentStep } = change.shown
  const position = useCardPosition(change)
  // One state for both dialogs, so the exit dialog and the calendar can't be open together.
  const [openDialog, setOpenDialog] = useState<'exit' | 'date' | null>(null)
  const step = useRef<StepHandle>(null)
  // Reads the answer of the step on the screen: the mood from the state above, anything else from
  // the step's handle. The result is null while no step has set the ref.
  const { goOn, goBack } = useButtons(wizard, change, () =>
    currentStep === 'MOOD' ? mood : (step.current?.getData() ?? null),
  )

  const chooseDate = () => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.date.open)
    setOpenDialog('date')
  }
  return (
    <ScreenFrame
      background={color.bg}
      header={<WizardHeader color={color.name} onBack={goBack} onClose={() => setOpenDialog('exit')} />}
    >
      {currentStep === 'FINISH' && color === THEMES.BROWN && <Harbour animValue={change.values.title} />}
      <TallPage step={currentStep}>
        <View style={styles.container}>
          <Animated.View
            aria-hidden={currentStep !== 'FINISH'}
            style={[styles.finishTitle, position.animated.title]}
            onLayout={position.measureTitle}
          >
            <TextComponent role={currentStep === 'FINISH' ? 'heading' : undefined} style={styles.finishText}>
              {greet('REFLECTION.SETTINGS.TITLE', name)}
            </TextComponent>
          </Animated.View>
          <Animated.View style={[styles.cardAndStep, { bottom: -position.distanceUp }, position.animated.cardAndStep]}>
            <Animated.View onLayout={position.measureCard} style={[styles.card, position.animated.card]}>
              <ReflectionCardLarge
                data={draft}
                questions={texts.questions}
                type={type}
                color={color.name}
                canEditInfo={false}
                hasPlaces={currentStep !== 'FINISH'}
                canShowInfo={currentStep === 'FINISH'}
                isPressableDate={currentStep === 'MOOD'}
                onPressDate={chooseDate}
              />
            </Animated.View>
            <CurrentStep
              {...texts}
              ref={step}
              change={change}
              draft={draft}
              mood={mood}
              color={color}
              hiddenHeight={position.distanceUp}
              onMoodChanged={chooseMood}
              onTyped={wizard.keepTyped}
            />
          </Animated.View>
        </View>
        <StepControls
          key={currentStep}
          step={currentStep}
          color={color.name}
          animValue={change.values.button}
          isHidden={change.isLocked || (currentStep === 'MOOD' && !mood)}
          onPress={goOn}
          onSave={() => (change.isLocked ? undefined : wizard.onSave())}
        />
      </TallPage>
      <WizardDialogs
        wizard={wizard}
        openDialog={openDialog}
        minDate={minDate}
        onDateChosen={onDateChosen}
        color={color.name}
        closeDialog={() => setOpenDialog(null)}
      />
      {children}
    </ScreenFrame>
  )
}

/** The buttons to the next and the previous step, and the phone's back button. */
function useButtons(wizard: ReflectionWizard, change: ReturnType<typeof useStepChange>, readStep: () => StepData) {
  // Passes the reader itself, not its result, so the wizard decides when the step is read. Presses
  // during a change of steps do nothing.
  const goOn = (button: ButtonType) => (change.isLocked ? undefined : wizard.onNext(button, readStep))
  // Serves the header's button and the phone's back button alike, so both obey the same lock.
  const goBack = () => {
    // The first step can always be left.
    if (change.isLocked && wizard.state.stackSteps.length) return
    // Unlike the next button, this hands over the answer at once, so that going back can keep it.
    // On the mood step null is passed, even if a mood is marked.
    wizard.onBack(change.shown.currentStep === 'MOOD' ? null : readStep())
  }
  useBackButton(goBack)
  return { goOn, goBack }
}

/** The decoration of the last step. */
function Harbour({ animValue }: { animValue: Animated.Value }) {
  // Moves the picture down by the inset, so that it stands on the edge of the screen and not on
  // that of the safe area.
  const { bottom } = useSafeAreaInsets()
  return <Animated.Image source={HARBOUR} style={[styles.harbour, { bottom: -bottom, opacity: animValue }]} />
}
const HARBOUR: Picture = require('./harbour.webp')

const styles = StyleSheet.create({
  harbour: { position: 'absolute', left: 0, width: dw(375), height: dw(330), pointerEvents: 'none' },
  container: { flex: 1, minHeight: 0 },
  finishTitle: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingTop: dh(8),
    paddingBottom: dh(20),
    // It covers the header even while invisible.
    pointerEvents: 'none',
  },
  finishText: {
    ...FONT_STYLE.SEMI_BOLD,
    fontSize: dw(28),
    lineHeight: dw(36),
    letterSpacing: dw(-0.72),
    textAlign: 'center',
  },
  // Extends below the container by the distance that it moves up while typing. Then its upper part covers the header.
  cardAndStep: { position: 'absolute', top: dh(8), left: 0, right: 0, pointerEvents: 'box-none' },
  // The next question comes out from behind the card.
  card: { zIndex: 1 },
})
