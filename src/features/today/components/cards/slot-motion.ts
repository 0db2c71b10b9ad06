/** A phone follows the list without the script. */
export { createScriptedMotion as createSlotMotion } from './scripted-slot-motion'

export const isScripted = () => true
