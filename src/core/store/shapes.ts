/** Checks whether a value from the server or the storage has the expected type. */
export type Shape = (value: unknown) => boolean

export const isNumber: Shape = value => typeof value === 'number'
export const isText: Shape = value => typeof value === 'string'

/** Undefined for a text that is not JSON. */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Fields that are not named may hold anything. */
export const recordOf =
  (fields: Record<string, Shape> = {}): Shape =>
  value =>
    isRecord(value) && Object.keys(fields).every(name => fields[name](value[name]))

export const listOf =
  (isEntry: Shape): Shape =>
  value =>
    Array.isArray(value) && value.every(entry => isEntry(entry))

/** Entries by id or by day. The server may write an empty map as an empty list. */
export const mapOf =
  (isEntry: Shape): Shape =>
  value =>
    Array.isArray(value) ? !value.length : isRecord(value) && Object.values(value).every(entry => isEntry(entry))

export const orNull =
  (isValue: Shape): Shape =>
  value =>
    value === null || value === undefined || isValue(value)
