import { compareNumeric, compareString, compareVersion } from './comparisons'
import type { Audience, EventRule, SegmentRule } from './config'

/** What the rules are checked against: properties of device and person, and the number of times each event happened. */
export type Person = { properties: Record<string, unknown>; events: Record<string, number>; idfo: string }

const COMPARISONS: Record<string, typeof compareString | undefined> = {
  version: compareVersion,
  numeric: compareNumeric,
  string: compareString,
}

export const isInAudience = ({ segments, performed_events, idfo }: Audience, person: Person) =>
  isFitUserProps(segments, person.properties) &&
  isFitEventCounters(performed_events, person.events) &&
  isFitIDFO(idfo, person.idfo)

const isFitUserProps = (rules: SegmentRule[] | null | undefined, properties: Person['properties']) =>
  (rules ?? []).every(rule => passesOnError(() => fitsProperty(rule, properties[rule.option])))

function fitsProperty({ condition, type = '', value: operands }: SegmentRule, property: unknown) {
  if (condition === 'set') return property !== undefined
  if (condition === 'not_set') return property === undefined
  if (!condition || !operands?.length) return true
  return property !== undefined && (COMPARISONS[type]?.(property, condition, operands) ?? true)
}

const isFitEventCounters = (rules: EventRule[] | null | undefined, events: Person['events']) =>
  (rules ?? []).every(rule => passesOnError(() => fitsCount(rule, events[rule.name])))

function fitsCount({ condition, count }: EventRule, counted: number | undefined) {
  if (condition === 'not_set') return counted === undefined
  if (!condition || !count) return true
  return Boolean(counted) && compareNumeric(counted, condition, [Number(count)])
}

const isFitIDFO = (rule: Audience['idfo'], idfo: string) =>
  !rule?.condition || !rule.value || compareString(idfo, rule.condition, [rule.value])

/** A rule that cannot be evaluated excludes nobody. */
function passesOnError(check: () => boolean) {
  try {
    return check()
  } catch {
    return true
  }
}
