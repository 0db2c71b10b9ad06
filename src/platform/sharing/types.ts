export type SharedContent = {
  text?: string
  link?: string
  /** Path of a picture file; in browsers a URL. */
  image?: string
}

/** "copied" if the browser has no share dialog: the text was copied and the picture downloaded. */
export type ShareOutcome = 'shared' | 'cancelled' | 'copied'

export const toMessage = ({ text, link }: SharedContent): string => [text, link].filter(Boolean).join(' ')
