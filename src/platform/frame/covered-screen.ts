import type { View } from 'react-native'

/** A phone keeps the places of a covered screen. */
export const whileLaidOut = <Answer>(_: View | null, work: () => Answer): Answer => work()
