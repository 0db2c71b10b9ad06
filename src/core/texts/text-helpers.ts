const EMOJI =
  /\p{RI}\p{RI}|[#*0-9]\uFE0F?\u20E3|\p{Extended_Pictographic}(?:\uFE0F|\p{EMod})?(?:[\u{E0020}-\u{E007E}]+\u{E007F})?(?:\u200D\p{Extended_Pictographic}(?:\uFE0F|\p{EMod})?)*|\p{EMod}/gu

export const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
export const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1)

export const removeEmoji = (text: string) => text.replace(EMOJI, '')

/** "☕️ a cup of tea" becomes "a cup of tea", for use within a sentence. A text of nothing but emoji stays. */
export function withoutEmoji(text: string | null | undefined) {
  const whole = text?.trim() ?? ''
  return removeEmoji(whole).trim() || whole
}

/** "🙂 Walk daily" becomes "walk daily", to stand inside a sentence. */
export function prepareSelectorAnswer(text: string) {
  return lowerFirst(removeEmoji(text).trim())
}

/** "1st", "2nd", "3rd", "11th" */
export function toOrdinal(number: number) {
  const isTeen = Math.floor(number / 10) % 10 === 1
  const ending = isTeen ? undefined : ['th', 'st', 'nd', 'rd'][number % 10]
  return number + (ending ?? 'th')
}
