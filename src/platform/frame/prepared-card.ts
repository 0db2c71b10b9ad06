/** A phone moves its screens beside the scripts, which may as well do all at once. */
export const openPrepared = (open: () => void) => open()
export const closePrepared = (close: () => void) => close()
export const finishMove = () => {}
