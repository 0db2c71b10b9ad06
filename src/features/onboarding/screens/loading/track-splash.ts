/*
 * Sends the start-up screen's events to analytics under one shared category.
 */
import { AC } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'

export const trackSplash = (name: string, params?: { onboarding?: boolean; finished?: boolean }) =>
  trackEvent(AC.SPLASH, name, params)
