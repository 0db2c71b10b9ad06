import type { ReactNode } from 'react'
import { KeyboardProvider } from 'react-native-keyboard-controller'

/** Provides the keyboard's position to the components inside it. Surrounds the whole app. */
export const KeyboardHost = ({ children }: { children: ReactNode }) => <KeyboardProvider>{children}</KeyboardProvider>
