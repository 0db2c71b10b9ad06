import { isInAudience, type Person } from './audience'
import { SKIPPED, type Experiment, type Parameter, type SelectedVariants, type Variant } from './config'
import { pivraStratification } from './stratification'

/** True from a start without any stored choice until the app is closed. */
let isNewUser = false

/**
 * Lets the device join experiments and applies the values of its variants, in the order of the list.
 * `known` holds the choices of earlier starts; they are never drawn again.
 */
export function activateExperiments(
  experiments: Experiment[],
  parameters: Parameter[],
  person: Person,
  known: SelectedVariants | null,
) {
  isNewUser ||= known === null
  const selected: SelectedVariants = {}
  const values = new Map(parameters.map(({ key, value }) => [key, value]))
  const claimed = new Set<string>()

  for (const experiment of experiments) {
    const choice = known?.[experiment.id]
    const variant = choice ? findKnownVariant(experiment, choice) : draw(experiment)
    for (const { key, value, use_default_value } of variant?.parameters ?? []) {
      if (!use_default_value || !values.has(key)) values.set(key, value)
      claimed.add(key)
    }
  }
  return { values: Object.fromEntries(values), selected }

  function draw(experiment: Experiment) {
    const { id, status, new_users_only, percentage = 0 } = experiment
    if (status !== 'running' || (new_users_only && !isNewUser) || !isInAudience(experiment, person)) return undefined
    const variant = chooseVariant(experiment)
    // Two experiments must not set the same parameter. This one is tried again at the next start.
    if (!variant || variant.parameters.some(({ key }) => claimed.has(key))) return undefined
    const isJoining = Math.random() < percentage / 100
    selected[id] = isJoining ? variant.id : SKIPPED
    return isJoining ? variant : undefined
  }
}

function findKnownVariant({ status, variants }: Experiment, choice: SelectedVariants[string]) {
  const isOn = status === 'running' || status === 'collecting'
  return isOn && choice !== SKIPPED ? variants.find(({ id }) => id === choice) : undefined
}

function chooseVariant(experiment: Experiment) {
  const variants = shareOut(experiment.variants)
  return pivraStratification.chooseVariant({ ...experiment, variants }) ?? chooseRandomly(variants)
}

/** Variants without a percentage get equal parts of what the others leave. */
export function shareOut(variants: Variant[]): Variant[] {
  const taken = variants.reduce((sum, { percentage }) => sum + (percentage || 0), 0)
  const rest = (100 - taken) / variants.filter(({ percentage }) => !percentage).length
  return variants.map(variant => ({ ...variant, percentage: variant.percentage || rest }))
}

function chooseRandomly(variants: Variant[]) {
  const point = Math.random() * 100
  let sum = 0
  return variants.find(({ percentage = 0 }) => (sum += percentage) >= point)
}
