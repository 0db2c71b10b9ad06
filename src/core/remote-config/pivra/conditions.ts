import { isInAudience, type Person } from './audience'
import type { Condition, Parameter } from './config'

/** Gives each parameter the value of the first condition that holds, highest priority first. */
export function activateConditions(parameters: Parameter[], conditions: Condition[], person: Person): Parameter[] {
  const holding = [...conditions].sort((a, b) => b.priority - a.priority).filter(one => isInAudience(one, person))
  return parameters.map(parameter => {
    const match = holding.map(({ id }) => parameter.conditions?.find(one => one.condition_id === id)).find(Boolean)
    return match ? { ...parameter, value: match.value } : parameter
  })
}
