import { en } from './en'

export type TextValues = Record<string, string | number | null | undefined>
type TextTable = Record<string, unknown>

type KeysOf<Table> = {
  [Name in keyof Table & (string | number)]: Table[Name] extends string | number
    ? `${Name}`
    : `${Name}` | `${Name}.${Table[Name] extends readonly unknown[] ? number : KeysOf<Table[Name]>}`
}[keyof Table & (string | number)]

type TextKey = KeysOf<typeof en>

/** Refuses a key that no text has, and a pattern such as `TABS.${string}`. Any other text may come from data. */
type Existing<Key> = Key extends TextKey ? Key : Extract<TextKey, Key> extends never ? TextKey : Key

/** English is the only language; the server is told so at every sign-in. */
export const i18n: { locale: string; translations: Record<string, TextTable> } = { locale: 'en', translations: { en } }

// Captions of course pages come from the server and are passed to `t` too: "Got it. Next" is not a key.
const KEY_FORM = /^[A-Z][A-Z0-9_]*(\.\w+)*$/

/**
 * The entry for a dotted key: mostly a text, for some keys a list, a group or a number.
 * Any other text is returned unchanged.
 */
export function t<Entry = string, Key extends string = string>(key: Existing<Key>, values?: TextValues): Entry {
  const entry = find(key)
  if (entry === undefined || (typeof entry === 'object' && !key.includes('.') && !Array.isArray(entry))) {
    return (KEY_FORM.test(key) && key.includes('.') ? guess(key) : key) as Entry
  }
  return fill(entry, values) as Entry
}

function find(key: string): unknown {
  let entry: unknown = i18n.translations[i18n.locale]
  for (const segment of key.split('.')) {
    if (typeof entry !== 'object' || entry === null || !Object.hasOwn(entry, segment)) return undefined
    entry = (entry as TextTable)[segment]
  }
  return entry
}

function fill(entry: unknown, values?: TextValues): unknown {
  if (!values) return entry
  if (Array.isArray(entry)) return entry.map(item => (typeof item === 'string' ? fill(item, values) : item))
  if (typeof entry !== 'string') return entry
  // A function, because values typed by people may hold "$&", which `replace` would interpret.
  return entry.replace(/%\{(\w+)\}/g, (placeholder, name: string) => String(values[name] ?? placeholder))
}

/** "MODALS.NEW_THING" becomes "New thing", so that a missing text does not leave a button empty. */
function guess(key: string) {
  const words = key
    .slice(key.lastIndexOf('.') + 1)
    .replaceAll('_', ' ')
    .toLowerCase()
  return words.charAt(0).toUpperCase() + words.slice(1)
}
