import { i18n, t } from './texts'
import { uiKitI18n } from './ui-kit-texts'

export { i18n, t }

export const Localization = {
  /** Joins the texts of the feedback form to the app's, before anything is drawn. */
  init() {
    i18n.locale = 'en'
    uiKitI18n.mergeWithTranslations(i18n.translations, true)
    uiKitI18n.t = t
  },
}
