/** The texts speak of a habit or of a routine: the part of their keys that says which. */
export type NameTranslate = 'HABIT' | 'ROUTINE'
