/** The coach's tips on Today, which appear at any quiet moment and cover the screen. The tests close them. */
export const TIPS = /^(Tap here to create your journal|View Modes|Long tap = )/
