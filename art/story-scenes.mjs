// Upright pictures of Discover, as large as the screen: two slides of stories and the beginning of a film.
import { C, at, band, circle, emoji, linear, path, radial, rng, uid } from './kit.mjs'
import { tag } from './icons.mjs'
import { person } from './people.mjs'
import { foot } from './drawings.mjs'
import { hills } from './scenes.mjs'
import { bird, boat, bush, cloud, flower, grass, house, lighthouse, pine, ripples, tree } from './scenery.mjs'
import { paint } from './water.mjs'

const glow = (x, y, r, color, strong = 0.9) => {
  const [def, fill] = radial([
    [0, color, strong],
    [0.45, color, strong / 2],
    [1, color, 0],
  ])
  return def + circle(x, y, r, fill)
}
const disc = (x, y, r, from, to) => {
  const [def, fill] = linear([
    [0, from],
    [1, to],
  ])
  return def + circle(x, y, r, fill)
}
const birds = (x, y) => bird(x, y, 0.6) + bird(x + 18, y - 8, 0.42)
const flowers = (x, y) => flower(x, y, 20, '#fffaf8') + flower(x + 14, y + 5, 15, C.yellow, C.dusty)

/** The uppermost part of a sky, deep enough for white signs. */
export const deepSky = (w, depth = 150) =>
  band(w, 0, depth, [
    [0, '#4b7986'],
    [0.35, '#79a6aa', 0.9],
    [0.7, '#b9d3cb', 0.5],
    [1, '#f1e3d0', 0],
  ])

const PEAK =
  'M-36 560C37 502 95 420 147 367 174 332 200 278 220 271Q226 265 233 272C257 284 278 344 315 385 367 437 420 507 488 560Z'

function mountain() {
  const id = uid('m')
  const slope = (stops, d, more = '') => {
    const [def, fill] = linear(stops)
    return def + path(d, fill, more)
  }
  const sunny = [
    [0, C.steel],
    [0.55, C.teal],
    [1, C.silver],
  ]
  const shady = [
    [0, C.blue],
    [0.6, C.steel],
    [1, C.teal],
  ]
  const snow = [
    [0, '#ffffff'],
    [1, C.linen],
  ]
  return (
    `<clipPath id="${id}"><path d="${PEAK}"/></clipPath><g clip-path="url(#${id})">` +
    slope(sunny, PEAK) +
    slope(shady, 'M228 258H488V560H305C252 502 305 461 263 426 231 396 268 361 239 326Z', 'opacity=".72"') +
    slope(snow, 'M69 258H383L331 396 305 367 284 399 257 361 234 394 205 356 181 396 158 367 116 414Z') +
    path('M228 258H383L331 396 305 367 284 399 257 361C252 344 252 332 239 321Z', C.cloudy, 'opacity=".75"') +
    '</g>'
  )
}

/** A snail on its stone, and before it the mountain that does not hurry either. */
export const patientMountain = tag('mountain and snail', (w, h) => {
  const stone =
    `<ellipse cx="232" cy="599" rx="40" ry="4.5" fill="${C.deep}" opacity=".28"/>` +
    path('M190 598c2-15 14-21 30-20 8-7 26-6 33 1 12-1 20 7 21 19Z', C.bison) +
    path('M253 579c12-1 20 7 21 19h-30c10-4 14-10 9-19Z', C.mushroom, 'opacity=".6"')
  return (
    band(w, 0, h, [
      [0, '#4b7986'],
      [0.1, '#79a6aa'],
      [0.2, '#b9d3cb'],
      [0.31, '#f1e3d0'],
      [0.43, '#fdeccb'],
      [0.6, C.egg],
      [1, C.egg],
    ]) +
    paint(60, 30, 200, 74, C.blue, { seed: 4, alpha: 0.26, soft: 0.8 }) +
    paint(330, 92, 100, 42, C.steel, { seed: 9, alpha: 0.2, soft: 0.8 }) +
    paint(50, 262, 108, 40, C.sandy, { seed: 6, alpha: 0.2, soft: 0.8 }) +
    paint(350, 238, 92, 44, C.sandy, { seed: 12, alpha: 0.18, soft: 0.8 }) +
    glow(112, 318, 190, C.yellow, 0.95) +
    disc(112, 318, 43, '#fff6cf', C.yellow) +
    cloud(316, 268, 0.8, '#fff', 0.9) +
    cloud(40, 246, 0.55, '#fff', 0.8) +
    birds(88, 232) +
    mountain() +
    paint(92, 498, 152, 56, '#ffffff', { seed: 7, alpha: 0.5, soft: 0.8, bloom: 0 }) +
    paint(300, 512, 140, 50, '#ffffff', { seed: 3, alpha: 0.42, soft: 0.8, bloom: 0 }) +
    hills(
      w,
      506,
      h,
      [
        [0, 0],
        [0.2, 8],
        [0.42, -16],
        [0.68, 0],
        [1, -16],
      ],
      C.teal,
      C.dull,
    ) +
    pine(26, 522, 46, C.sea2) +
    pine(52, 516, 34) +
    pine(300, 524, 30, C.sea2) +
    pine(322, 528, 44) +
    pine(350, 530, 56, C.sea2) +
    hills(
      w,
      560,
      h + 4,
      [
        [0, -8],
        [0.3, 6],
        [0.62, -8],
        [1, 10],
      ],
      C.sea2,
      C.spruce,
    ) +
    tree(30, 604, 58, C.faded, C.dusty) +
    bush(62, 610, 0.55, C.sandy, C.dusty) +
    stone +
    emoji('snail', 208, 541, 44) +
    flowers(146, 618) +
    grass(122, 616, 0.7, C.teal) +
    grass(318, 606, 0.7, C.teal)
  )
})

const BOOK = at(
  0,
  -128,
  1,
  path('M-23-13C-15-17-6-16 0-12 6-16 15-17 23-13V10C15 6 6 7 0 11-6 7-15 6-23 10Z', C.damask) +
    path('M-20-15C-13-18-5-17 0-13 5-17 13-18 20-15V6C13 3 5 4 0 8-5 4-13 3-20 6Z', '#fffaf8') +
    path('M0-13C5-17 13-18 20-15V6C13 3 5 4 0 8Z', C.tan, 'opacity=".6"'),
)

/** She thinks the day over, with a lantern beside her and the sun behind. */
export const readerAtSunset = tag('reader at sunset', (w, h) => {
  const random = rng(8)
  const fireflies = Array.from({ length: 13 }, () => {
    const [x, y] = [36 + random() * 290, 440 + random() * 104]
    return Math.abs(x - 188) < 44 ? '' : circle(x, y, 5, C.yellow, 'opacity=".22"') + circle(x, y, 1.7, '#fff8dc')
  }).join('')
  const lantern =
    glow(270, 536, 58, C.yellow) +
    foot(270, 556, 17, 0.4) +
    `<path d="M261 524c0-12 18-12 18 0" fill="none" stroke="${C.cocoa}" stroke-width="2.2"/>` +
    `<rect x="260" y="529" width="20" height="21" rx="2" fill="${C.egg}"/>` +
    path('M270 533c5 6 5 13 0 14-5-1-5-8 0-14Z', C.sandy) +
    `<path d="M260 529v21M280 529v21" stroke="${C.cocoa}" stroke-width="1.8"/>` +
    `<rect x="258" y="524" width="24" height="5" rx="2" fill="${C.cocoa}"/>` +
    `<rect x="257" y="550" width="26" height="5" rx="2" fill="${C.cocoa}"/>`
  return (
    band(w, 0, h, [
      [0, '#f9dccb'],
      [0.16, '#fbdcc0'],
      [0.36, '#fbcf9d'],
      [0.56, '#fbd98c'],
      [0.75, '#fbe9a9'],
      [1, C.yellow],
    ]) +
    paint(40, 250, 124, 56, C.terracotta, { seed: 4, alpha: 0.24, soft: 0.8 }) +
    paint(368, 226, 108, 56, C.sandy, { seed: 9, alpha: 0.4, soft: 0.8 }) +
    paint(110, 20, 142, 46, C.tan, { seed: 6, alpha: 0.5, soft: 0.8 }) +
    glow(188, 384, 240, '#fff6cf') +
    disc(188, 384, 112, '#fffbe6', '#fee9a0') +
    cloud(60, 290, 0.75, '#fff', 0.6) +
    cloud(326, 330, 0.6, '#fff', 0.55) +
    birds(296, 262) +
    hills(
      w,
      450,
      h,
      [
        [0, 4],
        [0.18, 20],
        [0.36, -10],
        [0.6, 0],
        [0.82, 24],
        [1, 0],
      ],
      C.mushroom,
      C.tan,
    ) +
    hills(
      w,
      486,
      h,
      [
        [0, 6],
        [0.24, -6],
        [0.5, 0],
        [0.78, -4],
        [1, 10],
      ],
      C.sea2,
      C.sea,
    ) +
    pine(20, 500, 62) +
    pine(48, 506, 44, C.sea2) +
    pine(336, 500, 52, C.sea2) +
    pine(360, 502, 70) +
    hills(
      w,
      536,
      h + 4,
      [
        [0, -8],
        [0.3, 4],
        [0.55, 8],
        [1, -10],
      ],
      C.sea,
      C.deep,
    ) +
    foot(188, 548, 44, 0.35) +
    at(188, 547, 0.86, person({ pose: 'hold', prop: BOOK })) +
    lantern +
    fireflies +
    grass(120, 566, 0.8, C.teal) +
    flowers(98, 574) +
    grass(316, 572, 0.7, C.teal)
  )
})

const HORIZON = 366
/** The parts of the film in which a boat crosses the bay: the boat sails between the sea and the headland. */
export const sunsetBay = {
  sea(w, h) {
    const id = uid('f')
    const glitter = Array.from({ length: 15 }, (_, i) => {
      const [width, y] = [(i % 2 ? 100 : 124) - 6 * i - (i % 2 ? 0 : 2), HORIZON + 6 + 11.6 * i + 0.4 * i * i]
      return `<rect x="${201 - width / 2}" y="${y}" width="${width}" height="${2.4 + i / 7}" rx="1.6" fill="#fde7ae" opacity="${(0.85 - 0.045 * i).toFixed(2)}"/>`
    }).join('')
    return (
      band(w, 0, HORIZON, [
        [0, '#27444e'],
        [0.3, C.steel],
        [0.56, '#c99a86'],
        [0.8, '#f4a772'],
        [1, C.yellow],
      ]) +
      paint(60, 110, 200, 66, C.blue, { seed: 4, alpha: 0.3, soft: 0.8 }) +
      paint(330, 196, 118, 38, C.terracotta, { seed: 9, alpha: 0.3, soft: 0.8 }) +
      paint(50, 262, 110, 38, C.terracotta, { seed: 6, alpha: 0.32, soft: 0.8 }) +
      glow(206, 362, 170, '#fff0b8', 0.95) +
      `<clipPath id="${id}"><rect width="${w}" height="${HORIZON}"/></clipPath>` +
      circle(206, 358, 50, '#fff4cc', `clip-path="url(#${id})"`) +
      hills(
        w,
        HORIZON,
        HORIZON + 5,
        [
          [0, 26],
          [0.13, 42],
          [0.27, 20],
          [0.36, -4],
        ],
        '#b98a7b',
        '#e9b999',
      ) +
      band(w, HORIZON, h - HORIZON, [
        [0, '#e9b58b'],
        [0.14, '#8fb0a8'],
        [0.5, C.steel],
        [1, '#2b4c57'],
      ]) +
      glitter +
      ripples(10, w - 6, HORIZON + 6, h - 8, 5, 60, '#fff', 0.28)
    )
  },
  headland: () =>
    path('M236 458C252 428 262 390 300 374C330 368 352 364 377 358V464C340 470 280 469 236 458Z', C.deep) +
    lighthouse(322, 376, 92) +
    house(360, 368, 0.6) +
    pine(290, 388, 38) +
    pine(276, 398, 28, C.sea2),
  /** Around its own middle. */
  boat: () => foot(0, 12, 38, 0.35) + boat(0, 0, 1.4),
}
export const BOAT_AT = [136, 396]

/** The film's first moment. */
export const sunsetBegins = tag(
  'film',
  (w, h) => sunsetBay.sea(w, h) + sunsetBay.headland() + at(...BOAT_AT, 1, sunsetBay.boat()),
)
