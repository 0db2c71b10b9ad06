// Pictures of Discover. Each has one light, where the eye goes first, and one small thing to smile at.
import { C, at, band, circle, emoji, linear, path, radial, rng, uid } from './kit.mjs'
import { tag } from './icons.mjs'
import { person } from './people.mjs'
import { hills, still } from './scenes.mjs'
import { bird, boat, cloud, house, lighthouse, pine, ripples } from './scenery.mjs'
import { paint } from './water.mjs'

/**
 * strong is the opacity in the middle. It is halved at 45 percent of the radius and gone at the
 * rim: 0.9, 0.45, 0.
 */
const glow = (x, y, r, color, strong = 0.9) => {
  const [def, fill] = radial([
    [0, color, strong],
    [0.45, color, strong / 2],
    [1, color, 0],
  ])
  return def + circle(x, y, r, fill)
}
/**
 * Without fill="none" an open curve would be filled with black. more takes further attributes as
 * they are to be written.
 */
const line = (d, color, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" ${more}/>`
/** Evening paint in a sky. */
const dabs = (w, h, a, b) =>
  paint(w * 0.2, h * 0.15, w * 0.38, h * 0.2, C.sandy, { seed: 4, alpha: a, soft: 0.8 }) +
  paint(w * 0.86, h * 0.28, w * 0.3, h * 0.16, C.terracotta, { seed: 9, alpha: b, soft: 0.8 })
/**
 * A row is x, y and width. The radius is half the height of 3, which makes the ends round.
 */
const bars = rows =>
  rows
    .map(([x, y, w]) => `<rect x="${x}" y="${y}" width="${w}" height="3" rx="1.5" fill="#fdeaa8" opacity=".85"/>`)
    .join('')

/** The sun goes down with headphones on. */
export const listeningSun = tag('sun with headphones', (w, h) => {
  const id = uid('c')
  const [def, face] = linear([
    [0, '#fff0b4'],
    [1, '#fbd774'],
  ])
  // shade moves the dark half of the pad, which is 18 wide: 0 darkens the left half, 9 the right
  // one, so both ears are dark on the outside. The pads start at 126.5 and 230.5, equally far from
  // the sun's middle at 187.5.
  const ear = (x, shade) =>
    `<rect x="${x}" y="90" width="18" height="36" rx="9" fill="${C.sea}"/>` +
    `<rect x="${x + shade}" y="90" width="9" height="36" rx="5" fill="${C.spruce}" opacity=".4"/>`
  // The disc reaches down to 156 and is cut at 124 by the clip below, which makes the sun sink
  // into the sea. The pads come last, because they cover the ends of the headband.
  const sun =
    circle(187.5, 106, 50, face) +
    line('M164.5 100c4 6 12 6 16 0M194.5 100c4 6 12 6 16 0', C.cocoa, 3) +
    line('M180.5 113c4 5 10 5 14 0', C.cocoa, 2.8) +
    circle(158.5, 112, 6, C.sandy, 'opacity=".5"') +
    circle(216.5, 112, 6, C.sandy, 'opacity=".5"') +
    line('M134.5 104a53 53 0 0 1 106 0', C.blue, 7) +
    line('M139.5 84a53 53 0 0 1 40-32', '#fff', 2, 'opacity=".25"') +
    ear(126.5, 0) +
    ear(230.5, 9)
  // Pairs of a share of the width and a height. The same points are used again as 1 - x for the
  // right side, so the hills end at 0.36 and begin again at 0.64, leaving the middle free for the
  // sun.
  const far = [
    [0, 18],
    [0.12, 28],
    [0.28, 12],
    [0.36, 0],
  ]
  // The water is painted after hills and sun and covers their lower edges. The bars of light lie
  // on top of it, each centred below the sun: 129.5 + 116 / 2 and 165.5 + 44 / 2 are both 187.5.
  return (
    def +
    band(w, 0, h, [
      [0, '#f9d3bd'],
      [0.7, C.egg],
      [1, C.yellow],
    ]) +
    dabs(w, h, 0.34, 0.2) +
    glow(187.5, 114, 150, '#fff6cf') +
    cloud(70, 78, 0.6) +
    cloud(316, 62, 0.7) +
    bird(110, 44, 0.5) +
    bird(124, 38, 0.36) +
    hills(w, 128, 130, far, C.salmon, C.linen) +
    hills(
      w,
      128,
      130,
      far.map(([x, y]) => [1 - x, y]),
      C.salmon,
      C.linen,
    ) +
    `<clipPath id="${id}"><rect width="${w}" height="124"/></clipPath><g clip-path="url(#${id})">${sun}</g>` +
    band(w, 124, h - 124, [
      [0, C.cloudy],
      [1, '#69a79b'],
    ]) +
    ripples(20, w - 10, 128, h - 6, 7, 26) +
    bars([
      [129.5, 128, 116],
      [143.5, 136, 88],
      [137.5, 144, 100],
      [157.5, 153, 60],
      [165.5, 162, 44],
    ]) +
    boat(300, 140, 0.5)
  )
})

/**
 * Drawn for a width of 375, with its right side 2 outside. Its tip at 244, 118 is where the last
 * stepping stone, at 238 with a radius of 5.5, almost touches land.
 */
const COAST = 'M244 118C258 104 268 90 300 85C330 81 352 78 377 72V124C340 130 280 130 244 118Z'
/** Across the bay to the lighthouse, from stone to stone. */
export const steppingStones = tag('stones across a bay', (w, h) => {
  // All measures are multiples of r, so near and far stones have one shape. The pale ring of water
  // comes first, then the body, then the light top that covers the upper part of the body.
  const stone = (x, y, r) =>
    `<ellipse cx="${x}" cy="${y + r * 0.18}" rx="${r * 1.25}" ry="${r * 0.36}" fill="#fff" opacity=".5"/>` +
    path(
      `M${x - r} ${y + r * 0.1}C${x - r * 1.02} ${y - r * 0.46} ${x - r / 2} ${y - r * 0.58} ${x} ${y - r * 0.56}C${x + r * 0.6} ${y - r * 0.58} ${x + r * 1.05} ${y - r * 0.36} ${x + r} ${y + r * 0.1}C${x + r / 2} ${y + r * 0.34} ${x - r / 2} ${y + r * 0.34} ${x - r} ${y + r * 0.1}Z`,
      '#b79887',
    ) +
    `<ellipse cx="${x - r * 0.06}" cy="${y - r * 0.26}" rx="${r * 0.86}" ry="${r * 0.28}" fill="${C.linen}"/>`
  // x, y and radius, from the nearest stone to the farthest. The radius shrinks from 19 to 5.5
  // while y rises towards the horizon, which gives the depth.
  const way = [
    [112, 160, 19],
    [146, 143.3, 14.5],
    [176, 131.8, 11.5],
    [201, 123.9, 9],
    [222, 118.6, 7],
    [238, 114.9, 5.5],
  ]
  // The sky ends at 86 and the water starts at 84, so no seam shows. Sun, glow and yellow ripples
  // share the middle x 196. The figure stands on the second stone: the middle of its top is at
  // 143.3 - 14.5 * 0.26, about 139.5. Move the stone and the figure has to follow.
  return (
    band(w, 0, 86, [
      [0, '#f8d6c3'],
      [0.75, C.egg],
      [1, C.yellow],
    ]) +
    dabs(w, h * 0.8, 0.34, 0.18) +
    glow(196, 82, 110, '#fff6cf', 0.95) +
    circle(196, 78, 20, '#fff2bd') +
    cloud(118, 40, 0.6) +
    bird(232, 30, 0.5) +
    bird(245, 24, 0.36) +
    hills(
      w,
      84,
      86,
      [
        [0, 14],
        [0.12, 26],
        [0.3, 10],
        [0.48, 18],
        [0.62, 2],
      ],
      C.salmon,
      C.linen,
    ) +
    band(w, 84, h - 84, [
      [0, C.cloudy],
      [1, '#3f8f85'],
    ]) +
    ripples(10, w - 10, 90, h - 6, 5, 26) +
    ripples(166, 226, 92, 150, 8, 14, C.yellow, 0.85) +
    path(COAST, C.sea) +
    lighthouse(318, 88, 68) +
    house(352, 82, 0.52) +
    pine(290, 96, 28) +
    way.map(([x, y, r]) => stone(x, y, r)).join('') +
    at(
      146,
      139.5,
      0.3,
      person({ hair: 'black', style: 'curly', skin: 'dark', top: C.gold, skirt: false, pose: 'cheer' }),
    )
  )
})

/** A diary that smiles back. */
export const smilingDiary = tag('smiling diary', (w, h) => {
  // Drawn around a spine at x 182, in the order shadow, cover, pages, shade, lines, face, feather.
  // The shade on the right page repeats the right half of the pages' outline, so a change to one
  // belongs in the other too.
  const book =
    `<ellipse cx="182" cy="121" rx="62" ry="6" fill="${C.cocoa}" opacity=".22"/>` +
    path(
      'M120 46C142 38 164 40 182 50 200 40 222 38 244 46V116C222 109 200 111 182 121 164 111 142 109 120 116Z',
      '#d26c34',
    ) +
    path(
      'M125 42C145 35 166 37 182 47 198 37 219 35 239 42V110C219 103 198 105 182 115 166 105 145 103 125 110Z',
      '#fffaf8',
    ) +
    path('M182 47C198 37 219 35 239 42V110C219 103 198 105 182 115Z', C.tan, 'opacity=".55"') +
    line('M136 56c12-3 24-2 35 3M136 68c12-3 24-2 35 3M136 80c12-3 24-2 35 3M136 92c8-2 15-2 22 0', '#ddbba8', 2.2) +
    at(
      200,
      78,
      1,
      line('M0 0c5 8 17 8 22 0', '#d26c34', 3.2) + circle(3, -12, 2.6, '#d26c34') + circle(19, -12, 2.6, '#d26c34'),
      -4,
    ) +
    emoji('feather', 228, 22, 66, 'app', 8)
  return still(w, h, { tone: 'rose', seed: 16 }) + at(50, 13, 0.87, book)
})

/** A saying over a bay at night, lit by its lighthouse. The upper strip stays free. */
export const nightSaying = lines =>
  tag('lighthouse at night + text', (w, h) => {
    // Started anew with the same seed for each picture, so all sayings get the same stars. As the
    // numbers are used in order, another draw would shift the stars that follow.
    const r = rng(11)
    const stars = Array.from({ length: 44 }, () =>
      circle(r() * w, r() * h * 0.58, 0.5 + r() * 0.9, C.egg, `opacity="${(0.3 + r() * 0.6).toFixed(2)}"`),
    ).join('')
    // Lines stand 29 apart: the first at 78, the third at 136, a fifth at 194 would already lie on
    // the water. Nothing is wrapped or escaped here, so the caller splits the saying and passes
    // words that are valid in markup.
    const text = (words, i) =>
      `<text x="${w / 2}" y="${78 + i * 29}" font-family="Open Sans" font-weight="600" font-size="21" fill="#fff" text-anchor="middle">${words}</text>`
    // The words come last and so stay readable above the lighthouse and its beam. map hands text
    // the index of the line as i.
    return (
      band(w, 0, h, [
        [0, '#24434d'],
        [0.6, C.blue],
        [1, C.steel],
      ]) +
      paint(w * 0.25, h * 0.2, w * 0.36, h * 0.2, C.teal, { seed: 4, alpha: 0.2, soft: 0.8 }) +
      paint(w * 0.88, h * 0.5, w * 0.3, h * 0.2, C.steel, { seed: 9, alpha: 0.35, soft: 0.8 }) +
      stars +
      hills(
        w,
        168,
        172,
        [
          [0, 12],
          [0.14, 20],
          [0.32, 8],
          [0.5, 14],
          [0.68, -2],
        ],
        '#456f7b',
        '#5c8894',
      ) +
      band(w, 168, h - 168, [
        [0, C.blue],
        [1, '#203c44'],
      ]) +
      ripples(10, w - 10, 172, h - 6, 7, 26, '#fff', 0.25) +
      ripples(118, 226, 180, h - 6, 8, 14, C.yellow, 0.66) +
      boat(96, 182, 0.42) +
      path('M214 225C226 198 246 174 284 169C312 166 332 162 347 160V227H214Z', C.deep) +
      lighthouse(296, 171, 56, { beam: 420 }) +
      house(328, 166, 0.42) +
      pine(274, 178, 22) +
      lines.map(text).join('')
    )
  })

/** A bookmark has grown on a branch. */
export const bookmarkBranch = tag('branch with a bookmark', (w, h) => {
  // The leaf grows from 0, 0 up to its tip at -long and is then turned around its foot. The dark
  // half repeats the right curve and closes straight down the middle. long must be positive,
  // because the minus signs in the path also separate the numbers: 34 gives C11-8.5 11-25.5 0-34.
  const leaf = (x, y, turn, long, color, dark) =>
    at(
      x,
      y,
      1,
      path(`M0 0C11-${long / 4} 11-${long * 0.75} 0-${long}C-11-${long * 0.75}-11-${long / 4} 0 0Z`, color) +
        path(`M0 0C11-${long / 4} 11-${long * 0.75} 0-${long}Z`, dark, 'opacity=".55"'),
      turn,
    )
  // x, y, turn and length. Small turns let these leaves point upwards.
  const above = [
    [34, 73, -22, 34],
    [60, 61, -12, 36],
    [122, 22, 38, 30],
    [104, 33, -14, 28],
    [150, 42, 6, 34],
    [178, 32, 18, 32],
    [196, 20, 30, 26],
  ]
  // Turns of 140 to 158 let these leaves hang down, so they need a place on the underside of the
  // branch.
  const below = [
    [44, 69, 158, 32],
    [72, 57, 150, 30],
    [164, 38, 148, 34],
    [188, 26, 140, 26],
  ]
  // The origin is the middle of the upper edge, where the thread meets it. The notch goes up to 46
  // between two points that end near 54.
  const mark =
    path('M-13 4a4 4 0 0 1 4-4h18a4 4 0 0 1 4 4v48c0 2-2 3-4 2L0 46-9 54c-2 1-4 0-4-2Z', '#ee8f61') +
    path('M2 0h7a4 4 0 0 1 4 4v48c0 2-2 3-4 2L2 47.500Z', '#e2651f', 'opacity=".3"') +
    circle(0, 8, 2.4, '#fffaf8')
  // The branch is drawn before the leaves, so they cover it where they grow. The thread runs from
  // 47 to 58 at x 114, and the bookmark hangs from exactly that end, turned by 4.
  return (
    paint(w * 0.48, h * 0.5, w * 0.32, h * 0.32, C.tan, { seed: 3, alpha: 0.8, soft: 0.5 }) +
    paint(w * 0.68, h * 0.4, w * 0.17, h * 0.19, C.silver, { seed: 6, alpha: 0.75, soft: 0.5 }) +
    paint(w * 0.3, h * 0.66, w * 0.15, h * 0.15, C.yellow, { seed: 8, alpha: 0.5, soft: 0.5 }) +
    at(
      25,
      33,
      0.91,
      line('M8 84C44 70 78 50 112 47c30-3 58-8 90-30', C.cocoa, 4.5) +
        line('M86 53C96 38 106 30 122 22', C.cocoa, 3) +
        above.map(([x, y, turn, long]) => leaf(x, y, turn, long, C.teal, C.sea)).join('') +
        below.map(([x, y, turn, long]) => leaf(x, y, turn, long, '#3f8f85', C.spruce)).join('') +
        line('M114 47v11', C.cocoa, 2.4) +
        at(114, 58, 1, mark, 4),
    )
  )
})
