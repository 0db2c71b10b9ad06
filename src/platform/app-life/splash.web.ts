/** The splash screen is part of the page's HTML. */
export function keepSplash(): void {}

export function hideSplash(): void {
  const splash = document.getElementById('splash')
  if (!splash) return
  splash.style.transition = 'opacity 150ms'
  splash.style.opacity = '0'
  splash.style.pointerEvents = 'none'
  setTimeout(() => splash.remove(), 150)
}
