import { isRecord, parseJson } from '@/core/store/shapes'

type Values = Record<string, unknown>

/** Converts every value to the type of its default, which takes its place if that is not possible. */
export const createPivraConfigNormalizer =
  <Defaults extends object>(defaults: Defaults) =>
  (values: Values): Defaults =>
    Object.fromEntries(Object.entries(defaults).map(([key, usual]) => [key, normalize(values[key], usual)])) as Defaults

function normalize(value: unknown, usual: unknown): unknown {
  if (value === undefined || value === null || value === 'null') return usual
  if (Array.isArray(usual)) return readList(value, usual)
  if (isRecord(usual)) return { ...usual, ...readRecord(value) }
  switch (typeof usual) {
    case 'string':
      return parseLineBreaks(value || usual)
    case 'boolean':
      return Boolean(value) && value !== 'false' && value !== '0'
    case 'number':
      return Number.isNaN(Number(value)) ? usual : Number(value)
    default:
      return value
  }
}

/** Line breaks arrive as a backslash and an "n". */
const parseLineBreaks = (value: unknown) => String(value).replace(/\\n/g, '\n')

function readList(value: unknown, usual: unknown[]) {
  const list = parseJson(String(value))
  return Array.isArray(list) ? list : usual
}

function readRecord(value: unknown): Values {
  const record = parseJson(String(value))
  return isRecord(record) ? record : {}
}
