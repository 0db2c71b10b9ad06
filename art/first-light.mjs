// The bay where the lighthouse is lit: the animation from night to morning, and the picture that follows it.
import { Resvg } from '@resvg/resvg-js'
import sharp from 'sharp'
import { C, at, band, blur, circle, linear, mix, path, radial, resetIds, rng, smooth } from './kit.mjs'
import { eased, movie, pop } from './motion.mjs'
import { person } from './people.mjs'
import { svg } from './render.mjs'
import { bird, boat, bush, cloud, flower, grass, house, lighthouse, pine, ripples, sun } from './scenery.mjs'
import { hills } from './scenes.mjs'
import { paint } from './water.mjs'

/** As high as the longest phones. The lower part is cut off on others. */
const [WIDTH, HEIGHT] = [375, 880]
/**
 * The sky is painted 4 further down and the sea over it, so no gap shows between them.
 */
const HORIZON = 286
/**
 * In units of the picture; the film doubles them to 540, 298. The x also places the lighthouse,
 * but tower(), the path and the friends have their own fixed numbers and would stay behind if it
 * changed.
 */
const LAMP = [270, 149]
/**
 * Used twice: a small house is drawn 4 below each point, and in the film a spark lights up on the
 * point itself, at twice its numbers.
 */
const WINDOWS = [
  [22, 281],
  [47, 275],
  [61, 279],
  [96, 281],
  [118, 277],
]

/**
 * x, y and what differs from person's own defaults. Later friends stand in front of earlier ones.
 */
const FRIENDS = [
  [186, 318, { style: 'short', hair: 'black', skin: 'dark', beard: true, top: C.sandy, bottom: C.blue, skirt: false }],
  [207, 311, {}],
  [228, 306, { style: 'bob', hair: 'red', top: C.yellow, bottom: C.steel }],
]

/** Hills and sea. */
const distance = (hill, mist, sea, shine) =>
  hills(
    WIDTH,
    HORIZON,
    HORIZON + 6,
    [
      [0, 20],
      [0.13, 34],
      [0.28, 18],
      [0.42, 27],
      [0.6, 8],
      [0.75, -4],
    ],
    hill,
    mist,
  ) +
  band(WIDTH, HORIZON, HEIGHT - HORIZON, sea) +
  ripples(0, 200, HORIZON + 4, 560, 7, 60, '#fff', 0.36) +
  ripples(150, WIDTH, 410, 640, 9, 40, '#fff', 0.32) +
  ripples(54, 102, HORIZON + 3, 378, 3, 24, shine, 0.9) +
  ripples(54, 112, 468, 530, 5, 20, shine, 0.9)

/** Everything on land and the boat. */
function things(pose, lit) {
  // Night and morning both take land and boat from this function, so nothing jumps when one
  // picture fades into the other. Colors have to be written as hex with three or six digits:
  // night() finds them by that form, and any other notation would stay bright in the dark.
  const [d1, rock] = linear([
    [0, C.teal],
    [0.3, C.sea2],
    [1, C.green],
  ])
  const [d2, meadow] = linear([
    [0, C.sea2],
    [0.3, C.green],
    [1, C.spruce],
  ])
  const [d3, near] = linear([
    [0, '#0f6a5f'],
    [1, '#0a4a44'],
  ])
  // The path below closes this line by hand and ends at 132 396, the first point here. Change both
  // together.
  const cape = [
    [132, 396],
    [142, 362],
    [160, 334],
    [196, 312],
    [240, 303],
    [300, 301],
    [378, 292],
  ]
  // The first and last x return in the corners -4 and 379 that close the shape at 884. All of this
  // lies outside the picture, so only the upper edge is seen. The near hill below works the same
  // way.
  const shore = [
    [-4, 528],
    [50, 530],
    [120, 552],
    [200, 596],
    [290, 622],
    [379, 612],
  ]
  const hill = [
    [-4, 728],
    [70, 716],
    [160, 690],
    [260, 664],
    [379, 672],
  ]
  // From far to near, since later parts cover earlier ones. tower() has to follow the lighthouse,
  // because it adds details on top of it.
  return (
    WINDOWS.map(([x, y]) => house(x, y + 4, 0.2)).join('') +
    d1 +
    `<ellipse cx="262" cy="397" rx="138" ry="9" fill="#ffffff" opacity=".4"/>` +
    path(`${smooth(cape, false)}L378 398C330 408 180 408 132 396Z`, rock) +
    path(
      'M378 330C330 332 296 346 276 372C262 390 246 402 222 405C290 408 340 404 378 398Z',
      C.spruce,
      'opacity=".3"',
    ) +
    path(
      'M259 302C252 318 226 332 216 350C207 366 208 386 201 405L212 405C219 388 220 370 229 354C243 334 274 322 281 302Z',
      C.linen,
      'opacity=".85"',
    ) +
    path('M196 402h22v4h-22ZM199 402h2.500v20h-2.500ZM212 402h2.500v20h-2.500ZM194 414h26v3h-26Z', C.cocoa) +
    house(334, 299, 0.86) +
    pine(364, 300, 44) +
    at(LAMP[0], 302, 1.89, lighthouse(0, 0, 100, { lit })) +
    tower() +
    bush(304, 305, 0.34, C.sandy, C.dusty) +
    FRIENDS.map(([x, y, look]) =>
      at(x, y, 0.24, person({ pose, look: pose === 'cheer' ? 'laugh' : 'smile', ...look })),
    ).join('') +
    `<ellipse cx="84" cy="463" rx="36" ry="2.800" fill="#fff" opacity=".45"/>` +
    boat(84, 451, 1.15) +
    d2 +
    path(`${smooth(shore, false)}L379 884L-4 884Z`, meadow) +
    path(smooth(shore, false), 'none', `stroke="${C.linen}" stroke-width="2.400" opacity=".5"`) +
    pine(20, 546, 96) +
    pine(56, 552, 66, C.sea2) +
    bush(98, 556, 0.62, C.sandy, C.dusty) +
    grass(136, 578, 0.9, C.teal) +
    flower(156, 594, 28, '#fffaf8') +
    flower(176, 604, 22, C.yellow, C.dusty) +
    flower(38, 598, 26, C.sandy) +
    flower(56, 608, 32, '#fffaf8') +
    grass(78, 612, 0.8, C.teal) +
    flower(120, 640, 26, C.yellow, C.dusty) +
    d3 +
    path(`${smooth(hill, false)}L379 884L-4 884Z`, near) +
    pine(352, 682, 112, C.sea2, C.spruce) +
    pine(306, 682, 76) +
    bush(262, 676, 0.8, C.sandy, C.dusty) +
    grass(222, 688, 1, C.teal) +
    flower(200, 700, 34, '#fffaf8') +
    flower(178, 704, 26, C.yellow, C.dusty) +
    bush(30, 738, 0.9, C.sea2, C.spruce) +
    flower(70, 740, 36, C.sandy) +
    flower(94, 736, 28, '#fffaf8') +
    grass(116, 728, 1, C.teal) +
    flower(300, 760, 34, C.yellow, C.dusty) +
    flower(328, 776, 40, '#fffaf8') +
    grass(276, 780, 1.1, C.sea2) +
    flower(40, 820, 38, C.yellow, C.dusty) +
    grass(70, 834, 1.2, C.sea2)
  )
}

/** What a tower of this size shows beside its stripes. */
const tower = () =>
  [
    [270, 212],
    [270, 254],
  ]
    .map(([x, y]) => path(`M${x - 3.6} ${y}v-7a3.600 3.600 0 0 1 7.200 0v7Z`, C.blue) + circle(x, y - 5, 1.7, C.yellow))
    .join('') +
  path('M247 164v-9h46v9M254 155v9M261 155v9M279 155v9M286 155v9', 'none', `stroke="${C.blue}" stroke-width="1.300"`)

/**
 * The sun comes before the sea, which hides its lower part. Its x of 78 is the 156 at which the
 * film lets the sunrise glow.
 */
const morning = () =>
  band(WIDTH, 0, HORIZON + 4, [
    [0, '#f3bfa6'],
    [0.5, '#f6b48a'],
    [0.82, '#fcd48f'],
    [1, '#fff0bd'],
  ]) +
  paint(70, 30, 170, 60, C.terracotta, { seed: 3, alpha: 0.26, soft: 0.9 }) +
  paint(330, 60, 150, 46, C.terracotta, { seed: 8, alpha: 0.22, soft: 0.9 }) +
  sun(78, HORIZON - 6, 21, '#fff2c4', 5) +
  cloud(62, 118, 0.8, '#fff6ea', 0.85) +
  cloud(176, 92, 0.5, '#fff6ea', 0.7) +
  bird(128, 206, 0.6) +
  bird(146, 198, 0.42) +
  bird(112, 196, 0.34) +
  distance(
    '#cf9f92',
    '#f3cdb0',
    [
      [0, '#fbdcae'],
      [0.05, '#dcdcc4'],
      [0.16, '#a9d3ca'],
      [0.5, '#6db0a8'],
      [1, C.sea2],
    ],
    '#fff3c9',
  ) +
  things('cheer', true)

/** The same bay, but everything is dark. */
function night() {
  // A fixed seed keeps the stars in place from one run to the next. They stay above y 250 and so
  // clear of the horizon at 286.
  const random = rng(12)
  const stars = Array.from({ length: 70 }, () =>
    circle(
      random() * WIDTH,
      random() * 250,
      0.5 + random() * 1,
      C.egg,
      `opacity="${(0.3 + random() * 0.6).toFixed(2)}"`,
    ),
  )
  // Handed to replace() below, which calls it with each color it finds; further arguments are
  // ignored.
  const dim = color => mix(color, '#123040', 0.7)
  // Sky and sea get night colors of their own; only the things on land and the boat are dimmed.
  // The last band darkens the foreground: clear at 520, half covered 30 percent further down at
  // 628.
  return (
    band(WIDTH, 0, HORIZON + 4, [
      [0, '#17384a'],
      [0.6, '#2f596b'],
      [1, '#5b8791'],
    ]) +
    paint(90, 70, 170, 60, '#4f8494', { seed: 3, alpha: 0.3, soft: 0.9 }) +
    paint(320, 190, 150, 46, '#4f8494', { seed: 8, alpha: 0.3, soft: 0.9 }) +
    stars.join('') +
    path('M74 112A19 19 0 1 0 95 136A16 16 0 0 1 74 112Z', C.egg) +
    distance(
      '#33596a',
      '#48727f',
      [
        [0, '#6e98a0'],
        [0.08, '#4b7783'],
        [0.5, '#2f5a69'],
        [1, '#1d4150'],
      ],
      '#cfe0d8',
    ) +
    things('stand', false).replace(/#[0-9a-f]{6}\b|#[0-9a-f]{3}\b/gi, dim) +
    band(WIDTH, 520, HEIGHT - 520, [
      [0, '#0c2431', 0],
      [0.3, '#0c2431', 0.5],
      [1, '#0c2431', 0.6],
    ])
  )
}

/** A soft disc of light. */
const glow =
  (color, heart = '#ffffff') =>
  w => {
    // The outer call fixes the colors and the inner one takes the size, so the result can be
    // handed to m.pic as a drawing. A heart of the same color as the rest, as for the sunrise,
    // avoids a white middle.
    const [def, fill] = radial([
      [0, heart],
      [0.1, color, 0.9],
      [0.3, color, 0.42],
      [0.6, color, 0.12],
      [1, color, 0],
    ])
    return def + circle(w / 2, w / 2, w / 2, fill)
  }
/** Light that leaves the lamp to the right, from the middle of the left edge. */
function beam(w, h) {
  const [def, fill] = linear(
    [
      [0, '#fffbe6'],
      [0.35, '#fff0b8', 0.7],
      [1, '#ffe9a3', 0],
    ],
    0,
    0,
    1,
    0,
  )
  // Twelve cones lie over each other, all 6 high at the lamp. At the far end of a height of 130
  // the first reaches 4.55 to either side and the last 54.6. The middle lies under all twelve and
  // the rim under one, so the light gets softer outwards.
  const cones = Array.from({ length: 12 }, (_, i) => {
    const half = ((i + 1) / 12) * h * 0.42
    return path(`M0 ${h / 2 - 3}L${w} ${h / 2 - half}V${h / 2 + half}L0 ${h / 2 + 3}Z`, fill, 'opacity=".13"')
  })
  return def + blur(cones.join(''), 2.2)
}
/**
 * In units of the picture. The film shows it at 200 percent, because its canvas is twice as large.
 */
const BEAM = [400, 130]
/**
 * In degrees. Multiplied by -side, it lifts both rays by the same amount.
 */
const TILT = 4

/** The morning, as high as the page after the animation shows it. */
export function lighthouseLit() {
  // A side of -1 mirrors the ray to the left. The inner shift by half the height puts the middle
  // of its left edge on the lamp, so that it turns around that point.
  const ray = side => at(...LAMP, `${side} 1`, at(0, -BEAM[1] / 2, 1, beam(...BEAM)), side * -TILT)
  // Rays and halo have the size and tilt in which the film leaves them at 90, so the picture can
  // take over without a jump. The halo is 220 wide, hence the shift by 110.
  return morning() + ray(-1) + ray(1) + at(LAMP[0] - 110, LAMP[1] - 110, 1, glow('#ffe08a')(220))
}

/**
 * Rendered at three times the size, 1125 by 2640. JPEG knows no transparency, so inner has to fill
 * the whole picture.
 */
async function photo(inner) {
  const png = new Resvg(svg(WIDTH, HEIGHT, inner), { fitTo: { mode: 'width', value: WIDTH * 3 } }).render().asPng()
  return sharp(png).jpeg({ quality: 82, mozjpeg: true }).toBuffer()
}

/** The lamp catches, its light grows and turns once; when it looks at us, the day breaks. */
export async function lightUp() {
  // Has to come before the first drawing, as the pictures take ids while they are drawn.
  resetIds()
  // Both pictures are drawn one after the other while the array is built, night first. Only the
  // conversion to JPEG overlaps, so the order of the ids does not depend on it.
  const [dark, day] = await Promise.all([night(), morning()].map(photo))
  return movie({ name: 'lighthouse', w: WIDTH * 2, h: HEIGHT * 2, to: 90 }, m => {
    // The film is 750 by 1760, so positions taken from the picture are doubled here and below.
    const [x, y] = LAMP.map(v => v * 2)
    const halo = m.pic(glow('#ffe08a'), 220, 220, 1)
    const sunrise = m.pic(glow('#ff9d5c', '#ff9d5c'), 220, 220, 1)
    const ray = m.pic(beam, ...BEAM, 1)
    const spark = m.pic(glow('#ffe9a3'), 24, 24, 2)
    // The photo is 1125 wide, and two thirds of that are the 750 of the film. The dark picture is
    // shown first and never fades; the day appears over it.
    m.show(m.photo(dark, WIDTH * 3, HEIGHT * 3), { s: 200 / 3 })
    // Never quite invisible, so that it has been decoded when it begins to appear.
    m.show(m.photo(day, WIDTH * 3, HEIGHT * 3), { s: 200 / 3, o: eased([37, 0.4], [64, 100], [90, 100]) })
    // Swells behind the change of light: strongest at 47, gone at 74, when the day has been
    // complete since 64.
    m.show(sunrise, { x: 156, y: HORIZON * 2, s: eased([28, 300], [72, 1300]), o: eased([28, 0], [47, 75], [74, 0]) })
    // The windows light up one after another, at 40, 44, 48, 52 and 56, and fade together as the
    // day takes over.
    WINDOWS.forEach(([left, top], i) =>
      m.show(spark, { x: left * 2, y: top * 2, s: pop(40 + i * 4, 10, 90), o: eased([56, 100], [90, 0]) }),
    )
    // The width passes through zero to look like a turn. The right ray opens to the left until 27,
    // closes at 38 and opens to the right until 52; the left one does the opposite. The anchor in
    // the middle of the left edge keeps both on the lamp.
    for (const side of [-1, 1])
      m.show(ray, {
        x,
        y,
        a: [0, ray.h / 2],
        r: eased([40, side * -TILT * 2.5], [90, side * -TILT]),
        s: eased([14, [0, 200]], [27, [-side * 200, 200]], [38, [0, 200]], [52, [side * 200, 200]]),
        o: eased([14, 0], [23, 100], [30, 100], [38, 0], [46, 100]),
      })
    // The drop from 90 to 60 at 12 is the flicker of a lamp that catches. The peak of 520 at 38
    // falls on the moment when both rays have no width, as if the light pointed at the viewer.
    m.show(halo, {
      x,
      y,
      s: eased([3, 20], [9, 90], [12, 60], [27, 200], [38, 520], [54, 190], [90, 200]),
      o: eased([3, 0], [8, 80], [11, 50], [22, 100], [90, 100]),
    })
  })
}
