import { afterNextFrame } from '../app-life/after-next-frame'

let setOff: (() => void) | undefined
let rest: (() => void) | undefined

/** For the card that lies ready: how it sets off. The answer takes that back. */
export function offerPreparedCard(start: () => void) {
  setOff = start
  return () => {
    if (setOff === start) setOff = undefined
  }
}

/** Lets the card that lies ready set off within the tap. The navigator and its screens have their work after that. */
export function openPrepared(open: () => void) {
  if (rest) return
  if (!setOff) return open()
  setOff()
  rest = open
  afterNextFrame(finishOpening)
}

/** Call it before anything else happens to the screens. */
export function finishOpening() {
  const open = rest
  rest = undefined
  open?.()
}
