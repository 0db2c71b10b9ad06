/** The page shows its splash from the start, before any script runs. */
export function keepSplash(): void {}

export function hideSplash(): void {
  const splash = document.getElementById('splash')
  if (!splash) return
  splash.style.transition = 'opacity 150ms'
  splash.style.opacity = '0'
  splash.style.pointerEvents = 'none'
  setTimeout(() => splash.remove(), 150)
}
