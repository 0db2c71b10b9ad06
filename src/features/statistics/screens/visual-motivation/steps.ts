/**
 * Defines the steps of the motivation screen and the way forward and back between them.
 */
export const STEPS = {
  PREVIEW: 'PREVIEW',
  CHOOSE_PHOTO: 'CHOOSE_PHOTO',
  EDIT_TEXT: 'EDIT_TEXT',
  SHOW_HINT: 'SHOW_HINT',
  FINISH: 'FINISH',
} as const
export type Step = keyof typeof STEPS

/**
 * Object.values keeps the order written above, so moving an entry changes the flow.
 */
const ORDER = Object.values(STEPS)

/**
 * FINISH has no successor and returns itself.
 */
export const stepAfter = (step: Step): Step => ORDER[ORDER.indexOf(step) + 1] ?? step

/** Null if going back leaves the screen. */
export const stepBefore = (step: Step, startStep: Step): Step | null =>
  step === startStep ? null : (ORDER[ORDER.indexOf(step) - 1] ?? null)
