import type { View } from 'react-native'

/** Phones keep the layout of a covered screen. */
export const whileLaidOut = <Answer>(_: View | null, work: () => Answer): Answer => work()
