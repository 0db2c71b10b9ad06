import { SPHERES_LIST } from '@/features/journal/state/constants'
import type { LifeSphere } from '@/features/journal/state/records'

/** Custom spheres have no unique id, so they are compared by title. */
export const isSameSphere = (one: LifeSphere, other: LifeSphere) => one.id === other.id && one.title === other.title
const has = (spheres: readonly LifeSphere[], sphere: LifeSphere) => spheres.some(each => isSameSphere(each, sphere))

type SphereChoice = {
  /** The available spheres. */
  spheres: LifeSphere[]
  /** The chosen spheres, in the order of choosing. */
  activeSpheres: LifeSphere[]
}

export const beginChoice = (value: readonly LifeSphere[]): SphereChoice => ({
  spheres: [...SPHERES_LIST, ...value.filter(({ title }) => title !== undefined)],
  activeSpheres: [...value],
})

export const toggleSphere = (choice: SphereChoice, sphere: LifeSphere): SphereChoice => ({
  ...choice,
  activeSpheres: has(choice.activeSpheres, sphere)
    ? choice.activeSpheres.filter(each => !isSameSphere(each, sphere))
    : [...choice.activeSpheres, sphere],
})

/** If the title exists already, that sphere is chosen instead. */
export function addSphere(choice: SphereChoice, sphere: LifeSphere): SphereChoice {
  const { spheres, activeSpheres } = choice
  return {
    spheres: has(spheres, sphere) ? spheres : [...spheres, sphere],
    activeSpheres: has(activeSpheres, sphere) ? activeSpheres : [...activeSpheres, sphere],
  }
}

/** The built-in spheres in their fixed order, then the custom ones. */
export const getChosen = ({ activeSpheres }: SphereChoice): LifeSphere[] => [
  ...activeSpheres.filter(({ id }) => id >= 0).sort((a, b) => a.id - b.id),
  ...activeSpheres.filter(({ id }) => id < 0),
]
