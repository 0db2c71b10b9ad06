import type { KeyboardEvent } from 'react'
import type { ViewProps } from 'react-native'

const STEPS: Record<string, number | undefined> = { ArrowUp: 5, ArrowRight: 5, ArrowDown: -5, ArrowLeft: -5 }

/** Lets the arrow keys move a slider by five seconds. */
export const createSteps = (move: (seconds: number) => void) =>
  ({
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      const seconds = STEPS[event.key]
      if (!seconds) return
      event.preventDefault() // the page would scroll
      move(seconds)
    },
  }) as ViewProps
