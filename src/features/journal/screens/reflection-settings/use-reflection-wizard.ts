import { useEffect, useRef, useState } from 'react'
import { waitAtMost } from '@/core/backend/background'
import { parseDate } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { ReflectionRouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { WIZARD_ROUTES } from '@/features/journal/state/constants'
import { getDraftKey } from '@/features/journal/state/drafts-slice'
import { getQuestionKey, type ReflectionDraft } from '@/features/journal/state/drafts'
import { fetchDiary } from '@/features/journal/state/loading'
import type { DiaryKind } from '@/features/journal/state/records'
import { getDiaries } from '@/features/journal/state/slice'
import { getSecondQuestion } from '@/features/journal/state/views'
import {
  beginWizard,
  changeDraft,
  goBack,
  goOn,
  type ButtonType,
  type StepData,
  type WizardState,
} from '@/features/journal/state/wizard'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useHiddenTabBar } from '@/ui/screens/use-hidden-tab-bar'
import { trackReflectionSettingsEvent, type StepAction } from './step-events'
import { useKeptDraft } from './use-kept-draft'
import { useSaving } from './use-saving'

type Options = {
  route: { key: string; name: string; params?: ReflectionRouteParams }
  /** "daily", "habit" or "routine". */
  type: string
}

function readData({ data }: ReflectionRouteParams): Partial<ReflectionDraft> | null {
  if (!data) return null
  const { date, ...fields } = data
  return { ...fields, ...(date && { date: typeof date === 'string' ? parseDate(date) : date }) }
}

const SKIPPING: ButtonType[] = ['NO', 'SKIP_TITLE']
const GIVING_DATA: ButtonType[] = ['NEXT', 'APPLY', 'APPLY_TITLE']
/** For the second question, in milliseconds. Later the entry goes on without it. */
const LONGEST_WAIT = 5000
const NO_PARAMS: ReflectionRouteParams = {}

export type ReflectionWizard = ReturnType<typeof useReflectionWizard>

/** The state of the wizard: the draft, the navigation between steps, and saving. */
export function useReflectionWizard({ route, type }: Options) {
  const params = route.params ?? NO_PARAMS
  const { isEdit = false } = params
  const dispatch = useAppDispatch()
  // Routines have the questions of habits.
  const kind: DiaryKind = type === 'daily' ? 'daily' : 'habit'
  const diaries = useAppSelector(state => getDiaries(state, kind))
  const [state, setState] = useState<WizardState>(() => beginWizard(readData(params)))
  const isFocused = useIsScreenFocused()
  const [isOpening] = useState(isFocused)
  const kept = useKeptDraft(getDraftKey(state.draft, isEdit), state)
  /** The request that saves the entry, also after it has succeeded. */
  const saving = useRef<Promise<void>>(undefined)
  /** A check that must finish before the next step. Resolves to whether the wizard may continue. */
  const pendingCheck = useRef<Promise<boolean>>(undefined)
  const waitFor = useLatestCallback((check: Promise<boolean>) => {
    pendingCheck.current = check
    void check.then(() => {
      if (pendingCheck.current === check) pendingCheck.current = undefined
    })
  })
  const afterCheck = (proceed: () => Promise<unknown> | void) =>
    pendingCheck.current ? pendingCheck.current.then(canContinue => canContinue && proceed()) : proceed()

  const trackStep = (action: StepAction, data?: StepData) => trackReflectionSettingsEvent(state, action, data)

  const untouched = useRef<WizardState | null>(state)
  const takeData = useLatestCallback(() => {
    if (state !== untouched.current) return
    untouched.current = beginWizard(readData(params))
    setState(untouched.current)
  })
  // A reminder may open the screen again, for another day. An entry that has been begun stays what it is.
  useEffect(takeData, [params.data, takeData])
  useHiddenTabBar()

  const { currentStep, currentQuestion } = state
  const reportStep = useLatestCallback(() => trackStep('open'))
  useEffect(() => {
    if (isFocused) reportStep()
  }, [isFocused, currentStep, currentQuestion, reportStep])

  const loadedQuestion = diaries[getQuestionKey(state.draft)]
  /** The question for the chosen mood. Until it is loaded, the one that an edited entry has answered. */
  const secondQuestion = (!loadedQuestion && params.secondQuestion) || getSecondQuestion(loadedQuestion)
  /** The running request for the second question. */
  const questionRequest = useRef<Promise<unknown>>(undefined)
  /** Loads the second question, which depends on the mood. */
  const loadQuestion = ({ mood, missed_habit }: ReflectionDraft) => {
    if (!mood) return
    questionRequest.current = dispatch(fetchDiary(kind, mood.value, missed_habit))
      .catch(() => undefined)
      .finally(() => (questionRequest.current = undefined))
  }
  const takeStep = useLatestCallback((button: ButtonType, data: StepData, pressedAt: WizardState['stackSteps']) => {
    // The person has gone back while the press waited.
    if (pressedAt !== state.stackSteps) return
    const asked = { hasSpheres: kind === 'daily', hasSecondQuestion: Boolean(secondQuestion.question) }
    const next = goOn(state, button, data, asked)
    if (saving.current || next === state) return
    trackStep(SKIPPING.includes(button) ? 'skip' : 'success', GIVING_DATA.includes(button) ? data : null)
    // Also retries if the first request has failed.
    if (currentStep === 'MOOD' || !(loadedQuestion || questionRequest.current)) loadQuestion(next.draft)
    setState(next)
  })
  /** Reads the step only when it goes on, as people may type while they wait. */
  const onNext = (button: ButtonType, readStep: () => StepData) =>
    afterCheck(() => {
      const proceed = () => takeStep(button, readStep(), state.stackSteps)
      const asksNext = currentQuestion === 0 && (button === 'APPLY' || button === 'NO')
      const { current: request } = questionRequest
      return asksNext && !loadedQuestion && request ? waitAtMost(LONGEST_WAIT, request).then(proceed) : proceed()
    })
  const onBack = (data: StepData) => {
    if (saving.current) return
    trackStep('back')
    if (state.stackSteps.length) setState(goBack(state, data))
    else navigationService.goBack()
  }

  const { save, giveUp } = useSaving({ params, route, type, state, diaries, onSaved: kept.forget })
  /** Further presses return the running request. */
  const saveOnce = useLatestCallback(() => {
    saving.current ??= save().then(isSaved => {
      if (!isSaved) saving.current = undefined
    })
    return saving.current
  })
  const onSave = () => afterCheck(saveOnce)
  const onClose = () => {
    kept.forget()
    giveUp()
    navigationService.modifyStack(WIZARD_ROUTES)
  }
  return {
    state,
    isOpening,
    isFocused,
    secondQuestion,
    unfinished: kept.unfinished,
    /** Restores the unfinished draft or deletes it. */
    decide(isWanted: boolean) {
      if (isWanted && kept.unfinished) {
        setState(kept.unfinished)
        loadQuestion(kept.unfinished.draft)
      }
      kept.decide(isWanted)
    },
    keepTyped: kept.keepTyped,
    /** A mood is chosen, though not confirmed yet. */
    begin: () => void (untouched.current = null),
    trackStep,
    waitFor,
    changeDraft: (patch: Partial<ReflectionDraft>) => setState(before => changeDraft(before, patch)),
    /** Returns to the mood step and keeps the answers. */
    restart(patch: Partial<ReflectionDraft>) {
      setState(before => ({ ...changeDraft(before, patch), currentStep: 'MOOD', stackSteps: [] }))
    },
    onNext,
    onBack,
    onSave,
    onClose,
  }
}
