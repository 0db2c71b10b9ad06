import { createContext } from 'react'

type Turn = { take: () => void }

let turns: Turn[] = []

/** iOS cannot open a dialog while the last one is still closing. */
const PAUSE_MS = 50
let isFreeFrom = 0
let timer: ReturnType<typeof setTimeout> | undefined

function callFirst() {
  clearTimeout(timer)
  if (!turns.length) return
  // `Math.min`, because the clock may have been set back.
  const pause = Math.min(PAUSE_MS, isFreeFrom - Date.now())
  if (pause > 0) timer = setTimeout(turns[0].take, pause)
  else turns[0].take()
}

/**
 * A queue for dialogs and spotlights, which are shown one after another. `take` is called when it is the caller's turn.
 * The returned function ends the turn, or leaves the queue if it has not come yet.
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

/** True inside a dialog. A dialog that is opened there does not use the queue. */
export const InsideOverlayContext = createContext(false)
