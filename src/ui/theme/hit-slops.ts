import type { Insets } from 'react-native'
import { dw } from './dimensions'

export type HitSlop = Required<Insets>

/** The distance around an element in which touches count too. */
export const createHitSlop = (size: number, sides: Insets = {}): HitSlop => ({
  left: size,
  top: size,
  right: size,
  bottom: size,
  ...sides,
})

export const HIT_SLOP_5 = createHitSlop(dw(5))
export const HIT_SLOP_10 = createHitSlop(dw(10))
export const HIT_SLOP_10_H = createHitSlop(dw(10), { top: 0, bottom: 0 })
export const HIT_SLOP_10_L_0 = createHitSlop(dw(10), { left: 0 })
export const HIT_SLOP_10_R_0 = createHitSlop(dw(10), { right: 0 })
export const HIT_SLOP_15 = createHitSlop(dw(15))
export const HIT_SLOP_20 = createHitSlop(dw(20))
export const HIT_SLOP_30 = createHitSlop(dw(30))
