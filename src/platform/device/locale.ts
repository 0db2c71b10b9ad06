import { getLocales } from 'expo-localization'
import type { Locale } from './types'

/** The languages that the person prefers, best first: "en" with "US". The country is empty where none is set. */
export function getPreferredLocales(): Locale[] {
  return getLocales().map(({ languageCode, regionCode }) => ({
    language: languageCode ?? '',
    country: regionCode ?? '',
  }))
}
