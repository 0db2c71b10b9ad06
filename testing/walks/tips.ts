/** The coach's tips on Today. They come once nothing else happens, and cover the rest. No walk is about them. */
export const TIPS = /^(Tap here to create your journal|View Modes|Long tap = )/
