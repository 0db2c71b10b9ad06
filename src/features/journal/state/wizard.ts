import { createDraft, getQuestionKey, type ReflectionDraft } from './drafts'
import type { Mood } from './moods'
import type { LifeSphere } from './records'

const STEPS = {
  MOOD: 'MOOD',
  SPHERE: 'SPHERE',
  /** A question with two buttons. */
  QUESTION: 'QUESTION',
  /** The same question with a text field. */
  ANSWER: 'ANSWER',
  TITLE: 'TITLE',
  ENTER_TITLE: 'ENTER_TITLE',
  FINISH: 'FINISH',
} as const
export type Step = keyof typeof STEPS

export type ButtonType = 'NEXT' | 'YES' | 'NO' | 'APPLY' | 'SET_TITLE' | 'SKIP_TITLE' | 'APPLY_TITLE'

export type Position = { currentStep: Step; currentQuestion: number }

export type WizardState = Position & {
  draft: ReflectionDraft
  /** The previous steps, for going back. */
  stackSteps: Position[]
  /** Answers by the key of their second question, so that an answer is restored when its question comes again. */
  secondAnswers: Partial<Record<number, string | null>>
}

export type StepData = Mood | LifeSphere[] | string | null

const { MOOD, SPHERE, QUESTION, ANSWER, TITLE, ENTER_TITLE, FINISH } = STEPS

export const beginWizard = (data?: Partial<ReflectionDraft> | null): WizardState => ({
  currentStep: MOOD,
  currentQuestion: 0,
  draft: { ...createDraft(), ...data, title: data?.title ?? '' },
  stackSteps: [],
  secondAnswers: {},
})

type Asked = {
  hasSpheres: boolean
  /** It comes from the server, and may not have been loaded. */
  hasSecondQuestion: boolean
}

/** The state after pressing a button of the current step. Returns the same state if the button has no effect. */
export function goOn(state: WizardState, button: ButtonType, data: StepData, asked: Asked): WizardState {
  const { currentStep, currentQuestion, draft } = state
  const to = (step: Step, changes: Partial<ReflectionDraft> = {}, question = currentQuestion): WizardState => ({
    ...state,
    currentStep: step,
    currentQuestion: question,
    draft: { ...draft, ...changes },
    stackSteps: [...state.stackSteps, { currentStep, currentQuestion }],
  })
  const answer = (text: string | null) => {
    const answers = setAnswer(draft.answers, currentQuestion, text)
    const isLast = currentQuestion === 1 || !asked.hasSecondQuestion
    return isLast ? to(TITLE, { answers }) : to(QUESTION, { answers }, currentQuestion + 1)
  }
  switch (button) {
    case 'NEXT':
      if (currentStep === SPHERE) return to(QUESTION, { spheres: data as LifeSphere[] }, 0)
      if (currentStep !== MOOD || !data) return state
      return changeDraft(to(asked.hasSpheres ? SPHERE : QUESTION, {}, 0), { mood: data as Mood })
    case 'YES':
      return to(ANSWER)
    case 'NO':
      return answer(draft.answers[currentQuestion] || null)
    case 'APPLY':
      return answer(data as string)
    case 'SET_TITLE':
      return to(ENTER_TITLE)
    case 'SKIP_TITLE':
      return to(FINISH)
    case 'APPLY_TITLE':
      return to(FINISH, { title: data as string })
  }
}

function setAnswer(answers: ReflectionDraft['answers'], index: number, text: string | null) {
  const changed = [...answers]
  changed[index] = text
  return changed
}

/** Another mood, or a missed habit, has another second question. Each question keeps its own answer. */
export function changeDraft(state: WizardState, changes: Partial<ReflectionDraft>): WizardState {
  const draft = { ...state.draft, ...changes }
  const { answers } = draft
  const [before, now] = [getQuestionKey(state.draft), getQuestionKey(draft)]
  if (before === now || !answers.length) return { ...state, draft }
  const secondAnswers = 1 in answers ? { ...state.secondAnswers, [before]: answers[1] } : state.secondAnswers
  const second = secondAnswers[now]
  return { ...state, secondAnswers, draft: { ...draft, answers: [answers[0], ...(second ? [second] : [])] } }
}

/** Goes back one step and keeps text and spheres that weren't confirmed. */
export function goBack(state: WizardState, data?: StepData): WizardState {
  const last = state.stackSteps.at(-1)
  if (!last) return state
  return { ...keepData(state, data), ...last, stackSteps: state.stackSteps.slice(0, -1) }
}

export function keepData(state: WizardState, data?: StepData): WizardState {
  const { currentStep, currentQuestion, draft } = state
  if (currentStep === SPHERE && data) return { ...state, draft: { ...draft, spheres: data as LifeSphere[] } }
  if (typeof data !== 'string') return state
  if (currentStep === ENTER_TITLE) return { ...state, draft: { ...draft, title: data } }
  if (currentStep !== ANSWER || (!data && !draft.answers[currentQuestion])) return state
  return { ...state, draft: { ...draft, answers: setAnswer(draft.answers, currentQuestion, data) } }
}
