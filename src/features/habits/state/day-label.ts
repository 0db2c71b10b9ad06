import { t } from '@/core/texts'

/** The accessibility label of a day. `progress` runs from 0 to 1; null means that there is nothing to do. */
export function getDayLabel(name: string, progress: number | null) {
  if (progress === null) return name
  const state = progress === 1 ? 'DONE' : progress ? 'PARTLY_DONE' : 'NOT_DONE'
  return t(`CONTROLS.STATE.${state}`, { name })
}
