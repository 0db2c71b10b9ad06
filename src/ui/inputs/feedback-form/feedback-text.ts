const textValidator = (text: string) => text.trim() !== ''

const minLengthValidator = (text: string, min: number) => text.length >= min

/** Spaces count as characters, but a text of spaces alone is invalid. */
export const inputTextValidate = (text: string, min = 3) => textValidator(text) && minLengthValidator(text, min)
