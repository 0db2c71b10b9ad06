import type { StepData } from '@/features/journal/state/wizard'

/** Lets the wizard read what has been entered in a step. */
export type StepHandle = { getData: () => StepData }
