const VERSION = /^(\d+)\.(\d+)\.(\d+)(?:-?([a-z\d-]+(?:\.[a-z\d-]+)*))?(?:\+[a-z\d.-]+)?$/i
/** "Android 13" and "7.3" are versions too: missing numbers count as 0. */
const NUMBERS = /(\d+)(?:\.(\d+))?(?:\.(\d+))?/

type Version = { numbers: number[]; tags: string[] }

export function parseVersion(text: string): Version | null {
  const exact = VERSION.exec(text.trim().replace(/^[v=\s]+/, ''))
  const [, major, minor = '0', patch = '0', tag] = exact ?? NUMBERS.exec(text) ?? []
  if (major === undefined) return null
  return { numbers: [major, minor, patch].map(Number), tags: exact && tag ? tag.split('.') : [] }
}

/** Below 0 when `a` comes before `b`, by the order of Semantic Versioning 2.0.0. */
export function orderVersions(a: Version, b: Version): number {
  const difference = a.numbers.map((n, i) => n - b.numbers[i]).find(n => n !== 0)
  if (difference) return difference
  // "2.0.0-beta" comes before "2.0.0".
  if (!a.tags.length || !b.tags.length) return b.tags.length - a.tags.length
  const i = a.tags.findIndex((tag, at) => tag !== b.tags[at])
  if (i === -1) return a.tags.length - b.tags.length
  return b.tags[i] === undefined ? 1 : orderTags(a.tags[i], b.tags[i])
}

function orderTags(a: string, b: string) {
  const areNumbers = [a, b].map(tag => /^\d+$/.test(tag))
  if (areNumbers[0] && areNumbers[1]) return Number(a) - Number(b)
  if (areNumbers[0] !== areNumbers[1]) return areNumbers[0] ? -1 : 1
  return a < b ? -1 : 1
}
