import { useEffect, useRef, useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { forgetWizard, getKeptWizard, keepWizard, readKeptWizard } from '@/features/journal/state/drafts-slice'
import { keepTyped, type WizardState } from '@/features/journal/state/wizard'
import { watchAppState } from '@/platform/app-life/app-state'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** Somebody who types fast is not held up by the device's storage. */
const PAUSE = 500

const wordsOf = ({ draft: { answers, title } }: WizardState) =>
  [...answers, title].map(text => text?.trim() || '').join('\n')

/**
 * Keeps what is written on the device until it is saved or given up. `unfinished` is what was left behind here earlier:
 * a call came, or the app was closed.
 */
export function useKeptDraft(key: string, state: WizardState) {
  const dispatch = useAppDispatch()
  const kept = useAppSelector(all => getKeptWizard(all, key))
  const [unfinished, setUnfinished] = useState(() => readKeptWizard(kept))
  const [firstWords] = useState(() => wordsOf(state))
  const typed = useRef<string>(undefined)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isOver = useRef(false)

  const keep = useLatestCallback(() => {
    clearTimeout(timer.current)
    const newest = keepTyped(state, typed.current)
    // What was left behind stays until the person has decided about it.
    if (isOver.current || unfinished || wordsOf(newest) === firstWords) return
    dispatch(keepWizard(key, newest))
  })
  const keepSoon = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(keep, PAUSE)
  }
  useEffect(() => {
    typed.current = undefined
    keep()
  }, [state, keep])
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
      if (!isWanted) dispatch(forgetWizard(key))
      setUnfinished(null)
    },
    keepTyped(text: string) {
      typed.current = text
      keepSoon()
    },
    /** The words are saved, or nobody wants them. */
    forget() {
      isOver.current = true
      clearTimeout(timer.current)
      dispatch(forgetWizard(key))
    },
  }
}
