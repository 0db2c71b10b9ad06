/** One short sound that can be played again and again. */
export type Sound = {
  /** Plays from the start, even if it is already playing. */
  play: () => void
  stop: () => void
  isPlaying: () => boolean
  /** Also while it plays. */
  setMuted: (isMuted: boolean) => void
  /** After this no other function may be called. */
  destroy: () => void
}
