/** The coach's tips on Today. They come once nothing else happens, and cover the rest. No walk is about them. */
export const TIPS = /^(Your Journal|View Modes|Long tap = )/
