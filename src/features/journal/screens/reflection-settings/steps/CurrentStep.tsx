/*
 * Picks the component for the step on display and fills it from the draft. The step, its animation
 * value and the sign that the animation has ended all come from `change`, so they fit together.
 * Data returns in two ways: the mood and typed text are reported at once through callbacks, while
 * the sphere and question steps also offer their current data through `ref`.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import type { Theme } from '@/features/journal/components/themes'
import type { ReflectionDraft } from '@/features/journal/state/drafts'
import { getMoodText, type Mood } from '@/features/journal/state/moods'
import type { ReflectionQuestion } from '@/features/journal/state/views'
import { dh } from '@/ui/theme/dimensions'
import type { useStepChange } from '../use-step-change'
import { MoodStep } from './MoodStep'
import { QuestionStep } from './QuestionStep'
import { SphereStep } from './SphereStep'
import type { StepHandle } from './step-handle'

export type StepTexts = {
  titleMood: string
  questions: ReflectionQuestion[]
  titleQuestion: Pick<ReflectionQuestion, 'question' | 'placeholder'>
}

type Props = StepTexts & {
  /**
   * The mood step and the last step don't receive it, so there is no handle to read from while
   * they are shown.
   */
  ref: Ref<StepHandle>
  change: ReturnType<typeof useStepChange>
  draft: ReflectionDraft
  /**
   * Null while no mood is chosen. The title of the sphere step reads `draft.mood` instead, so the
   * draft must hold the mood by then.
   */
  mood: Mood | null
  color: Theme
  /** The height below the mood step that is outside the screen. */
  hiddenHeight: number
  onMoodChanged: (mood: Mood | null) => void
  onTyped: (text: string) => void
}

/** The content of the wizard's current step, below the card. The last step has none. */
export function CurrentStep(props: Props) {
  const { ref, change, draft, color, onTyped } = props
  const { currentStep, currentQuestion } = change.shown
  const animValue = change.values.step
  switch (currentStep) {
    case 'MOOD':
      return (
        <View style={[styles.mood, { marginBottom: props.hiddenHeight }]}>
          <MoodStep
            title={props.titleMood}
            value={props.mood}
            color={color}
            animValue={animValue}
            onUpdateData={props.onMoodChanged}
          />
        </View>
      )
    case 'SPHERE':
      return (
        <SphereStep
          ref={ref}
          animValue={animValue}
          title={t('REFLECTION.SETTINGS.DAY.SPHERE', { mood: getMoodText(draft.mood).toLowerCase() })}
          value={draft.spheres}
        />
      )
    // Both steps render the same element under the same key, so the field and its text survive the
    // change from question to answer. Another question number changes the key and mounts a new
    // field, which starts with that question's own answer. The field opens only at rest, which
    // keeps the focus from arriving in the middle of the animation.
    case 'QUESTION':
    case 'ANSWER':
      return (
        <View key={currentQuestion} style={styles.question}>
          <QuestionStep
            ref={ref}
            color={color}
            animValue={animValue}
            onTyped={onTyped}
            {...props.questions[currentQuestion]}
            answer={draft.answers[currentQuestion] ?? ''}
            isAnswer={currentStep === 'ANSWER' && change.isAtRest}
            numberOfLines={4}
          />
        </View>
      )
    // This key differs from those of the questions. The title therefore gets a new field that
    // starts with `draft.title`, not with the text of the last answer.
    case 'TITLE':
    case 'ENTER_TITLE':
      return (
        <View key="title" style={styles.question}>
          <QuestionStep
            ref={ref}
            color={color}
            animValue={animValue}
            onTyped={onTyped}
            {...props.titleQuestion}
            answer={draft.title}
            isAnswer={currentStep === 'ENTER_TITLE' && change.isAtRest}
            numberOfLines={2}
            maxLength={TEXT_LIMITS.REFLECTION_TITLE}
          />
        </View>
      )
    case 'FINISH':
      return null
  }
}

const styles = StyleSheet.create({
  mood: { flex: 1 },
  question: { flexShrink: 1, minHeight: 0, marginTop: dh(49) },
})
