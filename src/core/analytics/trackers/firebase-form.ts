import type { EventParams } from '../hub'

/** Names that the service reserves. "ad_activeiew" is its own spelling. */
const RESERVED_NAMES = new Set([
  'app_background',
  'app_clear_data',
  'app_uninstall',
  'app_update',
  'error',
  'first_open',
  'first_visit',
  'first_open_time',
  'first_visit_time',
  'in_app_purchase',
  'notification_dismiss',
  'notification_foreground',
  'notification_open',
  'notification_receive',
  'os_update',
  'session_start',
  'screen_view',
  'user_engagement',
  'ad_impression',
  'ad_click',
  'ad_query',
  'ad_exposure',
  'adunit_exposure',
  'ad_activeiew',
])
const VALUE_LENGTH = 36

export const toFirebaseName = (name: string) => (RESERVED_NAMES.has(name) ? `${name}_custom` : name)

export const toFirebaseValue = (value: unknown) => String(value).slice(0, VALUE_LENGTH)

export const toFirebaseParams = (params: EventParams) =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [name, typeof value === 'boolean' ? String(value) : value]),
  )

/** A token is longer than the longest value that the service accepts. */
export const splitToken = (token: string) => ({ token_0: token.slice(0, 100), token_1: token.slice(100, 300) })
