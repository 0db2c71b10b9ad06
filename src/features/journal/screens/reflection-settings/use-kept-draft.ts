import { useEffect, useRef, useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  forgetWizard,
  getDraftOwner,
  getKeptWizard,
  keepWizard,
  readKeptWizard,
} from '@/features/journal/state/drafts-slice'
import { keepData, type WizardState } from '@/features/journal/state/wizard'
import { watchAppState } from '@/platform/app-life/app-state'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Debounces writing to the storage while the person types. */
const PAUSE = 500

const textsOf = ({ draft: { answers, title } }: WizardState) =>
  [...answers, title].map(text => text?.trim() || '').join('\n')

/**
 * Persists a draft until it is saved or discarded. `unfinished` is an earlier draft that was interrupted, for example
 * by closing the app.
 */
export function useKeptDraft(key: string, state: WizardState) {
  const dispatch = useAppDispatch()
  const [owner] = useState(useAppSelector(getDraftOwner))
  const kept = useAppSelector(all => getKeptWizard(all, key))
  const [unfinished, setUnfinished] = useState(() => readKeptWizard(kept))
  const [initialTexts] = useState(() => textsOf(state))
  const typed = useRef<string>(undefined)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isOver = useRef(false)

  const keep = useLatestCallback(() => {
    clearTimeout(timer.current)
    const newest = keepData(state, typed.current)
    // An unfinished draft is kept until the person has decided whether to continue it.
    if (isOver.current || unfinished) return
    dispatch(textsOf(newest) === initialTexts ? forgetWizard(owner, key) : keepWizard(owner, key, newest))
  })
  const keepSoon = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(keep, PAUSE)
  }
  const { currentStep, currentQuestion } = state
  useEffect(() => {
    // The next step has a text of its own.
    typed.current = undefined
  }, [currentStep, currentQuestion])
  useEffect(keep, [state, keep])
  useEffect(() => {
    const unwatch = watchAppState(phase => phase !== 'active' && keep())
    return () => {
      unwatch()
      keep()
    }
  }, [keep])

  return {
    unfinished,
    decide(isWanted: boolean) {
      if (!isWanted) dispatch(forgetWizard(owner, key))
      setUnfinished(null)
    },
    keepTyped(text: string) {
      typed.current = text
      keepSoon()
    },
    /** Deletes the draft after it was saved or discarded. */
    forget() {
      isOver.current = true
      clearTimeout(timer.current)
      dispatch(forgetWizard(owner, key))
    },
  }
}
