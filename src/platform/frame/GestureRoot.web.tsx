import type { ReactNode } from 'react'
import { View } from 'react-native'
import { passOnLostTouches } from './lost-touches.web'

passOnLostTouches()

/** Gestures need no root in a browser, so their package is loaded with the first screen that has one. */
export const GestureRoot = ({ children }: { children: ReactNode }) => <View style={{ flex: 1 }}>{children}</View>
