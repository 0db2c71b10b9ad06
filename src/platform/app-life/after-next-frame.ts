/** Runs the work once the next picture is on the screen: what answers the finger has that one for itself. */
export const afterNextFrame = (work: () => void) => void requestAnimationFrame(() => setTimeout(work))
