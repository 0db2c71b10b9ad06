/** The bundled sounds, by their file names in `assets/sounds`. */
export const AUDIO = { GREEN_LOCK: 'green_lock.wav', HABIT_DONE: 'habit_done.wav' } as const
