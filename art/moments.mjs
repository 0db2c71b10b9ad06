// Pictures of single moments: nothing planned yet, the first goal reached, the heads of a habit's sheet.
import { C, at, band, circle, linear, path, radial, ridge, rng, smooth, uid } from './kit.mjs'
import { twig } from './drawings.mjs'
import { person } from './people.mjs'
import { bird, boat, bush, cloud, house, lighthouse, pine, ripples, sun, tree } from './scenery.mjs'
import { hills, peak } from './scenes.mjs'

const STAR =
  'M80.500 48.700L84.600 53.500L90.400 55.900L87.100 61.300L86.600 67.600L80.500 66.100L74.400 67.600L73.900 61.300L70.600 55.900L76.400 53.500Z'
const GOLD = { pale: '#ffeeb4', mid: '#fbd06a', deep: '#eea348', dark: '#d98436' }

/** The dotted rim of a habit's ring. */
const rim = r =>
  circle(r, r, r - 4, 'none', `stroke="${C.peach}" stroke-width="8"`) +
  Array.from({ length: 60 }, (_, i) => {
    const a = (i / 30) * Math.PI
    return circle(r + Math.cos(a) * (r - 4), r + Math.sin(a) * (r - 4), 1.25, '#fff', 'opacity=".95"')
  }).join('')

/** A drop of the water that lets the flower of the pledge grow. */
export function drop() {
  const [def, water] = linear([
    [0, '#9fd0cf'],
    [1, '#4f9aa3'],
  ])
  const glint = 'stroke="#fff" stroke-width="1.6" stroke-linecap="round" opacity=".8"'
  return (
    def +
    path('M8 1C10 6 15 10 15 15A7 7 0 0 1 1 15C1 10 6 6 8 1Z', water) +
    path('M4.200 15.500A4 4 0 0 0 7.400 19', 'none', glint)
  )
}

/** The sea in a disc. Its white sun is the place of a plus, and a caption fits into the sky below it. */
export function addDisc(w) {
  const r = w / 2
  const id = uid('c')
  const [def, glow] = radial([
    [0, C.egg],
    [0.55, C.egg, 0.75],
    [1, C.egg, 0],
  ])
  const land = [
    [0, 10],
    [0.16, 19],
    [0.34, 9],
    [0.5, 13],
    [0.66, 3],
    [0.84, 12],
    [1, 16],
  ]
  const scene =
    band(w, 0, w, [
      [0, C.linen],
      [0.5, '#fff3ea'],
      [0.72, '#fdeccb'],
    ]) +
    def +
    circle(r, 75, 62, glow) +
    circle(r, 75, 31, '#fff', 'opacity=".92"') +
    cloud(44, 104, 0.42, '#fff', 0.9) +
    cloud(192, 86, 0.36, '#fff', 0.9) +
    hills(w, 166, 172, land, '#ecc9b5', '#f9dfcb') +
    band(w, 166, 66, [
      [0, '#a9d3ca'],
      [1, '#6fb0a4'],
    ]) +
    ripples(24, 212, 170, 226, 7, 18, '#fff', 0.78) +
    boat(r, 188, 0.74) +
    `<ellipse cx="${r}" cy="196" rx="24" ry="2.600" fill="#fff" opacity=".55"/>` +
    bird(62, 60, 0.42) +
    bird(74, 54, 0.3)
  return `<clipPath id="${id}">${circle(r, r, r, '#000')}</clipPath><g clip-path="url(#${id})">${scene}</g>${rim(r)}`
}

/** Rays between two twigs, behind something that was won. Made for 160 × 157. */
export function shine() {
  const [d1, glow] = radial([
    [0, C.egg, 0.85],
    [0.38, C.yellow, 0.4],
    [0.72, C.yellow, 0.1],
    [1, C.yellow, 0],
  ])
  const [d2, ray] = radial([
    [0, C.egg, 0.9],
    [0.5, C.egg, 0.5],
    [0.95, C.egg, 0],
  ])
  const rays = Array.from({ length: 12 }, (_, i) => {
    const point = a => `${(Math.cos(a) * 71).toFixed(1)} ${(Math.sin(a) * 71).toFixed(1)}`
    return `M0 0L${point((i / 6) * Math.PI)}L${point((i / 6) * Math.PI + 0.21)}Z`
  })
  return (
    d1 +
    d2 +
    circle(80, 76, 78, glow) +
    at(80, 72, 1, path(rays.join(''), ray)) +
    twig(45, 128, 0.85, -34, '#8fd0bf', '#4fa092', 5) +
    twig(115, 128, 0.85, 34, '#8fd0bf', '#4fa092', 5)
  )
}

/** A golden cup between two twigs, with light around it. It stands on a dark sky. */
export function cup() {
  const [d3, body] = linear(
    [
      [0, GOLD.pale],
      [0.45, GOLD.mid],
      [1, GOLD.deep],
    ],
    0,
    0,
    1,
    0.4,
  )
  const [d4, handle] = linear(
    [
      [0, '#f0a94e'],
      [1, GOLD.dark],
    ],
    0,
    0,
    1,
    0,
  )
  const [d5, wood] = linear(
    [
      [0, '#c07a4c'],
      [1, '#97583a'],
    ],
    0,
    0,
    1,
    0,
  )
  const ear = `fill="none" stroke="${handle}" stroke-width="7.500" stroke-linecap="round"`
  return (
    [d3, d4, d5].join('') +
    shine() +
    `<path d="M52 42H38C34 42 32 45 32 49C33 66 44 76 60 78" ${ear}/><path d="M108 42H122C126 42 128 45 128 49C127 66 116 76 100 78" ${ear}/>` +
    path('M74 92H86C85 104 88 112 94 118H66C72 112 75 104 74 92Z', handle) +
    path('M50 30H110C111 62 103 96 80 98C57 96 49 62 50 30Z', body) +
    path('M97 30H110C111 62 103 96 80 98C94 84 98 58 97 30Z', GOLD.dark, 'opacity=".35"') +
    '<rect x="46" y="25" width="68" height="9" rx="4.500" fill="#ffe9a3"/>' +
    path('M58 42C58 60 62 74 68 82', 'none', 'stroke="#fff8dc" stroke-width="4" stroke-linecap="round" opacity=".8"') +
    path(STAR, '#fff6dc', 'stroke="#fff6dc" stroke-width="3.500" stroke-linejoin="round"') +
    `<rect x="56" y="116" width="48" height="11" rx="4" fill="${GOLD.mid}"/><rect x="45" y="127" width="70" height="19" rx="4" fill="${wood}"/><rect x="68" y="132" width="24" height="8" rx="2.500" fill="${GOLD.mid}"/>`
  )
}

/** A paper lantern that flies. */
function lantern(x, y, size) {
  const [d1, glow] = radial([
    [0, '#ffd27a', 0.85],
    [0.45, '#ff9a3c', 0.28],
    [1, '#ff9a3c', 0],
  ])
  const [d2, light] = linear([
    [0, '#ff8a3a'],
    [0.6, '#ffc45e'],
    [1, '#fff3c8'],
  ])
  const body = path('M-7-9C-6-13 6-13 7-9C9-2 7 6 5 9H-5C-7 6-9-2-7-9Z', light)
  return at(x, y, size, d1 + d2 + circle(0, 0, 30, glow) + body + path('M-4.500 9h9l-1 2.400h-7Z', '#8a3a18'))
}
/** A rocket that has just burst: rings of sparks. */
const firework = (x, y, r, color) =>
  [0.42, 0.72, 1]
    .flatMap((ring, i) =>
      Array.from({ length: 10 + 5 * i }, (_, k) => {
        const a = (k / (10 + 5 * i)) * 2 * Math.PI + i
        return circle(x + Math.cos(a) * r * ring, y + Math.sin(a) * r * ring, 0.8 + i * 0.5, color, 'opacity=".75"')
      }),
    )
    .join('')

/** Friends on the coast at dusk. The app lays a brown tint over it; then white words can be read on its upper part. */
export function goalDusk(w, h) {
  const sea = 486
  const random = rng(9)
  const stars = Array.from({ length: 60 }, () => {
    const [x, y] = [random() * w, random() ** 1.4 * 250]
    return circle(x, y, 0.6 + random() * 1.1, '#fff', `opacity="${(0.75 - y / 400).toFixed(2)}"`)
  })
  const [d1, glow] = radial([
    [0, '#ffe9a3', 0.95],
    [0.4, '#ffc45e', 0.4],
    [1, '#ffc45e', 0],
  ])
  const [d2, beam] = linear(
    [
      [0, '#ffe9a3', 0.75],
      [1, '#ffe9a3', 0],
    ],
    1,
    0,
    0,
    0,
  )
  const [d3, rock] = linear([
    [0, '#125454'],
    [1, '#000d0d'],
  ])
  const cheer = { pose: 'cheer', look: 'laugh' }
  const land = [
    [0, 26],
    [0.13, 40],
    [0.3, 20],
    [0.45, 30],
    [0.62, 6],
    [0.7, -4],
  ]
  return (
    band(w, 0, 490, [
      [0, '#00375a'],
      [0.3, '#31445f'],
      [0.58, '#7d5454'],
      [0.78, '#bd6a49'],
      [0.92, '#fdb158'],
      [1, '#ffd777'],
    ]) +
    stars.join('') +
    firework(92, 34, 21, '#d9eef0') +
    firework(282, 36, 19, '#ffc45e') +
    firework(38, 176, 35, '#ffb04a') +
    firework(336, 166, 33, '#ff8a4a') +
    lantern(34, 262, 0.9) +
    lantern(84, 204, 0.55) +
    lantern(338, 286, 1.05) +
    lantern(290, 232, 0.5) +
    lantern(22, 404, 0.7) +
    lantern(352, 388, 0.55) +
    lantern(62, 446, 0.42) +
    [d1, d2, d3].join('') +
    circle(160, sea, 110, glow) +
    hills(w, sea, 496, land, '#785854', '#da9b65') +
    band(w, sea, h - sea, [
      [0, '#e99b51'],
      [0.1, '#958363'],
      [0.35, '#2d777c'],
      [1, '#002c2e'],
    ]) +
    ripples(0, w, 490, 660, 7, 46, '#ffd9a8', 0.4) +
    ripples(124, 200, 490, 630, 3, 30, '#ffe9a3', 0.85) +
    boat(104, 512, 0.62, '#fff6e4', '#ff8a3a') +
    boat(52, 500, 0.36, '#fff6e4', '#ff8a3a') +
    path('M300 429L60 374V444L300 434Z', beam, 'opacity=".55"') +
    path('M196 564C214 538 226 510 262 503C300 496 340 500 377 492V578C320 590 240 584 196 564Z', rock) +
    lighthouse(304, 502, 88, { stripe: '#ff7a4a' }) +
    house(346, 499, 0.6, '#fff6e4', '#ff7a4a') +
    path(
      'M198 566C240 587 320 592 375 581',
      'none',
      'stroke="#ffe9c8" stroke-width="2.200" stroke-linecap="round" opacity=".55"',
    ) +
    at(226, 532, 0.27, person(cheer)) +
    at(
      249,
      524,
      0.27,
      person({
        ...cheer,
        style: 'short',
        hair: 'black',
        skin: 'dark',
        beard: true,
        top: '#ff9a6a',
        bottom: C.navy,
        skirt: false,
      }),
    ) +
    at(272, 519, 0.26, person({ ...cheer, style: 'bob', hair: 'red', top: '#ffd27a', bottom: '#2fb3a2' }))
  )
}

// The heads of a habit's sheet: sky alone behind the title, and a deep green at the lower left for a white line.

export function headRoad(w, h) {
  const edge = [
    [
      [337, 202],
      [339, 186],
      [349, 174],
      [348, 169],
      [332, 161],
      [306, 156],
      [224, 150],
      [219, 147],
      [227, 142],
    ],
    [
      [225, 142],
      [210, 146],
      [209, 150],
      [235, 157],
      [292, 162],
      [311, 169],
      [295, 176],
      [287, 180],
      [263, 198],
    ],
  ]
  const way = `${smooth(edge[0], false)}L${smooth(edge[1], false).slice(1)}Z`
  const middle = [
    [300, 200],
    [311, 185],
    [330, 171],
    [323, 165],
    [296, 158],
    [228, 153],
    [215, 149],
  ]
  const meadow = [
    [-2, 150],
    [70, 141],
    [160, 147],
    [250, 140],
    [377, 150],
  ]
  const [def, green] = linear([
    [0, '#4a978c'],
    [0.42, C.green],
    [1, C.spruce],
  ])
  const far = [
    [0, 10],
    [0.18, 15],
    [0.4, 6],
    [0.6, 9],
    [0.82, 16],
    [1, 9],
  ]
  const pines = [
    [18, 156, 30],
    [38, 152, 22],
    [356, 168, 42],
    [374, 160, 34],
    [150, 151, 15],
    [160, 152, 11],
  ]
  return (
    band(w, 0, 140, [
      [0, '#dcecea'],
      [0.55, '#f3efe8'],
      [1, C.linen],
    ]) +
    sun(268, 116, 13, C.yellow, 3) +
    peak(92, 134, 44, 26, C.cloudy, C.dull) +
    peak(322, 136, 48, 28, C.cloudy, C.dull) +
    peak(196, 136, 66, 42, C.teal, C.steel) +
    hills(w, 136, h, far, '#8fc0b5', C.teal) +
    def +
    path(ridge(meadow, h + 2), green) +
    path(way, C.linen) +
    path(
      smooth(middle, false),
      'none',
      `stroke="${C.sandy}" stroke-width="1.700" stroke-dasharray="6 6" stroke-linecap="round"`,
    ) +
    pines.map(([x, y, size], i) => pine(x, y, size, i % 2 ? C.sea2 : C.sea)).join('') +
    tree(246, 187, 32, C.faded, C.dusty) +
    bush(232, 189, 0.32, C.sandy, C.dusty)
  )
}

export function headDusk(w) {
  const sea = 124
  const land = [
    [0, 10],
    [0.14, 17],
    [0.3, 8],
    [0.43, 11],
    [0.56, 0],
  ]
  const [def, rock] = linear([
    [0, C.sea],
    [1, C.deep],
  ])
  return (
    band(w, 0, sea + 2, [
      [0, '#fbe0cf'],
      [0.5, '#fdebc9'],
      [1, '#fbd587'],
    ]) +
    sun(206, 121, 15, '#ffe9a3', 3) +
    hills(w, sea, 130, land, '#c9a392', '#e9c9ae') +
    band(w, sea, 72, [
      [0, '#7fb5aa'],
      [0.35, C.sea2],
      [0.75, C.green],
      [1, C.spruce],
    ]) +
    ripples(0, w, 128, 152, 7, 14, '#fff', 0.36) +
    ripples(165, 262, 128, 192, 11, 16, '#fff', 0.36) +
    ripples(184, 228, 130, 178, 3, 16, '#ffe9a3', 0.9) +
    boat(140, 145, 0.5) +
    def +
    path('M262 197C266 172 276 154 300 150C326 146 350 148 377 143V197Z', rock) +
    lighthouse(330, 150, 54) +
    house(359, 148, 0.42) +
    pine(303, 152, 20) +
    pine(293, 156, 14)
  )
}
