import { createContext } from 'react'

type Turn = { take: () => void }

let turns: Turn[] = []

/** iOS shows nothing while the window before is still being taken away. */
const PAUSE_MS = 50
let isFreeFrom = 0
let timer: ReturnType<typeof setTimeout> | undefined

function callFirst() {
  clearTimeout(timer)
  if (!turns.length) return
  // Not longer, even when somebody has set the clock back.
  const pause = Math.min(PAUSE_MS, isFreeFrom - Date.now())
  if (pause > 0) timer = setTimeout(turns[0].take, pause)
  else turns[0].take()
}

/**
 * Dialogs and spotlights that are asked for at once come one after the other. `take` is called when the place is free;
 * the answer gives it back, or leaves the queue before.
 */
export function askForTurn(take: () => void): () => void {
  const turn = { take }
  turns.push(turn)
  if (turns[0] === turn) callFirst()
  return () => {
    const wasFirst = turns[0] === turn
    turns = turns.filter(other => other !== turn)
    if (!wasFirst) return
    isFreeFrom = Date.now() + PAUSE_MS
    callFirst()
  }
}

/** Whether a dialog or a spotlight covers the screen, or is about to. */
export const hasOverlay = () => turns.length > 0

/** True inside a dialog. What is opened there lies on top of it and waits for nobody. */
export const InsideOverlayContext = createContext(false)
