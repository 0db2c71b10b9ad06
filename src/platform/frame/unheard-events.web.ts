/**
 * No component of the app asks React for these, and the linter tells of one that would wait in vain. Whoever needs one
 * listens to its element, or takes it off this list and that of the linter.
 */
const UNHEARD = new Set([
  ...['pointerdown', 'pointerup', 'pointerover', 'pointerout', 'pointermove', 'pointercancel'],
  ...['gotpointercapture', 'lostpointercapture'],
  ...['mouseover', 'mouseout', 'scroll', 'scrollend', 'animationstart', 'animationiteration', 'animationend'],
  ...['transitionrun', 'transitionstart', 'transitioncancel', 'transitionend'],
])

/**
 * React listens to every kind of event in its root, and looks at all components around the place of each for one that
 * asks for it. A finger that swipes causes several in every frame.
 */
export function spareRoot(root: HTMLElement) {
  const listen = root.addEventListener.bind(root) as (type: string, ...rest: unknown[]) => void
  root.addEventListener = (type: string, ...rest: unknown[]) => {
    if (!UNHEARD.has(type)) listen(type, ...rest)
  }
}
