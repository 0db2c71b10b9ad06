import type { Locale } from './types'

/** The person's preferred languages in their order, such as "en" with "US". The country may be empty. */
export const getPreferredLocales = (): Locale[] =>
  (navigator.languages.length ? navigator.languages : [navigator.language]).map(tag => {
    const [language, ...rest] = tag.split('-')
    return { language, country: rest.find(part => /^([A-Z]{2}|\d{3})$/.test(part)) ?? '' }
  })
