// What the two films of the sample content are put together from, and their first moments as still pictures.
import { C, at } from './kit.mjs'
import { tag } from './icons.mjs'
import { coast, shore, paper } from './scenes.mjs'
import { boat, cloud } from './scenery.mjs'
import { dab } from './water.mjs'

export const W = 375
export const H = 446

export const sea = {
  bay: () => coast(W, H, { horizon: 0.56, sail: false }),
  front: () => shore(W, H, H * 0.78, 1.1),
  boat: () => at(30, 46, 0.95, boat(0, 0, 1)),
  cloud: () => cloud(60, 34, 1.1),
}

export const breath = {
  paper: () =>
    paper(W, H, '#f0f7f5', [
      [0.95, 0.05, 0.6, 0.2, C.silver, 0.7],
      [0, 0.9, 0.5, 0.2, C.tan, 0.5],
    ]),
  disc: () => dab(150, 150, 140, C.teal, 5, 0.55) + dab(150, 150, 100, C.silver, 8, 0.9),
  word: text =>
    `<text x="100" y="28" font-family="Open Sans" font-weight="600" font-size="20" fill="${C.spruce}" text-anchor="middle">${text}</text>`,
}

/** Both clouds on their way and the boat just coming in on the left. */
export const seaBegins = tag(
  'film',
  () =>
    sea.bay() + at(-31, 36, 1, sea.cloud()) + at(219, 78, 1, sea.cloud()) + at(-47, 245, 1, sea.boat()) + sea.front(),
)

/** The circle at its smallest, before the first breath. */
export const breathBegins = tag(
  'film',
  () => breath.paper() + at(104, 124, 0.5556, breath.disc()) + at(87.5, 187, 1, breath.word('Breathe in')),
)
