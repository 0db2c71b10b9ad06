import { AccessibilityInfo, type Text, type View } from 'react-native'

/** Moves the screen reader to the heading of what has just opened. */
export const readHeading = (heading: Text) => AccessibilityInfo.sendAccessibilityEvent(heading, 'focus')

export const readMessage = readHeading

/** On phones a dialog is a window of its own, which screen readers enter by themselves and do not leave. */
export const enterDialog = (_dialog: View | null) => () => {}
export const nameDialog = (_heading: Text) => {}
export const refuseFocus = (_backdrop: View | null) => {}
