import { useEffect, useMemo, useRef, useState, type ReactNode, type Ref } from 'react'
import { Animated, StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatDate } from '@/core/dates/date'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { ReflectionCardLarge } from '@/features/journal/components/cards/ReflectionCardLarge'
import { THEMES, type Theme } from '@/features/journal/components/themes'
import { greet } from '@/features/journal/state/greeting'
import type { Mood } from '@/features/journal/state/moods'
import type { ReflectionQuestion } from '@/features/journal/state/views'
import { onBack } from '@/platform/app-life/back'
import { ExitModal, type ExitModalAction } from '@/ui/dialogs/ExitModal'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import type { Picture } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { StepControls } from './StepControls'
import { DatePickerModal } from './steps/DatePickerModal'
import { MoodStep } from './steps/MoodStep'
import { QuestionStep, type TextStepHandle } from './steps/QuestionStep'
import { SphereStep, type SphereStepHandle } from './steps/SphereStep'
import { useStepChange } from './use-step-change'
import type { ReflectionWizard } from './use-reflection-wizard'
import { WizardHeader } from './WizardHeader'
import type { ButtonType, StepData } from '@/features/journal/state/wizard'

type WizardTexts = {
  titleMood: string
  titleSphere?: string
  questions: ReflectionQuestion[]
  titleQuestion: Pick<ReflectionQuestion, 'question' | 'placeholder'>
}

type Props = WizardTexts & {
  wizard: ReflectionWizard
  color: Theme
  /** "daily", "habit" or "routine". */
  type: string
  name: string | null
  isUseVibration: boolean
  /** The earliest day that can be chosen. */
  minDate?: string | null
  onDateChosen: (date: Date) => void
  children?: ReactNode
}

/** The layout of the wizard: the current step, and a card that shows the entry so far. */
export function ReflectionSettingsLayout(props: Props) {
  const { wizard, color, type, name, questions, isUseVibration, minDate, children } = props
  const { state, isOpening } = wizard
  const { draft } = state
  const [mood, setMood] = useState<Mood | null>(draft.mood)
  useEffect(() => setMood(draft.mood), [draft.mood])
  const change = useStepChange({ target: state, hasMood: Boolean(mood), isOpening })
  const { currentStep, currentQuestion } = change.shown
  const step = useRef<TextStepHandle | SphereStepHandle>(null)
  const [modal, setModal] = useState<'exit' | 'date' | null>(null)
  const page = usePage(change)

  const readStep = (): StepData => (currentStep === 'MOOD' ? mood : (step.current?.getData() ?? null))
  const goOn = (button: ButtonType) => {
    if (change.isLocked) return undefined
    return wizard.onNext(button, readStep())
  }
  const goBack = () => {
    // The first step can always be left.
    if (change.isLocked && state.stackSteps.length) return
    wizard.onBack(currentStep === 'MOOD' ? null : readStep())
  }
  const pressBack = useLatestCallback(() => {
    goBack()
    return true
  })
  useEffect(() => (wizard.isFocused ? onBack(pressBack) : undefined), [wizard.isFocused, pressBack])

  const closeDate = () => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.date.close)
    setModal(null)
  }
  const saveDate = (date: Date) => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.date.success, { reflection_date: formatDate(date) })
    setModal(null)
    props.onDateChosen(date)
  }
  const leave = ({ action }: { action: ExitModalAction }) => {
    if (action === ExitModal.ACTIONS.ACCEPT) wizard.onClose()
  }
  const field = {
    ref: step as Ref<TextStepHandle>,
    color,
    animValue: change.values.step,
    onTyped: wizard.keepTyped,
  }

  return (
    <ScreenFrame
      background={color.bg}
      header={<WizardHeader color={color.name} onBack={goBack} onClose={() => setModal('exit')} />}
    >
      {currentStep === 'FINISH' && color === THEMES.BROWN && <Harbour animValue={change.values.title} />}
      <View style={styles.container}>
        <Animated.View
          aria-hidden={currentStep !== 'FINISH'}
          style={[styles.finishTitle, page.title]}
          onLayout={page.measureTitle}
        >
          <TextComponent role="heading" style={styles.finishText}>
            {greet('REFLECTION.SETTINGS.TITLE', name)}
          </TextComponent>
        </Animated.View>
        <Animated.View style={[styles.page, { bottom: -page.lift }, page.movement]}>
          <Animated.View onLayout={page.measureCard} style={page.card}>
            <ReflectionCardLarge
              {...{ data: draft, questions, type }}
              color={color.name}
              canEditInfo={false}
              hasPlaces
              canShowInfo={currentStep === 'FINISH'}
              isPressableDate={currentStep === 'MOOD'}
              onPressDate={() => {
                trackEvent(AC.REFLECTION, AE.REFLECTION.date.open)
                setModal('date')
              }}
            />
          </Animated.View>
          {currentStep === 'MOOD' && (
            <View style={[styles.step, { marginBottom: page.lift }]}>
              <MoodStep
                title={props.titleMood}
                value={mood}
                color={color}
                animValue={change.values.step}
                onUpdateData={setMood}
              />
            </View>
          )}
          {currentStep === 'SPHERE' && (
            <SphereStep
              ref={step as Ref<SphereStepHandle>}
              title={props.titleSphere ?? ''}
              value={draft.spheres}
              animValue={change.values.step}
            />
          )}
          {(currentStep === 'QUESTION' || currentStep === 'ANSWER') && (
            <View key={currentQuestion} style={styles.question}>
              <QuestionStep
                {...field}
                {...questions[currentQuestion]}
                answer={draft.answers[currentQuestion] ?? ''}
                isAnswer={currentStep === 'ANSWER' && change.isAtRest}
                numberOfLines={4}
              />
            </View>
          )}
          {(currentStep === 'TITLE' || currentStep === 'ENTER_TITLE') && (
            <View key="title" style={styles.question}>
              <QuestionStep
                {...field}
                {...props.titleQuestion}
                answer={draft.title}
                isAnswer={currentStep === 'ENTER_TITLE' && change.isAtRest}
                numberOfLines={2}
                maxLength={TEXT_LIMITS.REFLECTION_TITLE}
              />
            </View>
          )}
        </Animated.View>
      </View>
      <StepControls
        step={currentStep}
        color={color.name}
        animValue={change.values.button}
        isHidden={change.isLocked || (currentStep === 'MOOD' && !mood)}
        onPress={goOn}
        onSave={() => (change.isLocked ? undefined : wizard.onSave())}
      />
      <ExitModal
        color={color.name}
        visible={modal === 'exit'}
        onAccept={() => {
          wizard.trackStep('close')
          setModal(null)
        }}
        onCancel={() => setModal(null)}
        onModalHide={leave}
      />
      <DatePickerModal
        visible={modal === 'date'}
        date={draft.date}
        min={minDate}
        isUseVibration={isUseVibration}
        onSavePress={saveDate}
        onClose={closeDate}
      />
      <ExitModal
        color={color.name}
        visible={wizard.unfinished !== null}
        title="MODALS.UNFINISHED_ENTRY.TITLE"
        message="MODALS.UNFINISHED_ENTRY.MESSAGE"
        btnConfirmText="MODALS.UNFINISHED_ENTRY.START_ANEW"
        btnCancelText="MODALS.UNFINISHED_ENTRY.GO_ON"
        onAccept={() => wizard.decide(false)}
        onCancel={() => wizard.decide(true)}
      />
      {children}
    </ScreenFrame>
  )
}

/** The decoration of the last step. */
function Harbour({ animValue }: { animValue: Animated.Value }) {
  const { bottom } = useSafeAreaInsets()
  return <Animated.Image source={HARBOUR} style={[styles.harbour, { bottom: -bottom, opacity: animValue }]} />
}
const HARBOUR: Picture = require('./harbour.png')

const useHeight = () => {
  const [height, setHeight] = useState(0)
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
  return [height, measure] as const
}

/**
 * Positions of the card and the content below it: moved up out of the screen while typing, and down to make room for
 * the last title.
 */
function usePage({ values, hasOpened }: ReturnType<typeof useStepChange>) {
  const [heightCard, measureCard] = useHeight()
  const [heightTitle, measureTitle] = useHeight()
  const lift = heightCard + dh(45)
  const styled = useMemo(() => {
    const interpolate = (value: Animated.Value, from: number, to: number) =>
      value.interpolate({ inputRange: [0, 1], outputRange: [from, to] })
    const cardOffset = interpolate(values.card, -(hasOpened ? lift : dh(75)), 0)
    const titleOffset = interpolate(values.title, 0, heightTitle)
    return {
      card: { opacity: values.card },
      movement: { transform: [{ translateY: Animated.add(cardOffset, titleOffset) }] },
      title: { opacity: values.title, transform: [{ translateY: interpolate(values.title, -dh(55), 0) }] },
    }
  }, [values, hasOpened, lift, heightTitle])
  return { ...styled, lift, measureCard, measureTitle }
}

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
  // Extends below the container by the distance that it moves up while typing.
  page: { position: 'absolute', top: dh(8), left: 0, right: 0 },
  step: { flex: 1 },
  question: { flexShrink: 1, minHeight: 0, marginTop: dh(49) },
})
