export type SharedContent = {
  text?: string
  link?: string
  /** Location of a picture file; in a browser an address. */
  image?: string
  /** Heads the dialog where the system shows one, and is the subject of a mail. */
  title?: string
}

/** "copied" where nothing can be shared: the text is on the clipboard then, the picture among the downloads. */
export type ShareOutcome = 'shared' | 'cancelled' | 'copied'

export const toMessage = ({ text, link }: SharedContent): string => [text, link].filter(Boolean).join(' ')
