/*
 * Scans the source files for text keys and fails if one matches no entry in the app's texts merged
 * with the UI kit's. Keys are found by pattern, not by running the code, so one put together from
 * variables alone goes unnoticed.
 */
import fs from 'node:fs'
import path from 'node:path'
import { en } from './en'
import { uiKitI18n } from './ui-kit-texts'

const SOURCES = path.resolve(__dirname, '../..')

/**
 * Groups count as keys too, and list items go by index: `{ A: { B: ['x'] } }` gives '', 'A', 'A.B'
 * and 'A.B.0'.
 */
const listKeys = (entry: unknown, key = ''): string[] =>
  typeof entry === 'object' && entry !== null
    ? [key, ...Object.entries(entry).flatMap(([name, value]) => listKeys(value, key ? `${key}.${name}` : name))]
    : [key]

// `DATE_FMT.DAYS.${day}`: a part that is only known later may be any.
const SEGMENT = String.raw`(?:\w|\$\{[^}]*\})+`
const QUOTED = new RegExp(String.raw`(['"\`])([A-Z][A-Z0-9_]+(?:\.${SEGMENT})+)\1`, 'g')
const LOOKED_UP = new RegExp(String.raw`\bt(?:<[^()]*>)?\((['\`])(${SEGMENT}(?:\.${SEGMENT})*)\1`, 'g')
const COMMENT = /\/\*[\s\S]*?\*\/|\/\/.*/g

const readKeys = (file: string) => {
  const code = fs.readFileSync(path.join(SOURCES, file), 'utf8').replace(COMMENT, '')
  return [QUOTED, LOOKED_UP].flatMap(pattern => [...code.matchAll(pattern)].map(match => match[2]))
}

it('has a text for every key in the code', () => {
  const files = (fs.readdirSync(SOURCES, { recursive: true }) as string[]).filter(
    file => /\.tsx?$/.test(file) && !file.includes('.test.') && !file.endsWith('texts/en.ts'),
  )
  const known = listKeys(uiKitI18n.mergeWithTranslations({ en: { ...en } }).en)
  // Placeholders turn into `.+` first, then the remaining dots are escaped: `DAYS.${day}` ends as
  // `DAYS\..+`.
  const isKnown = (key: string) => {
    // Some helpers put the group before what they are given, so the end of a key will do.
    const pattern = new RegExp(`(^|\\.)${key.replace(/\$\{[^}]*\}/g, '.+').replace(/\.(?!\+)/g, '\\.')}$`)
    return known.some(each => pattern.test(each))
  }
  const used = files.flatMap(file => readKeys(file).map(key => ({ file, key })))
  // Without this, patterns that find nothing would let the next check pass on an empty list.
  expect(used.length).toBeGreaterThan(100)
  expect(used.filter(({ key }) => !isKnown(key))).toEqual([])
})
