import type { Locale } from './types'

/** The languages that the person prefers, best first: "en" with "US". The country is empty where none is set. */
export const getPreferredLocales = (): Locale[] =>
  (navigator.languages.length ? navigator.languages : [navigator.language]).map(tag => {
    const [language, ...rest] = tag.split('-')
    return { language, country: rest.find(part => /^([A-Z]{2}|\d{3})$/.test(part)) ?? '' }
  })
