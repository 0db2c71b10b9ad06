/*
 * Puts the feedback form's own texts into the app's translation tables and looks them up again
 * under the same namespace. The merge changes the given tables in place, and `_t` gives undefined
 * until `t` has been set.
 */
import { t, type TextValues } from './texts'

const I18N_NAMESPACE = 'PEL_UI'
export const FEEDBACK_EMAIL_TITLE = 'Feedback'

type Tables = Record<string, Record<string, unknown>>

const translations: Tables = {
  en: {
    FEEDBACK_FORM: {
      TITLE: 'Have a feedback or problem?\nWrite to us:',
      PLACEHOLDER: 'Type a message',
      BUTTON_TITLE: 'Send',
      THANK_YOU_TEXT: 'Thank you for your feedback!',
    },
  },
}

/** The texts of the feedback form have a group of their own, which the app's texts may override. */
export const uiKitI18n = {
  t: undefined as typeof t | undefined,

  mergeWithTranslations(app: Tables, deep = false) {
    for (const [language, kit] of Object.entries(translations)) {
      const own = app[language]
      if (own) own[I18N_NAMESPACE] = deep ? overlay(kit, own) : kit
    }
    return app
  },

  _t(key: string, values?: TextValues) {
    return uiKitI18n.t?.<string>(`${I18N_NAMESPACE}.${key}`, values)
  },
}

function overlay(kit: Record<string, unknown>, own: Record<string, unknown>) {
  // The app's texts win key by key: if it has FEEDBACK_FORM with just a TITLE, that title is used
  // and PLACEHOLDER still comes from the kit.
  const shared = Object.keys(own).filter(group => Object.hasOwn(kit, group))
  return {
    ...kit,
    ...Object.fromEntries(shared.map(group => [group, { ...(kit[group] as object), ...(own[group] as object) }])),
  }
}
