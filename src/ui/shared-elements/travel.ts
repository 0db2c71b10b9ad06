import type { SharedElementEntry } from '@/core/navigation/shared-elements'
import type { Frame } from './screen-elements'

/** Start and end of an animated value: while only the lower screen is visible, and when the upper one is open. */
export type Way = readonly [onLower: number, onUpper: number]

/** The movement of a copy. It has the size of its element and is only translated and scaled, which needs no layout. */
export type Travel = {
  x: Way
  y: Way
  scaleX: Way
  scaleY: Way
  /** The copy is clipped to this box. */
  box?: { left: Way; top: Way; right: Way; bottom: Way }
}

type FitOptions = Pick<SharedElementEntry, 'resize' | 'align'>
type Fit = { resize: 'stretch' | 'none' | 'cover' | 'by-height'; isCut?: boolean; align?: FitOptions['align'] }

const PICTURES = ['IMAGE', 'PREVIEW', 'VIDEO']

function getFit(id: string, { resize = 'auto', align }: FitOptions): Fit {
  const [role] = id.split('/')
  // A picture covers its box all the time, as with `resizeMode="cover"`.
  if (PICTURES.includes(role) && resize !== 'none') return { resize: 'cover', isCut: true }
  if (resize === 'clip') return { resize: 'none', isCut: true, align }
  if (resize !== 'auto') return { resize, align }
  return role === 'BG' ? { resize: 'stretch' } : { resize: 'by-height', align: align ?? 'left-top' }
}

function getScales({ resize }: Fit, own: Frame, other: Frame) {
  const [x, y] = [other.w / own.w, other.h / own.h]
  if (resize === 'stretch') return [x, y]
  if (resize === 'none') return [1, 1]
  // Texts are scaled by their height, because their width depends on the layout. The limits are for texts with a
  // different number of lines.
  const scale = resize === 'cover' ? Math.max(x, y) : Math.max(0.5, Math.min(y, 2))
  return [scale, scale]
}

/** The part of the free space that is left of the copy, and above it. */
function getAnchor({ align }: Fit) {
  if (!align) return [0.5, 0.5]
  return [align.startsWith('left') ? 0 : align.startsWith('right') ? 1 : 0.5, align.endsWith('top') ? 0 : 1]
}

/** The movement of an element from its frame `own` to the frame `other` of its partner. */
export function getTravel(id: string, options: FitOptions, own: Frame, other: Frame, isUpper: boolean): Travel {
  const fit = getFit(id, options)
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
