/** The part of the text keys that distinguishes habits and routines. */
export type NameTranslate = 'HABIT' | 'ROUTINE'
