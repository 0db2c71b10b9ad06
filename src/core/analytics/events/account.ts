/** The same for signing in and for signing up. */
const FORM = {
  screen: { open: 'screen_open' },
  apple: { start: 'apple_start', success: 'apple_success' },
  fb: { start: 'fb_start', success: 'fb_success' },
  google: { start: 'google_start', success: 'google_success' },
  email: { start: 'email_start', success: 'email_success' },
  process: { start: 'process_start', success: 'process_success' },
} as const

/**
 * Holds the second half of each event name; the trackers put the category in front, so
 * `apple_start` arrives as "sign_in_apple_start" or "sign_up_apple_start". Both groups spread the
 * same `FORM`, and only the category tells their events apart, so a text changed in `FORM` changes
 * both. Signing out takes just the two `process` events. `AE` spreads these groups at its top
 * level beside other tables, where a later group with the same key would replace one of these.
 */
export const ACCOUNT_EVENTS = {
  SIGN_IN: {
    ...FORM,
    reset_pass: {
      open: 'reset_pass_open',
      request_code: 'reset_pass_request_code',
      confirm_code: 'reset_pass_confirm_code',
      success: 'reset_pass_success',
    },
  },
  SIGN_UP: { ...FORM, modal: { show: 'modal_show', ok: 'modal_ok', reject: 'modal_reject' } },
  SIGN_OUT: { process: FORM.process },
  DELETE_ACCOUNT: {
    modal: { open: 'modal_open', delete: 'modal_delete', cancel: 'modal_cancel', success: 'modal_success' },
  },
  PROFILE: {
    open: 'open',
    name_edit: { open: 'name_edit_open', success: 'name_edit_success' },
    share: { open: 'share_open' },
    facebook: { open: 'facebook_open' },
    instagram: { open: 'instagram_open' },
    settings: {
      open: 'settings_open',
      back: 'settings_back',
      terms: 'settings_terms',
      privacy: 'settings_privacy',
      help_support: 'settings_help_support',
      rate_us: 'settings_rate_us',
    },
    suggest_sing_up: { open: 'suggest_sing_up_open', close: 'suggest_sing_up_close' },
  },
} as const
