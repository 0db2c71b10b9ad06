export const textValidator = (text: string) => text.trim() !== ''

export const minLengthValidator = (text: string, min: number) => text.length >= min

/** Blanks count as characters, but something else has to be there too. */
export const inputTextValidate = (text: string, min = 3) => textValidator(text) && minLengthValidator(text, min)
