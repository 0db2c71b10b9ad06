import { afterNextFrame } from '../app-life/after-next-frame'

type SetOff = (isClosing: boolean) => void
let setOff: SetOff | undefined
let rest: (() => void) | undefined

/** For the card that was made ready: how it sets off. The answer takes that back. */
export function offerCard(start: SetOff) {
  setOff = start
  return () => {
    if (setOff === start) setOff = undefined
  }
}

/** Lets the card set off within the tap. The navigator and its screens have their work after that. */
function goAhead(isClosing: boolean, work: () => void) {
  if (rest) return
  if (!setOff) return work()
  setOff(isClosing)
  rest = work
  afterNextFrame(finishMove)
}
export const openPrepared = (open: () => void) => goAhead(false, open)
export const closePrepared = (close: () => void) => goAhead(true, close)

/** Call it before anything else happens to the screens. */
export function finishMove() {
  const work = rest
  rest = undefined
  work?.()
}
