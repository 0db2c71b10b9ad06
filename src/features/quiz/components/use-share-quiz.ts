/*
 * Shares the preview picture of a quiz, or a capture of the card once the result is shown. On the
 * result, sharing only sets a flag: the card renders for the capture, then an effect captures it,
 * resets the flag and shares. The caller has to attach the returned ref to the card.
 */
import { useEffect, useRef, useState } from 'react'
import type { View } from 'react-native'
import { share, SHARE_TYPES } from '@/features/discover/components/share'
import { captureView } from '@/platform/capture/capture'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { Quiz } from '../state/records'
import { QUIZ_STEPS, type QuizStep } from '../state/rules'

/** Shares the quiz with its picture; the result as a screenshot. */
export function useShareQuiz({ preview = '' }: Quiz, step: QuizStep) {
  const card = useRef<View>(null)
  // Gives the card an opaque background for the screenshot.
  const [isCaptured, setIsCaptured] = useState(false)
  const capture = useLatestCallback(async () => {
    // If the capture fails, the result is shared without a picture.
    const url = await captureView(card).catch(() => undefined)
    setIsCaptured(false)
    await share(SHARE_TYPES.END_QUIZ, { url })
  })
  useEffect(() => {
    if (isCaptured) void capture()
  }, [isCaptured, capture])
  return {
    card,
    isCaptured,
    async share() {
      if (step === QUIZ_STEPS.END) setIsCaptured(true)
      else await share(SHARE_TYPES.START_QUIZ, { url: preview })
    },
  }
}
