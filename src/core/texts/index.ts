import { i18n, t } from './texts'
import { uiKitI18n } from './ui-kit-texts'

export { i18n, t }

export const Localization = {
  /** Adds the texts of the feedback form to the app's. Call it before the first render. */
  init() {
    i18n.locale = 'en'
    uiKitI18n.mergeWithTranslations(i18n.translations, true)
    uiKitI18n.t = t
  },
}
