// The bay of the first questions: night while they are asked, morning when all is answered.
import { C, at, circle, emoji, linear, path, radial, ridge, rng, uid } from './kit.mjs'
import { foot } from './drawings.mjs'
import { person } from './people.mjs'
import { bird, boat, cloud, flower, grass, house, lighthouse, pine, ripples, sun } from './scenery.mjs'
import { hills } from './scenes.mjs'
import { paint } from './water.mjs'

/**
 * The water of nightBay begins here and firstLight is cut off here, so both have to use the same
 * value to fit when laid over each other.
 */
const HORIZON = 168
const GIRL = { pose: 'cheer' }

/**
 * The stops should end at opacity 0, or the circle shows a rim. The gradient's definition has to
 * be returned along with the circle that refers to it.
 */
const glow = (x, y, r, stops) => {
  const [def, fill] = radial(stops)
  return def + circle(x, y, r, fill)
}
/** The lower edge of the sky, by night and by day. */
const farHills = (w, horizon, color, low) =>
  hills(
    w * 0.7,
    horizon,
    horizon + 6,
    [
      [0, 20],
      [0.17, 33],
      [0.4, 16],
      [0.63, 24],
      [0.86, 5],
      [1, -3],
    ],
    color,
    low,
  )
/** Where the lighthouse stands. */
const cape = (w, h, dy, stops) => {
  const [def, fill] = linear(stops)
  // dy lowers the land but not its first point, which stays below the picture's edge. At x 330 the
  // ground is at 173 by night and, with dy 46, at 219 in the morning; the lighthouses stand at
  // just these heights.
  const edge = [
    [222, h + 4],
    [246, 220 + dy],
    [268, 195 + dy],
    [296, 177 + dy],
    [330, 173 + dy],
    [w + 2, 164 + dy],
  ]
  return def + path(ridge(edge, h + 4), fill)
}

/**
 * Draws no sky, so stars, beam and firstLight can be seen behind it.
 */
export function nightBay(w, h) {
  const [def, water] = linear([
    [0, '#5f8d97'],
    [0.16, '#47737f'],
    [1, '#2c4e59'],
  ])
  const warm = [
    [0, C.yellow, 0.75],
    [0.35, C.yellow, 0.28],
    [1, C.yellow, 0],
  ]
  // Later parts cover earlier ones: the water hides the foot of the hills, the cape lies on the
  // water, and the tower stands before its glow. The lit window comes after the house for the same
  // reason.
  return (
    farHills(w, HORIZON, '#456d79', '#55818c') +
    `${def}<rect y="${HORIZON}" width="${w}" height="${h - HORIZON}" fill="${water}"/>` +
    ripples(8, w, 172, 250, 5, 34, '#fff', 0.2) +
    ripples(206, 250, 180, 236, 9, 10, C.yellow, 0.42) +
    cape(w, h, 0, [
      [0, '#2b5450'],
      [1, '#1b3f3b'],
    ]) +
    glow(318, 119.5, 34, warm) +
    lighthouse(318, 173, 66) +
    house(353, 171, 0.48, '#dfe6e2') +
    circle(349.5, 165.5, 2.2, C.yellow) +
    pine(288, 184, 26, '#37766f', '#1f4a46') +
    pine(272, 194, 19, '#37766f', '#1f4a46')
  )
}

/**
 * The seed is fixed, so the sky is the same in each call. A star takes four numbers in the order
 * x, y, radius, opacity; one more draw would move all the stars after it. They stay between y 12
 * and 118, well above the horizon.
 */
export function stars(w) {
  const random = rng(12)
  return Array.from({ length: 40 }, () =>
    circle(
      random() * w,
      12 + random() * 106,
      0.5 + random() * 0.9,
      C.egg,
      `opacity="${(0.2 + random() / 2).toFixed(2)}"`,
    ),
  ).join('')
}

export function beam() {
  // The last four numbers run the gradient from left to right, so the light is strongest at the
  // lamp and fades towards the left edge.
  const [def, fill] = linear(
    [
      [0.08, C.yellow, 0],
      [0.45, C.yellow, 0.12],
      [1, C.yellow, 0.5],
    ],
    ...[0, 0, 1, 0],
  )
  // At the lamp the beam is 3 high, from 118 to 121, around the same 119.5 as the glow in
  // nightBay. At the left edge it has opened to 48.
  return def + path('M315 118L0 79.500V127.500L315 121Z', fill)
}

/** The sun comes up behind the hills. */
export function firstLight(w) {
  const [def, fill] = radial([
    [0, '#fbd9a0', 0.95],
    [0.22, C.sandy, 0.62],
    [0.55, C.terracotta, 0.24],
    [1, C.terracotta, 0],
  ])
  // url(#…) looks the id up in the whole document, so it must not occur twice there.
  const id = uid('c')
  // The ellipse is centred on the horizon. The clip removes its lower half, which would otherwise
  // shine on the water, and leaves a dome from y 50 to 168.
  return `${def}<clipPath id="${id}"><rect width="${w}" height="${HORIZON}"/></clipPath><g clip-path="url(#${id})"><ellipse cx="205" cy="${HORIZON}" rx="230" ry="118" fill="${fill}"/></g>`
}

/** With a lantern on board. */
export const litBoat = () =>
  glow(32, 40, 24, [
    [0, C.yellow, 0.65],
    [0.4, C.yellow, 0.2],
    [1, C.yellow, 0],
  ]) +
  boat(32, 54, 0.8) +
  circle(17.5, 45, 2.2, C.yellow)

/** The same bay in the morning. The coach cheers, and something has begun to grow. */
export function arrival(w, h) {
  // This is 168 + 46, the same 46 that cape gets as dy below. Change both together, or land and
  // water part.
  const horizon = 214
  const [d1, sky] = linear([
    [0, '#fdf3ec'],
    [1, C.egg],
  ])
  const [d2, water] = linear([
    [0, '#c3e0dc'],
    [1, '#69a79b'],
  ])
  const [d3, meadow] = linear([
    [0, C.teal],
    [1, '#3f8f85'],
  ])
  // Begins and ends 4 outside the picture, so that the sides of the shape are not seen.
  const shore = [
    [-4, 286],
    [60, 280],
    [140, 298],
    [230, 312],
    [300, 306],
    [w + 4, 294],
  ]
  // The sky is 220 high and the water starts at 214, so no gap can open between them. The water is
  // drawn after the sun and hides what hangs below the horizon. foot and the girl share the point
  // 112, 359 and have to move together.
  return (
    `${d1}<rect width="${w}" height="220" fill="${sky}"/>` +
    paint(60, 20, 180, 60, C.tan, { seed: 3, alpha: 0.5 }) +
    paint(w - 10, 60, 190, 56, C.sandy, { seed: 7, alpha: 0.2 }) +
    sun(206, 197, 20, '#f6c453', 4.4) +
    cloud(72, 74, 0.82) +
    cloud(318, 46, 0.6, '#fff', 0.75) +
    bird(118, 126, 0.6) +
    bird(136, 117, 0.42) +
    bird(150, 131, 0.34) +
    farHills(w, horizon, '#e3c4b4', '#fdeee4') +
    `${d2}<rect y="${horizon}" width="${w}" height="${h - horizon}" fill="${water}"/>` +
    ripples(8, w, 218, 300, 5, 24, '#fff', 0.55) +
    ripples(186, 226, 222, 300, 9, 14, '#f6c453', 0.8) +
    cape(w, h, 46, [
      [0, '#3f8f85'],
      [1, C.sea],
    ]) +
    lighthouse(318, 219, 78) +
    house(356, 217, 0.52) +
    pine(286, 231, 28) +
    pine(270, 241, 20) +
    boat(206, 260, 0.78) +
    d3 +
    path(ridge(shore, h + 4), meadow) +
    grass(40, 332, 0.55, '#3f8f85') +
    grass(330, 336, 0.5, C.sea) +
    flower(66, 348, 20, '#fff', '#f6c453', '#3f8f85') +
    flower(346, 326, 22, '#fff', '#f6c453', '#3f8f85') +
    flower(300, 348, 17, C.yellow, C.dusty, '#3f8f85') +
    foot(112, 359, 34, 0.32) +
    at(112, 359, 0.62, person(GIRL)) +
    foot(195, 349, 30, 0.32) +
    emoji('seedling', 163, 287, 64)
  )
}

/** Near ground, dark at its foot for white words. */
export function meadow(w, h) {
  // The last two stops have the same color, so the lowest 38 percent are one even tone.
  const [def, ground] = linear([
    [0, C.teal],
    [0.3, '#3f8f85'],
    [0.62, C.spruce],
    [1, C.spruce],
  ])
  // Heights count from the top of this strip, not of the whole bay. Above the edge, between 8 and
  // 34 down, no ground is drawn.
  const edge = [
    [-4, 26],
    [70, 14],
    [190, 8],
    [300, 18],
    [w + 4, 34],
  ]
  return (
    def +
    path(ridge(edge, h + 4), ground) +
    grass(44, 40, 0.55, C.sea) +
    grass(318, 44, 0.5, C.sea) +
    flower(66, 46, 20, '#fff', '#f6c453', C.sea) +
    flower(92, 38, 16, C.yellow, C.dusty, C.sea) +
    flower(296, 40, 20, '#fff', '#f6c453', C.sea) +
    foot(212, 39, 36, 0.3)
  )
}
