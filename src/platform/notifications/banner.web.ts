import { createElement, SYSTEM_FONT } from '../frame/element'
import type { LocalNotification } from './types'

const SHOWN_FOR = 7000
const SLIDE = { duration: 260, easing: 'ease-out', fill: 'forwards' } as const
const ABOVE = { transform: 'translateY(-160%)', opacity: 0 }
const IN_PLACE = { transform: 'none', opacity: 1 }

let place: HTMLElement | null = null

/** Slides in from above, as on a phone. A tap opens it. A swipe up closes it, and so does `SHOWN_FOR`. */
export function showBanner(
  { title, text, image }: LocalNotification,
  onTap: (button?: string) => void,
  buttons: string[] = [],
): void {
  const tap = (button?: string) => () => {
    close()
    onTap(button)
  }
  const words = createElement('button', {
    type: 'button',
    style: WORDS,
    onclick: tap(),
    children: createWords(title, text),
  })
  const others = buttons.map(name =>
    createElement('button', { type: 'button', style: BUTTON, onclick: tap(name), textContent: name }),
  )
  const column = createElement('div', { style: COLUMN, children: [words, ...others] })
  const banner = createElement('div', { style: BANNER, children: [column] })
  if (image) banner.prepend(createPicture(image))
  place ??= createElement('div', { role: 'status', style: PLACE })
  document.body.append(place)
  place.append(banner)
  banner.animate([ABOVE, IN_PLACE], SLIDE)

  const close = () => {
    clearTimeout(timer)
    banner.animate([IN_PLACE, ABOVE], SLIDE).onfinish = () => banner.remove()
  }
  const timer = setTimeout(close, SHOWN_FOR)
  let start = 0
  banner.onpointerdown = event => {
    start = event.clientY
  }
  banner.onpointermove = event => {
    if (event.buttons && event.clientY < start - 20) close()
  }
}

const createWords = (title: string, text: string): HTMLElement[] => [
  createElement('strong', { textContent: title, style: LINE }),
  createElement('span', { textContent: text, style: { ...LINE, color: '#5c6268' } }),
]

function createPicture(address: string): HTMLElement {
  const picture = createElement('img', { src: address, alt: '', style: PICTURE })
  picture.onerror = () => picture.remove()
  return picture
}

const PLACE = {
  position: 'fixed',
  zIndex: '2147483000',
  inset: 'max(10px, env(safe-area-inset-top)) 10px auto',
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: '8px',
  pointerEvents: 'none',
}

const BANNER = {
  display: 'flex',
  alignItems: 'center',
  gap: '12px',
  width: '100%',
  maxWidth: '420px',
  padding: '12px 16px',
  boxSizing: 'border-box',
  borderRadius: '18px',
  background: 'rgba(255, 255, 255, 0.97)',
  boxShadow: '0 6px 28px rgba(30, 40, 50, 0.22)',
  pointerEvents: 'auto',
  touchAction: 'none',
}

const PLAIN = { padding: '0', border: '0', background: 'none', font: `15px/20px ${SYSTEM_FONT}`, cursor: 'pointer' }
const WORDS = { ...PLAIN, width: '100%', color: '#1d2226', textAlign: 'left' }
const BUTTON = { ...PLAIN, padding: '12px 24px 4px 0', color: '#16786c', fontWeight: '600' }
const COLUMN = { flex: '1', minWidth: '0' }

const PICTURE = { width: '38px', height: '38px', borderRadius: '9px', objectFit: 'contain' }
const LINE = { display: 'block', overflowWrap: 'anywhere' }
