import { hideSecrets } from '@/core/backend/hide-secrets'

export type ConfigEntry = { key: string; value: string }

/** One entry for each parameter, its value as compact JSON. Capitals come before small letters. */
export function parseConfig(config: object, isSorted = true): ConfigEntry[] {
  const entries = Object.entries(hideSecrets(config) as object).map(([key, value]) => ({
    key,
    value: JSON.stringify(value) ?? 'null',
  }))
  return isSorted ? entries.sort((a, b) => (a.key < b.key ? -1 : Number(a.key > b.key))) : entries
}
