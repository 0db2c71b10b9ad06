// The statistics of a habit: numbers, the picture for friends, and a view with room for a sentence.
import { C, circle, emoji, linear, path, radial, ridge, rng, uid } from './kit.mjs'
import { bird, boat, bush, cloud, flower, grass, house, lighthouse, pine, ripples, sun, tree } from './scenery.mjs'
import { paint } from './water.mjs'

const sky = (w, h, stops) => {
  const [defs, fill] = linear(stops)
  return `${defs}<rect width="${w}" height="${h}" fill="${fill}"/>`
}
const land = (points, foot, from, to) => {
  const [defs, fill] = linear([
    [0, from],
    [1, to],
  ])
  return defs + path(ridge(points, foot), fill)
}
/** Land that ends in a round shore. */
const headland = (outline, from, to) => {
  const [defs, fill] = linear([
    [0, from],
    [1, to],
  ])
  return defs + path(outline, fill)
}
const sea = (w, y, height, stops) => {
  const [defs, fill] = linear(stops)
  return `${defs}<rect y="${y}" width="${w}" height="${height}" fill="${fill}"/>`
}

/** A thing on a dab of paint, in the middle above its number. */
export const numberTile = (thing, color, size) => (w, h) => {
  const [defs, shade] = radial([
    [0, C.cocoa, 0.3],
    [1, C.cocoa, 0],
  ])
  const top = h * 0.52 - size / 2
  return (
    paint(w / 2, h * 0.52, w * 0.36, h * 0.38, color, { seed: thing.length, alpha: 0.95, soft: 0.3, bloom: 2 }) +
    `${defs}<ellipse cx="${w / 2}" cy="${top + size * 0.97}" rx="${size * 0.42}" ry="4" fill="${shade}"/>` +
    emoji(thing, (w - size) / 2, top, size)
  )
}

export const hotAirBalloon = () => {
  const hull = 'M46 2C66 2 75 17 75 32C75 46 60 55 54 65H38C32 55 17 46 17 32C17 17 26 2 46 2Z'
  const id = uid('balloon')
  return `<path d="M38.500 64L41 75M53.500 64L51 75M46 65V75" stroke="${C.cocoa}" stroke-width="1.100" stroke-linecap="round"/>
<path d="${hull}" fill="#fff6ea"/><clipPath id="${id}"><path d="${hull}"/></clipPath><g clip-path="url(#${id})">
<path d="M46 2C25.700 5 17 17 17 32C17 46 32 55 38 65H41.400C37.800 55 29 46 29 32C29 17 34 5 46 2ZM46 2C41.800 5 40 17 40 32C40 46 43 55 44.300 65H47.600C48.800 55 52 46 52 32C52 17 50.200 5 46 2Z" fill="${C.terracotta}"/>
<path d="M46 2C57.900 5 63 17 63 32C63 46 54 55 50.500 65H53.800C59.900 55 75 46 75 32C75 17 66.300 5 46 2Z" fill="${C.damask}"/>
<path d="M56 0H77V67H50C62 49 68 23 56 0Z" fill="${C.cocoa}" opacity=".1"/>
<path d="M17 33C34 40 58 40 75 33V40C58 47 34 47 17 40Z" fill="${C.sea2}"/>
<ellipse cx="31" cy="18" rx="4.500" ry="8" transform="rotate(28 31 18)" fill="#fff" opacity=".45"/></g>
<path d="M38 64h16l-1 3h-14Z" fill="${C.burnt}"/><path d="M39 74h14l-1.200 8.500a2.500 2.500 0 0 1-2.500 2.100h-6.600a2.500 2.500 0 0 1-2.500-2.100Z" fill="${C.brown}"/>
<rect x="38" y="73" width="16" height="2.800" rx="1.400" fill="${C.cocoa}"/>`
}

/** Behind the best streak: the sea stays under its words. */
export const bestStreak = (w, h) => {
  const id = uid('streak')
  return (
    `<clipPath id="${id}"><rect width="${w}" height="${h}" rx="15"/></clipPath><g clip-path="url(#${id})">` +
    sky(w, h, [
      [0, '#fff3e6'],
      [0.55, '#feecc9'],
      [1, '#fde3b4'],
    ]) +
    paint(66, 12, 74, 24, C.tan, { seed: 4, alpha: 0.7 }) +
    paint(290, 22, 62, 26, C.tan, { seed: 9, alpha: 0.6 }) +
    sun(62, 74, 12, C.yellow, 3) +
    cloud(90, 18, 0.46, '#fff', 0.95) +
    land(
      [
        [0, 68],
        [41, 62],
        [83, 74],
        [124, 79],
        [173, 86],
      ],
      87,
      '#e9c6ae',
      '#f7dcc4',
    ) +
    land(
      [
        [207, 86],
        [248, 77],
        [293, 67],
        [345, 71],
      ],
      87,
      '#b5d3cb',
      '#dbe9e0',
    ) +
    sea(w, 82, 40, [
      [0, '#cfe6e0'],
      [1, '#a9d2ca'],
    ]) +
    ripples(68, w - 20, 84, 92, 4, 14, '#fff', 0.8) +
    boat(40, 86, 0.56) +
    '</g>'
  )
}

/** The foot of the picture for friends. It begins in the white of the paper. */
export const shareFoot = (w, h) => {
  const [defs, fade] = linear([
    [0, '#fff', 0],
    [0.45, '#fff'],
  ])
  const id = uid('air')
  return (
    `${defs}<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="${w}" height="${h}"><rect width="${w}" height="${h}" fill="${fade}"/></mask><g mask="url(#${id})">` +
    paint(110, 44, 150, 34, C.egg, { seed: 4, alpha: 0.9, soft: 0.7 }) +
    paint(285, 44, 130, 34, C.tan, { seed: 9, alpha: 0.55, soft: 0.7 }) +
    '</g>' +
    sun(150, 58, 10, C.yellow, 3) +
    land(
      [
        [52, 56],
        [112, 48],
        [180, 58],
        [247, 52],
        [315, 59],
        [w, 53],
      ],
      68,
      '#f3d9c8',
      '#fbeee4',
    ) +
    sea(w, 62, h - 62, [
      [0, '#d7eae6'],
      [1, '#c0ddd7'],
    ]) +
    ripples(70, w, 66, h - 3, 4, 20, '#fff', 0.8) +
    headland(
      'M-6 48C-1 47.800 14 46 24 47C33 48 43 50 52 54C60 57 67 64 74 68C80 72 89 76 92 78C70 83 20 83-6 80Z',
      C.sea2,
      C.sea2,
    ) +
    lighthouse(34, 50, 46) +
    pine(56, 59, 18) +
    pine(12, 52, 20) +
    boat(128, 78, 0.46)
  )
}

/** A lighthouse in the evening. The sky is calm and dark behind a white sentence, also in the strip from 250 to 400. */
export const eveningLight = (w, h) => {
  const lamp = [315, 316]
  const [defs, beam] = linear(
    [
      [0, C.yellow, 0.62],
      [0.5, C.yellow, 0.24],
      [1, C.yellow, 0],
    ],
    ...[1, 1, 0, 0],
  )
  const rays = [
    [34, 196, 0.45],
    [56, 172, 0.4],
    [78, 148, 0.4],
  ].map(
    ([top, bottom, alpha]) =>
      `<path d="M${lamp[0]} ${lamp[1] - 2.5}L-40 ${top}V${bottom}L${lamp[0]} ${lamp[1] + 2.5}Z" fill="${beam}" opacity="${alpha}"/>`,
  )
  return (
    sky(w, h, [
      [0, '#244550'],
      [0.186, '#31545f'],
      [0.341, '#4a6f7b'],
      [0.434, '#7a7f86'],
      [0.509, '#b47f74'],
      [0.571, '#e5906a'],
      [0.621, '#fbc07a'],
    ]) +
    paint(70, 90, 150, 40, C.steel, { seed: 3, alpha: 0.22, soft: 0.8 }) +
    paint(300, 205, 100, 26, '#8f7f84', { seed: 6, alpha: 0.3 }) +
    paint(70, 285, 105, 26, '#d68b78', { seed: 8, alpha: 0.34 }) +
    paint(245, 356, 150, 11, '#ffcf96', { seed: 5, alpha: 0.34 }) +
    stars(w, 250) +
    defs +
    rays.join('') +
    sun(120, 411, 19, '#ffdf9a', 5) +
    land(
      [
        [0, 394],
        [37, 381],
        [90, 399],
        [150, 387],
        [206, 406],
        [255, 418],
      ],
      423,
      '#a9776c',
      '#dca184',
    ) +
    sea(w, 414, h - 413, [
      [0, '#e9a27f'],
      [0.1, '#8f9a97'],
      [0.34, C.steel],
      [0.7, C.blue],
      [1, C.navy],
    ]) +
    ripples(0, w, 426, 600, 7, 46, '#fff', 0.35) +
    ripples(98, 142, 418, 548, 3, 26, C.yellow, 0.8) +
    bird(246, 380, 0.6, '#4d4a50') +
    bird(260, 372, 0.44, '#4d4a50') +
    boat(196, 448, 0.8) +
    `<ellipse cx="318" cy="456" rx="96" ry="7" fill="#ffe6cf" opacity=".22"/>` +
    headland(
      'M225 454C228 450 238 441 246 434C252 427 257 418 266 412C274 405 285 397 296 394C306 390 316 392 330 390C343 387 369 380 377 378V460C337 463 270 462 225 454Z',
      '#3f7d77',
      '#1d4a48',
    ) +
    lighthouse(318, 390, 92) +
    house(358, 383, 0.62) +
    pine(287, 398, 34) +
    pine(265, 415, 25, C.slate) +
    foreground(w, h)
  )
}

/** Between the heights 513 and 633 it leaves the middle to two buttons. */
const foreground = (w, h) =>
  land(
    [
      [-4, 552],
      [60, 560],
      [120, 580],
      [190, 606],
      [260, 628],
      [320, 634],
      [w + 4, 628],
    ],
    h + 4,
    '#2c6b64',
    C.deep,
  ) +
  pine(22, 566, 78) +
  pine(56, 566, 56, C.slate) +
  tree(98, 576, 46, C.faded, C.dusty) +
  bush(24, 624, 0.6, C.dusty, C.burnt) +
  flower(118, 663, 22, '#ffffff') +
  flower(130, 664, 18, C.yellow, C.sandy) +
  grass(150, 664, 0.75) +
  grass(286, 661, 0.6) +
  flower(300, 661, 20) +
  pine(344, 640, 60) +
  pine(368, 640, 44, C.slate)

function stars(w, depth) {
  const random = rng(11)
  return Array.from({ length: 44 }, () => {
    const [x, y, size] = [random() * w, random() ** 1.5 * depth, 0.6 + random() * 0.7]
    return circle(x, y, size, C.egg, `opacity="${(0.9 - y / depth / 1.6).toFixed(2)}"`)
  }).join('')
}
