import { parseJson } from '@/core/store/shapes'
import { storage } from '@/platform/storage/storage'
import type { PivraConfig, SelectedVariants } from './config'

/** A stored value of the experiments service. A damaged one counts as absent. */
const stored = <Value>(name: string) => {
  const key = `@ORVAN/RNRC/${name}`
  return {
    async get() {
      const text = await storage.getItem(key).catch(() => null)
      return (parseJson(text ?? '') ?? null) as Value | null
    },
    set: (value: Value) => storage.setItem(key, JSON.stringify(value)),
  }
}

/** Milliseconds since 1970. */
export const fetchTime = stored<number>('FETCH_TIME')
export const fetchCache = stored<PivraConfig>('FETCH_CACHE')
export const selectedVariants = stored<SelectedVariants>('SELECTED_VARIANTS')
