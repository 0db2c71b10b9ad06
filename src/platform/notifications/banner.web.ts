import { createElement, SYSTEM_FONT } from '../frame/element'
import type { LocalNotification } from './types'

const SHOWN_FOR = 7000
const SLIDE = { duration: 260, easing: 'ease-out', fill: 'forwards' } as const
const ABOVE = { transform: 'translateY(-160%)', opacity: 0 }
const IN_PLACE = { transform: 'none', opacity: 1 }

let place: HTMLElement | null = null

/** Slides in from above, as on a phone. A tap opens it, a swipe up or a little patience closes it. */
export function showBanner({ title, text, image }: LocalNotification, onTap: () => void): void {
  const banner = createElement('button', { type: 'button', style: BANNER, children: [createWords(title, text)] })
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
  banner.onclick = () => {
    close()
    onTap()
  }
}

function createWords(title: string, text: string): HTMLElement {
  const lines = [
    createElement('strong', { textContent: title, style: LINE }),
    createElement('span', { textContent: text, style: { ...LINE, color: '#5c6268' } }),
  ]
  return createElement('span', { style: { flex: '1', minWidth: '0' }, children: lines })
}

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
  border: '0',
  borderRadius: '18px',
  background: 'rgba(255, 255, 255, 0.97)',
  boxShadow: '0 6px 28px rgba(30, 40, 50, 0.22)',
  font: `15px/20px ${SYSTEM_FONT}`,
  color: '#1d2226',
  textAlign: 'left',
  cursor: 'pointer',
  pointerEvents: 'auto',
  touchAction: 'none',
}

const PICTURE = { width: '38px', height: '38px', borderRadius: '9px', objectFit: 'contain' }
const LINE = { display: 'block', overflowWrap: 'anywhere' }
