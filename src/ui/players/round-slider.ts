/** A round slider runs clockwise from its top. */
type Circle = { size: number; min: number; max: number }

const HALF_TURN = 180

/** The value for the direction from the centre to a point. */
export function getValueAt(x: number, y: number, { size, min, max }: Circle) {
  const angle = (Math.atan2(x - size / 2, size / 2 - y) * HALF_TURN) / Math.PI
  return min + (((angle + 360) % 360) / 360) * (max - min)
}

/** How much of the circle is filled, from 0 to 100. */
export function getPercent(value: number, { min, max }: Omit<Circle, 'size'>) {
  const percent = ((value - min) / (max - min)) * 100
  return Math.min(100, Math.max(0, percent || 0))
}

/** The end of the filled part, relative to the centre. */
export function getEnd(percent: number, distance: number) {
  const angle = (percent / 100) * 2 * Math.PI
  return { x: distance * Math.sin(angle), y: -distance * Math.cos(angle) }
}
