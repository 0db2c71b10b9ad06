/*
 * Turns a count into a short text for display.
 */
import { t } from '@/core/texts'

/** Shortens large counts: 1234 becomes "1.2k". */
export function formatCountNumber(count = 0) {
  if (count < 1000) return String(count)
  // One decimal below 10000, whole thousands from there: 9940 gives 9.9 and 12600 gives 13.
  const thousands = count < 10000 ? Math.round(count / 100) / 10 : Math.round(count / 1000)
  return t('COUNT.THOUSAND', { count: thousands })
}
