import type { AppThunk } from '@/app/store/state'
import type { EventParams } from '@/core/analytics/hub'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { getWelcomeListType } from '@/core/remote-config/selectors'
import { getCategory } from './slice'
import type { OnboardingStep } from './steps'

type Moment = 'open' | 'success' | 'skip'

/** The questions have their own events, and the notification step reports its answers itself. */
const EVENTS: Partial<Record<OnboardingStep, Partial<Record<Moment, string>>>> = {
  ...AE.ONBOARDING,
  NOTIFICATION: { open: AE.ONBOARDING.NOTIFICATION.open },
}

/** Reports that a step was opened, completed or skipped. */
export const trackStep =
  (step: OnboardingStep, moment: Moment, eventParams?: EventParams): AppThunk =>
  (_, getState) => {
    const event = EVENTS[step]?.[moment]
    if (!event) return
    // The category is only known here if the onboarding was restarted.
    const isWelcomeAgain = step === 'WELCOME' && getCategory(getState()) !== null
    const params = { ...(isWelcomeAgain && { type: getWelcomeListType(getState()) }), ...eventParams }
    trackEvent(AC.ONBOARDING, event, Object.keys(params).length > 0 ? params : null)
  }
