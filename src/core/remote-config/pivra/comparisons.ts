import { orderVersions, parseVersion } from './version'

type Compare = (value: unknown, operator: string, operands: unknown[]) => boolean

/** Compares as JavaScript does: numbers by value, texts by their characters. */
function isOrdered(value: number | string, operator: string, operand: number | string) {
  switch (operator) {
    case '<':
      return value < operand
    case '<=':
      return value <= operand
    case '>':
      return value > operand
    case '>=':
      return value >= operand
    default:
      return false
  }
}

/** 5 and "5" are not equal. */
export const compareNumeric: Compare = (value, operator, operands) => {
  if (operator === '=') return operands.includes(value)
  if (operator === '!=') return !operands.includes(value)
  return isOrdered(value as number, operator, operands[0] as number)
}

/** Ignores upper and lower case. Throws if a value is not a text. */
export const compareString: Compare = (value, operator, operands) => {
  const text = toText(value || '')
  const texts = operands.map(toText)
  if (operator === '=') return texts.includes(text)
  if (operator === '!=') return !texts.includes(text)
  if (operator === 'contains') return texts.some(part => text.includes(part))
  if (operator === 'not_contains') return !texts.some(part => text.includes(part))
  return isOrdered(text, operator, texts[0])
}

function toText(value: unknown) {
  if (typeof value !== 'string') throw new TypeError(`${value} is no text`)
  return value.toLowerCase()
}

/** Only "=" and "!=" use every operand. One match is enough, also for "!=". */
export const compareVersion: Compare = (value, operator, operands) => {
  const version = parseVersion(String(value))
  if (!version) return false
  const isEquality = operator === '=' || operator === '!='
  return operands.slice(0, isEquality ? undefined : 1).some(operand => {
    const other = parseVersion(String(operand))
    if (!other) return false
    const order = orderVersions(version, other)
    return isEquality ? (order === 0) === (operator === '=') : isOrdered(order, operator, 0)
  })
}
