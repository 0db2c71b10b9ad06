// Pictures of the journal: a book at sea, a calm day, the harbour at dusk, and paint in the colours of the moods.
import { C, at, blur, circle, linear, path, radial, ridge, uid } from './kit.mjs'
import { bird, boat, cloud, house, lighthouse, pine, ripples, sun } from './scenery.mjs'
import { paint } from './water.mjs'

const fill = (stops, draw, ...way) => {
  const [def, color] = linear(stops, ...way)
  return def + draw(color)
}
const lines = (color, width, opacity, d) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" opacity="${opacity}"/>`

/** Written lines of an open page, from its outer edge to the fold. */
const written = [0, 6.4, 12.8].flatMap(y => [
  lines(C.salmon, 1.2, 0.8, `M46 ${140 + y}C70 ${135.5 + y} 94 ${137.5 + y} 113 ${146 + y}`),
  lines(C.salmon, 1.2, 0.8, `M204 ${140 + y}C180 ${135.5 + y} 156 ${137.5 + y} 137 ${146 + y}`),
])

/** From an open book a boat sets sail. */
export const openBook = () =>
  paint(108, 76, 96, 62, C.tan, { seed: 5, alpha: 0.6, layers: 9 }) +
  paint(182, 84, 56, 58, C.silver, { seed: 8, alpha: 0.6, layers: 9 }) +
  paint(48, 124, 38, 36, C.yellow, { seed: 3, alpha: 0.5, layers: 8 }) +
  blur(`<ellipse cx="125" cy="173" rx="93" ry="6" fill="${C.cocoa}" opacity=".3"/>`, 3.6, 2) +
  sun(160, 74, 17, C.yellow, 2.4) +
  cloud(66, 52, 0.42, '#fff', 0.95) +
  bird(96, 64, 0.5) +
  bird(108, 58, 0.36) +
  path(
    'M26 134C60 126 100 128 125 142C150 128 190 126 224 134V170C190 164 150 166 129 178H121C100 166 60 164 26 170Z',
    C.sea,
  ) +
  path('M125 142C150 128 190 126 224 134V170C190 164 150 166 129 178H125Z', C.spruce, 'opacity=".28"') +
  path(
    'M33 130C64 122 102 125 125 139C148 125 186 122 217 130V164C186 158 148 160 125 173C102 160 64 158 33 164Z',
    '#e6d2c4',
  ) +
  fill(
    [
      [0, '#fffdfb'],
      [0.8, '#fbeee6'],
      [1, '#eedccf'],
    ],
    page => path('M36 126C66 118 102 122 125 136V169C102 156 66 154 36 160Z', page),
    ...[0, 0, 1, 0],
  ) +
  fill(
    [
      [0, '#ecd9cc'],
      [0.14, '#fffaf6'],
      [1, '#fffdfb'],
    ],
    page => path('M214 126C184 118 148 122 125 136V169C148 156 184 154 214 160Z', page),
    ...[0, 0, 1, 0],
  ) +
  written.join('') +
  fill(
    [
      [0, C.cloudy],
      [1, C.teal],
    ],
    sea =>
      path(
        'M44 124C54 108 68 116 82 110S106 98 124 106S152 112 166 104S194 108 206 124C180 118 148 121 125 135C102 121 70 118 44 124Z',
        sea,
      ),
  ) +
  boat(128, 111, 1.12) +
  fill(
    [
      [0, C.teal],
      [1, C.sea2],
    ],
    sea =>
      path(
        'M50 124C64 114 76 122 92 118S114 112 130 118S156 124 172 116S192 116 200 123.500C176 118.500 148 121.500 125 135C102 121.500 74 118.500 50 124Z',
        sea,
      ),
  ) +
  lines('#fff', 1.4, 0.75, 'M84 121c5-2 8-2 12-1M150 122c5-.500 9-2 13-3.500M112 126c5 1 9 1 13 0')

/** The dotted way from the words to the button. */
export const route = () =>
  `<path d="M8 4C0 34 14 62 44 62S78 34 62 26 28 48 44 74s34 38 62 40" fill="none" stroke="${C.dusty}" stroke-width="2.400" stroke-linecap="round" stroke-dasharray="0 7.400"/>`

/** A boat with hanging sails: a day without wind is nobody's fault. */
export const calm = () =>
  paint(78, 50, 68, 42, C.tan, { seed: 5, alpha: 0.62, layers: 9 }) +
  paint(138, 50, 34, 34, C.yellow, { seed: 9, alpha: 0.5, layers: 8 }) +
  sun(136, 40, 11, C.yellow, 2.2) +
  cloud(46, 42, 0.44, '#fff', 1) +
  cloud(150, 50, 0.3, '#fff', 1) +
  fill(
    [
      [0, C.cloudy],
      [1, C.teal],
    ],
    sea => path('M14 80C40 76 68 78 92 78s50-2 74 2c4 8-12 17-32 20-26 4-54 4-80 0-22-3-42-12-40-20Z', sea),
  ) +
  at(
    92,
    80,
    1.34,
    lines(C.cocoa, 2, 1, 'M0-46v40') +
      path('M1.500-44C5-38 6-32 12-27 10-21 16-17 14-9H1.500Z', '#fffaf8') +
      path('M1.500-44C5-38 6-32 12-27 7-24 6-16 8-9H1.500Z', C.salmon, 'opacity=".35"') +
      path('M-1.500-39c-3 7-4 12-10 16 2 5-3 9-2 14h12Z', C.faded, 'opacity=".75"') +
      path('M-24-5h48C21 5 14 9 8 9H-8c-7 0-13-4-16-14Z', C.dusty) +
      path('M0-5h24C21 5 14 9 8 9H-1c4-4 3-9 1-14Z', C.burnt, 'opacity=".35"'),
  ) +
  lines('#fff', 1.6, 0.8, 'M28 87h16M58 96h26M112 95h12M134 86h16')

/** The day comes into harbour. Above it dissolves into the paper, below there is open water for a button. */
export function duskHarbour(w, h) {
  const far = [
    [0, 77],
    [49, 63],
    [109, 81],
    [169, 73],
    [225, 94],
    [262, 103],
  ]
  const land = [
    [236, 189],
    [253, 145],
    [270, 124],
    [300, 108],
    [330, 106],
    [377, 96],
  ]
  return dissolve(
    ...[w, h, 70],
    paint(190, 70, 230, 62, C.tan, { seed: 6, alpha: 0.55 }) +
      paint(70, 76, 110, 44, C.sandy, { seed: 12, alpha: 0.16 }) +
      paint(312, 70, 104, 62, C.yellow, { seed: 4, alpha: 0.4 }) +
      sun(225, 93, 15, C.egg, 3.6) +
      bird(124, 49, 0.55) +
      bird(139, 43, 0.4) +
      fill(
        [
          [0, C.mushroom],
          [1, C.linen],
        ],
        hills => path(ridge(far, 107), hills),
      ) +
      fill(
        [
          [0, C.cloudy],
          [1, C.dull],
        ],
        sea => `<rect y="99" width="${w}" height="${h - 98}" fill="${sea}"/>`,
      ) +
      ripples(8, w - 8, 104, h - 4, 7, 84) +
      ripples(200, 250, 112, 250, 3, 12, C.yellow, 0.8) +
      boat(157.5, 119, 0.5) +
      `<ellipse cx="315" cy="190" rx="88" ry="9" fill="#fff" opacity=".5"/>` +
      fill(
        [
          [0, C.sea2],
          [1, C.sea],
        ],
        hill => path(ridge(land, 195), hill),
      ) +
      lighthouse(322.5, 109, 66) +
      house(358, 107, 0.5) +
      pine(294, 114, 24) +
      pine(277, 123, 18),
  )
}

/** Shows a drawing whole only from `depth` on; above it dissolves. */
function dissolve(w, h, depth, drawing) {
  const id = uid('m')
  const [def, shade] = linear([
    [0, '#fff', 0],
    [1, '#fff'],
  ])
  return `${def}<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="${w}" height="${h}"><rect width="${w}" height="${depth}" fill="${shade}"/><rect y="${depth}" width="${w}" height="${h - depth}" fill="#fff"/></mask><g mask="url(#${id})">${drawing}</g>`
}

/** Paint behind the upper end of an entry, in the colour of its mood. */
export const moodPaint = (color, light) => (w, h) =>
  dissolve(
    ...[w, h, 26],
    paint(292, 18, 112, 98, color, { seed: 11, alpha: 0.3, soft: 0.6, layers: 7, bloom: 1 }) +
      paint(46, 6, 74, 48, light, { seed: 5, alpha: 0.4, soft: 0.7, layers: 6, bloom: 0 }),
  )

export const MOODS = [
  [C.steel, C.hit],
  [C.teal, C.silver],
  [C.gold, C.yellow],
  [C.sandy, '#fbc593'],
  [C.burnt, C.sandy],
]

/** The glow of a chosen face; the app gives it its colour. */
export function glow(w) {
  const [def, light] = radial([
    [0.4, '#fff', 0.33],
    [1, '#fff', 0],
  ])
  return def + circle(w / 2, w / 2, w / 2, light)
}

/** Bits of paper around a title, none behind its letters. */
export const cheer = () =>
  [
    [26, 62, 'dot', C.sandy, 2.7],
    [46, 98, 'strip', C.gold, 68],
    [18, 126, 'curl', C.teal, 160],
    [72, 44, 'dot', C.terracotta, 3.5],
    [108, 28, 'strip', C.silver, 139],
    [146, 44, 'curl', C.steel, 61],
    [186, 24, 'dot', C.sandy, 3],
    [226, 42, 'strip', C.gold, 164],
    [264, 26, 'curl', C.teal, 99],
    [300, 48, 'dot', C.terracotta, 3.4],
    [336, 70, 'strip', C.silver, 41],
    [358, 102, 'curl', C.steel, 83],
    [332, 126, 'dot', C.sandy, 2.1],
    [354, 146, 'strip', C.gold, 161],
    [52, 22, 'curl', C.teal, 106],
    [22, 24, 'dot', C.terracotta, 2.3],
  ]
    .map(([x, y, kind, color, turn]) =>
      kind === 'dot'
        ? circle(x, y, turn, color)
        : kind === 'strip'
          ? at(x, y, 1, `<rect x="-3.700" y="-1.800" width="7.400" height="3.600" rx="1" fill="${color}"/>`, turn)
          : at(x, y, 1, lines(color, 1.6, 1, 'M-5.300 0c2.600-4.500 3.400 4.500 5.300 0s3-3.800 4.900 0'), turn),
    )
    .join('')
