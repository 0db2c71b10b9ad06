import type { ReactNode } from 'react'
import { KeyboardProvider } from 'react-native-keyboard-controller'

/** Tells the fields below where the keyboard stands. Surrounds the whole app. */
export const KeyboardHost = ({ children }: { children: ReactNode }) => <KeyboardProvider>{children}</KeyboardProvider>
