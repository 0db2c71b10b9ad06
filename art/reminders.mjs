// The foot of the reminders' screen: a lighthouse that burns as long as one of them is on.
import { C, band, linear, path, smooth } from './kit.mjs'
import { tag } from './icons.mjs'
import { bird, boat, flower, house, lighthouse, pine, ripples, tree } from './scenery.mjs'
import { dissolve, hills } from './scenes.mjs'
import { paint } from './water.mjs'

const SEA = 150
const TOWER = [300, 132, 84]

const fill = (stops, outline) => {
  const [def, color] = linear(stops)
  return def + path(outline, color)
}

export const darkCoast = tag('coast with a dark lighthouse', (w, h) => {
  const land = [
    [0, 16],
    [0.12, 28],
    [0.28, 12],
    [0.44, 22],
    [0.58, 6],
    [0.7, -4],
  ]
  const headland = [
    [225, 192],
    [245.6, 172.4],
    [266.2, 152.6],
    [296.2, 136.4],
    [330, 132.8],
    [377, 122],
  ]
  const shore = [
    [-4, 214],
    [60, 206],
    [150, 226],
    [260, 240],
    [380, 232],
  ]
  const air =
    paint(150, 110, 166, 62, '#fbd9c0', { seed: 4, alpha: 0.75, soft: 0.7, layers: 9 }) +
    paint(330, 100, 132, 62, C.egg, { seed: 5, alpha: 0.85, soft: 1, layers: 18 }) +
    paint(92, 136, 92, 34, C.sandy, { seed: 11, alpha: 0.22, soft: 0.6, layers: 9 })
  return (
    dissolve(w, h, h * 0.42, air) +
    hills(w, SEA, SEA + 9, land, '#e3bda6', '#f6dfcf') +
    band(w, SEA, h - SEA, [
      [0, '#b5d5ce'],
      [1, '#6fada1'],
    ]) +
    ripples(0, w, 161, 230, 9, 46, '#fff', 0.6) +
    boat(118, 176, 0.66) +
    bird(166, 110, 0.5) +
    bird(178, 104, 0.38) +
    fill(
      [
        [0, C.sea2],
        [1, C.sea],
      ],
      `${smooth(headland, false)}V197.400C337.500 200 270 199 225 192Z`,
    ) +
    lighthouse(...TOWER, { lit: false }) +
    house(343, 128, 0.56) +
    pine(276, 150, 30) +
    pine(256, 165, 22, C.sea2) +
    fill(
      [
        [0, C.sea2],
        [1, C.spruce],
      ],
      `${smooth(shore, false)}V254H-4Z`,
    ) +
    pine(24, 216, 46) +
    pine(46, 214, 34, C.sea2) +
    tree(76, 218, 34, C.faded, C.dusty) +
    flower(112, 226, 14, '#fffaf8') +
    flower(122, 229, 11, C.yellow, C.dusty)
  )
})

/** Lies over the dark one. */
export const light = tag('lit lighthouse and its beam', () => {
  const [def, beam] = linear(
    [
      [0, '#fbd268', 0.75],
      [1, C.yellow, 0],
    ],
    ...[1, 0, 0, 0],
  )
  return def + path('M297 61.900L20 29.900V93.900L297 66.900Z', beam) + lighthouse(...TOWER)
})
