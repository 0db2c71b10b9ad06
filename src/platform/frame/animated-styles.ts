/** Phones move their views without the script anyway. */
export function moveViewsDirectly(): void {}
