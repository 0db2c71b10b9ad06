import type { ReactNode } from 'react'

/** A browser shrinks the page by itself when its keyboard opens. */
export const KeyboardHost = ({ children }: { children: ReactNode }) => children
