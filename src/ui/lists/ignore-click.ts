/** On phones a drag never ends in a press. */
export function ignoreNextClick() {}

/** Phones know no scrolling but that of their lists. */
export function preventFling() {}

/** On phones a touch belongs to the view where it began, even if that has been removed. */
export function ignoreClickOfTouch() {}
