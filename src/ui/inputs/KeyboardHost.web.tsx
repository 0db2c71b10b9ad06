import type { ReactNode } from 'react'

/** Browsers shrink the page when the keyboard opens. */
export const KeyboardHost = ({ children }: { children: ReactNode }) => children
