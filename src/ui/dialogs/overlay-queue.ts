import { createContext } from 'react'

type Turn = { take: () => void }

let turns: Turn[] = []

/** iOS shows nothing while the window before is still being taken away. */
const PAUSE_MS = 50

/**
 * Dialogs and spotlights that are asked for at once come one after the other. `take` is called when the place is free;
 * the answer gives it back, or leaves the queue before.
 */
export function askForTurn(take: () => void): () => void {
  const turn = { take }
  turns.push(turn)
  if (turns[0] === turn) take()
  return () => {
    const wasFirst = turns[0] === turn
    turns = turns.filter(other => other !== turn)
    const next = turns[0]
    if (!wasFirst || !next) return
    setTimeout(() => {
      if (turns[0] === next) next.take()
    }, PAUSE_MS)
  }
}

/** Whether a dialog or a spotlight covers the screen, or is about to. */
export const hasOverlay = () => turns.length > 0

/** True inside a dialog. What is opened there lies on top of it and waits for nobody. */
export const InsideOverlayContext = createContext(false)
