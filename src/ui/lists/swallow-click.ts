/** On phones a touch that has become a pull presses nothing. */
export function swallowClick() {}
