import type { SharedElementEntry } from '@/core/navigation/shared-elements'
import type { Way } from './moving-types'
import type { Frame } from './screen-elements'

/** A copy keeps the size of its part and is moved and scaled, so that nothing is laid out on the way. */
export type Travel = {
  x: Way
  y: Way
  scaleX: Way
  scaleY: Way
  /** What lies outside is cut off. */
  box?: { left: Way; top: Way; right: Way; bottom: Way }
}

type Look = Pick<SharedElementEntry, 'resize' | 'align'>
type Fit = { resize: 'stretch' | 'none' | 'cover' | 'by-height'; isCut?: boolean; align?: Look['align'] }

const PICTURES = ['IMAGE', 'PREVIEW', 'VIDEO']
const GROUNDS = ['BG', 'SCREEN']

function getFit(id: string, { resize = 'auto', align }: Look): Fit {
  const [role] = id.split('/')
  // A picture fills its box at every moment, as it would if it were laid out anew.
  if (PICTURES.includes(role) && resize !== 'none') return { resize: 'cover', isCut: true }
  if (resize === 'clip') return { resize: 'none', isCut: true, align }
  if (resize !== 'auto') return { resize, align }
  return GROUNDS.includes(role) ? { resize: 'stretch' } : { resize: 'by-height', align: align ?? 'left-top' }
}

function getScales({ resize }: Fit, own: Frame, other: Frame) {
  const [x, y] = [other.w / own.w, other.h / own.h]
  if (resize === 'stretch') return [x, y]
  if (resize === 'none') return [1, 1]
  // Boxes of text are as wide as their place, but as high as their letters, unless one needs more lines than the other.
  const scale = resize === 'cover' ? Math.max(x, y) : Math.max(0.5, Math.min(y, 2))
  return [scale, scale]
}

/** How much of the room that is left over lies before the copy, across and down. */
function getAnchor({ align }: Fit) {
  if (!align) return [0.5, 0.5]
  return [align.startsWith('left') ? 0 : align.startsWith('right') ? 1 : 0.5, align.endsWith('top') ? 0 : 1]
}

/** How a part that lies at `own` goes to the place of its partner on the other screen. */
export function getTravel(id: string, look: Look, own: Frame, other: Frame, isUpper: boolean): Travel {
  const fit = getFit(id, look)
  const [scaleX, scaleY] = getScales(fit, own, other)
  const [across, down] = getAnchor(fit)
  const way = (here: number, there: number): Way => (isUpper ? [there, here] : [here, there])
  return {
    scaleX: way(1, scaleX),
    scaleY: way(1, scaleY),
    x: way(own.x, other.x + (other.w - own.w * scaleX) * across),
    y: way(own.y, other.y + (other.h - own.h * scaleY) * down),
    ...(fit.isCut && {
      box: {
        left: way(own.x, other.x),
        top: way(own.y, other.y),
        right: way(own.x + own.w, other.x + other.w),
        bottom: way(own.y + own.h, other.y + other.h),
      },
    }),
  }
}
