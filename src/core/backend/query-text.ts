type QueryValue = string | number | boolean | null | undefined
export type Query = Record<string, QueryValue | readonly QueryValue[]>

const encode = (value: unknown) =>
  encodeURIComponent(String(value)).replace(/[!'()*]/g, sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)

/** "insight_ids[]=3&insight_ids[]=5&page=2". What is null or absent is left out. */
export function toQueryText(query: Query = {}) {
  const pairs: string[] = []
  for (const key of Object.keys(query).sort()) {
    const value = query[key]
    const isList = Array.isArray(value)
    for (const item of (isList ? value : [value]) as QueryValue[]) {
      if (item !== null && item !== undefined) pairs.push(`${encode(key)}${isList ? '[]' : ''}=${encode(item)}`)
    }
  }
  return pairs.join('&')
}
