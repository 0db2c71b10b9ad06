/**
 * Reloads the whole page, so state held in memory starts afresh.
 */
export function reloadApp(): void {
  location.reload()
}
