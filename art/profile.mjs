// Pictures of the profile and of the questions that the app asks: one small boat stands for everybody.
import { C, at, band, blur, circle, emoji, linear, path, rng, uid } from './kit.mjs'
import { mood, tag } from './icons.mjs'
import { person } from './people.mjs'
import { boat, house, lighthouse, ripples, sun } from './scenery.mjs'
import { hills } from './scenes.mjs'
import { paint } from './water.mjs'

export const avatar = tag('boat in the morning', w => {
  const land = [
    [0, 8],
    [0.2, 15],
    [0.44, 5],
    [0.7, 10],
    [1, 16],
  ]
  return (
    band(w, 0, 64, [
      [0, '#f7cdb6'],
      [0.6, '#fde0b0'],
      [1, '#fdeebb'],
    ]) +
    sun(66, 55, 12, '#ffe9a3', 2.7) +
    hills(w, 63, 68, land, '#dcb3a0', '#f1cfb4') +
    band(w, 63, 37, [
      [0, '#8cc3b8'],
      [1, C.sea],
    ]) +
    ripples(0, w, 68, 100, 5, 12, '#fff', 0.6) +
    ripples(48, 85, 65, 94, 3, 8, '#ffe9a3', 0.95) +
    boat(46, 75, 1.06) +
    `<ellipse cx="46" cy="86" rx="32" ry="2.800" fill="#fff" opacity=".45"/>`
  )
})

/** The words stand on the plain colour at the left. */
const banner = (plain, light, draw) => (w, h) => {
  const id = uid('c')
  const way = [0, 0, 1, 0]
  const [def, ground] = linear(
    [
      [0, plain],
      [0.45, plain],
      [1, light],
    ],
    ...way,
  )
  return `${def}<clipPath id="${id}"><rect width="${w}" height="${h}" rx="15"/></clipPath><g clip-path="url(#${id})"><rect width="${w}" height="${h}" fill="${ground}"/>${draw(w)}</g>`
}

export const bannerInvite = tag(
  'two friends on the coast',
  banner(C.linen, '#fbd9b4', w => {
    const land = [
      [0.5, -17],
      [0.6, -4],
      [0.74, 1],
      [0.88, -3],
      [1, 3],
    ]
    const friend = { pose: 'cheer', style: 'curly', hair: 'black', skin: 'dark', top: C.faded }
    return (
      paint(290, 36, 96, 62, C.tan, { seed: 5, alpha: 0.6, soft: 0.6, layers: 8 }) +
      sun(322, 22, 11, C.yellow, 3) +
      hills(w, 75, 92, land, C.teal, C.sea2) +
      lighthouse(325, 75, 40) +
      at(244, 141, 0.5, person({ pose: 'wave', look: 'laugh' })) +
      at(288, 143, 0.5, person({ ...friend, look: 'laugh', bottom: C.navy, skirt: false }))
    )
  }),
)

export const bannerJournal = tag(
  'open book with a feather',
  banner(
    C.ice,
    '#c3e2dc',
    () =>
      paint(290, 45, 76, 52, C.silver, { seed: 8, alpha: 0.8, soft: 0.6, layers: 8 }) +
      paint(331, 9, 37, 28, C.yellow, { seed: 4, alpha: 0.5, layers: 8 }) +
      blur(`<ellipse cx="280" cy="79" rx="46" ry="5" fill="${C.cocoa}" opacity=".28"/>`, 2.4) +
      emoji('open-book', 238, 6, 80) +
      emoji('feather', 290, 0, 54, 'app', 8),
  ),
)

const STAR =
  'M25 7.500L30.300 18.600L42.400 20.200L33.500 28.600L35.700 40.600L25 34.800L14.300 40.600L16.500 28.600L7.600 20.200L19.700 18.600Z'
const roundStar = color => path(STAR, color, `stroke="${color}" stroke-width="5" stroke-linejoin="round"`)

/** Unlit; the app gives it the colour of light. */
export const star = tag('star in one colour', () => roundStar('#5f8792'))
/** Lies behind a lit star and reaches 10 beyond it on each side. */
export const starGlow = tag('light of a star', () => at(10, 10, 1, blur(roundStar(C.yellow), 4)))

/** The lighthouse by night, with an empty sky for a question and five stars. Only its upper 345 show everywhere. */
export const starsSky = tag('lighthouse by night', (w, h) => {
  const random = rng(5)
  const isFree = ([x, y]) => y > 224 || x < 40 || x > 345
  const places = Array.from({ length: 60 }, () => [random() * w, 110 + random() * 132]).filter(isFree)
  const stars = places.map(([x, y]) =>
    circle(x, y, 0.5 + random() * 0.9, C.egg, `opacity="${(0.25 + random() * 0.5).toFixed(2)}"`),
  )
  const land = [
    [0, 12],
    [0.14, 20],
    [0.32, 8],
    [0.5, 14],
    [0.66, 2],
  ]
  const [def, beam] = linear(
    [
      [0, C.yellow, 0.5],
      [1, C.yellow, 0],
    ],
    ...[1, 0, 0, 0],
  )
  return (
    band(w, 0, 280, [
      [0, '#24434d'],
      [0.55, C.navy],
      [1, '#44727c'],
    ]) +
    stars.join('') +
    hills(w, 278, 284, land, '#3b6670', '#44727c') +
    band(w, 278, h - 278, [
      [0, '#2f5f66'],
      [0.57, C.deep],
      [1, C.deep],
    ]) +
    ripples(0, w, 284, 340, 7, 22, '#cfe6e6', 0.26) +
    def +
    path('M326 251L70 226V270L326 254Z', beam, 'opacity=".5"') +
    path(`M262 ${h}L270 345C276 312 290 292 316 287C340 283 356 285 377 280V${h}Z`, '#17332f') +
    lighthouse(327, 288, 46) +
    house(354, 286, 0.36) +
    boat(92, 300, 0.5)
  )
})

const tick = (y, length) =>
  `<path d="M-15 ${y}l3 3 5.500-6" fill="none" stroke="${C.sea}" stroke-width="2.600" stroke-linecap="round" stroke-linejoin="round"/><rect x="-2" y="${y - 1}" width="${length}" height="3.600" rx="1.800" fill="#e6cdbf"/>`
const clipboard = `<g transform="translate(0 -118)"><rect x="-25" y="-34" width="50" height="62" rx="5" fill="${C.dusty}"/><rect x="-21" y="-29" width="42" height="53" rx="2.500" fill="#fffaf6"/><rect x="-9" y="-38" width="18" height="9" rx="3" fill="${C.blue}"/>${tick(-16, 17)}${tick(-2, 13)}${tick(12, 15)}</g>`

/** The coach notes what people think. */
export const survey = tag('coach with a form', w => {
  const id = uid('c')
  const bubble =
    'M132 22H176C184 22 189 27 189 35V46C189 54 184 59 176 59H150L139 68L141 59H132C124 59 119 54 119 46V35C119 27 124 22 132 22Z'
  const face = (name, x) => at(x, 31, 1, mood(name)(19, 19))
  return (
    paint(100, 84, 80, 50, C.tan, { seed: 5, alpha: 0.75, soft: 0.6, layers: 8 }) +
    paint(40, 104, 34, 22, C.yellow, { seed: 3, alpha: 0.75, soft: 0.7, layers: 8 }) +
    `<clipPath id="${id}"><rect width="${w}" height="141"/></clipPath>` +
    `<g clip-path="url(#${id})">${at(88, 218, 0.86, person({ pose: 'hold', prop: clipboard }))}</g>` +
    path(bubble, '#cfe6e1') +
    face('completely-okay', 127.5) +
    face('super-awesome', 161.5) +
    face('pretty-good', 144.5)
  )
})

const envelope = at(
  36,
  78,
  1,
  '<rect x="-20" y="-13" width="40" height="27" rx="3.500" fill="#fff8f2"/>' +
    '<path d="M-20 11L-4 0M20 11L4 0" stroke="#ecd3c4" stroke-width="1.600"/>' +
    '<path d="M-19.500-11L0 4L19.500-11" fill="#fdeee4" stroke="#e6c4b2" stroke-width="1.600" stroke-linejoin="round"/>' +
    path('M0 7.500C-7 2.500-5.500-3 -2.500-3C-1-3 0-1.500 0-1C0-1.500 1-3 2.500-3C5.500-3 7 2.500 0 7.500Z', '#e77e69'),
  -8,
)

/** Thanks for a request to the support. */
export const letter = tag('gull with a letter', () => {
  const [bodyDef, body] = linear([
    [0, '#ffffff'],
    [1, '#e9e4df'],
  ])
  const [wingDef, wing] = linear(
    [
      [0, '#ffffff'],
      [1, '#d8e6e3'],
    ],
    ...[0, 0, 1, 1],
  )
  const farWing =
    path('M58 50C56 32 50 16 34 4C36 10 34 12 38 17C36 20 41 23 44 26C47 38 54 50 70 58Z', '#c3d6d2') +
    path('M34 4C36 10 34 12 38 17C36 20 41 23 44 26L50.500 20C46 13 41 8 34 4Z', '#335662')
  const nearWing =
    path(
      'M66 60C70 40 88 18 124 7C120 14 123 15 117 20C120 23 114 26 110 29C107 44 98 58 84 64C74 67 65 66 66 60Z',
      wing,
    ) +
    path('M124 7C120 14 123 15 117 20C120 23 114 26 110 29L102 20C109 14 116 10 124 7Z', '#335662') +
    path('M102 20L110 29C107 44 98 58 84 64C92 52 99 38 102 20Z', '#c3d6d2', 'opacity=".7"')
  const face =
    circle(47, 46, 2.2, '#2c3a3e') +
    circle(46.4, 45.2, 0.75, '#fff') +
    circle(52, 51.5, 3, '#e77e69', 'opacity=".32"') +
    path('M39 46C32 46 27 49 25 54C30 55 36 55 41.500 53Z', '#f69762') +
    path('M26 52.800C31 54 36.500 53.400 41 51.200L41.500 53C36 55 30 55 25 54Z', '#d26c34')
  return (
    paint(76, 55, 46, 34, C.tan, { seed: 4, alpha: 0.75, layers: 8 }) +
    paint(109, 40, 20, 22, C.silver, { seed: 8, alpha: 0.75, soft: 0.6, layers: 8 }) +
    paint(38, 70, 21, 18, C.yellow, { seed: 6, alpha: 0.7, soft: 0.6, layers: 8 }) +
    bodyDef +
    wingDef +
    farWing +
    path('M104 60L127 61L121 66L126 70L102 69Z', '#dfe9e6') +
    path('M38 48C39 37 53 34 61 42C70 50 92 52 109 61C104 70 88 77 72 74C55 71 43 62 38 48Z', body) +
    path('M46 61C58 69 86 71 109 61C104 70 88 77 72 74C59 71.500 51 67 46 61Z', '#cfdedb', 'opacity=".8"') +
    nearWing +
    face +
    '<path d="M30 54C31 59 33 61 35 66" stroke="#dc7f4b" stroke-width="1.600" fill="none"/>' +
    envelope
  )
})
