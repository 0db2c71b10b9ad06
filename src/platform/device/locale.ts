import { getLocales } from 'expo-localization'
import type { Locale } from './types'

/** The person's preferred languages in their order, such as "en" with "US". The country may be empty. */
export function getPreferredLocales(): Locale[] {
  return getLocales().map(({ languageCode, regionCode }) => ({
    language: languageCode ?? '',
    country: regionCode ?? '',
  }))
}
