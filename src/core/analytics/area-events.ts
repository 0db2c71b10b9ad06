/*
 * Binds `trackEvent` to one category per area, so that callers in an area name only the event.
 * Parameters and options pass through unchanged, and the notification helper builds on the
 * function of its area.
 */
import type { EventOptions, EventParams } from './hub'
import { AC } from './names'
import { trackEvent } from './track-event'

const inCategory = (category: string) => (event: string, params?: EventParams | null, options?: EventOptions) =>
  trackEvent(category, event, params, options)

export const trackEventCourse = inCategory(AC.COURSE)
export const trackEventDeleteAccount = inCategory(AC.DELETE_ACCOUNT)
export const trackEventLogout = inCategory(AC.SIGN_OUT)
export const trackEventNotification = inCategory(AC.NOTIFICATION)
export const trackEventProfile = inCategory(AC.PROFILE)
export const trackEventSignIn = inCategory(AC.SIGN_IN)
export const trackEventSignUp = inCategory(AC.SIGN_UP)
export const trackEventToday = inCategory(AC.TODAY)

/**
 * Puts the id into the parameters, so the event name stays the same for each notification.
 */
export const trackNotificationOpen = (notificationId: string) => trackEventNotification('opened', { notificationId })
