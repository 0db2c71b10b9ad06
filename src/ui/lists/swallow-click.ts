/** On phones a touch that has become a pull presses nothing. */
export function swallowClick() {}

/** On phones a touch belongs to what it began on, also when that has gone. */
export function swallowClickOfTouch() {}

/** A phone has no clicks; its second press is still to be seen to. */
export const watchSecondClicks = () => (_withinMs: number) => {}
