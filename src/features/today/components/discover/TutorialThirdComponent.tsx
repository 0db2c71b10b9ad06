import type { ReactNode } from 'react'

type Props = {
  isVisible?: boolean
  scrollTo: (place: { x?: number; y?: number; animated?: boolean }) => void
  children: ReactNode
}

// PROVISIONAL: the third tip of the first session is still to be made.
export const TutorialThirdComponent = ({ children }: Props) => children
