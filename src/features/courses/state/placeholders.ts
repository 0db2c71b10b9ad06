/** Values for placeholders in course texts, such as "Where will you {{habit_name}}?" */
export type TextParams = Record<string, string | null | undefined>

const PLACEHOLDER = /\{\{([A-Za-z0-9_-]+)\}\}/g

/** Replaces placeholders. Without a value the key is shown; an empty value is inserted as it is. */
export function sprintf<Text extends string | null | undefined>(text: Text, params?: TextParams): Text {
  if (!text || !params) return text
  return text.replace(PLACEHOLDER, (_, key: string) => (Object.hasOwn(params, key) ? (params[key] ?? '') : key)) as Text
}

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }

/** Escapes the values for HTML texts, because they contain user input. */
export const forHtml = (params: TextParams): TextParams =>
  Object.fromEntries(
    Object.entries(params).map(([key, value]) => [key, value?.replace(/[&<>"]/g, sign => ENTITIES[sign])]),
  )

/** Letters that Unicode normalisation doesn't split into a base letter and an accent. */
const PLAIN: Record<string, string> = { ß: 'ss', æ: 'ae', œ: 'oe', ø: 'o', ł: 'l', đ: 'd' }

/** Turns "Don't readBook 10Pages" into "dont read book 10 pages", for use within a sentence. */
export const toLowerCaseWords = (text: string) =>
  text
    .normalize('NFD')
    .replace(/(\p{Script=Latin})[\u0300-\u036f]+/gu, '$1')
    .normalize('NFC')
    .replace(/['’]/g, '')
    .replace(/(\p{Ll})(?=\p{Lu})|(\p{L})(?=\p{N})|(\p{N})(?=\p{L})/gu, '$& ')
    .toLowerCase()
    .replace(/[ßæœøłđ]/g, letter => PLAIN[letter])
    .split(/[\s\p{P}\p{Sm}\p{Sc}]+/u)
    .filter(Boolean)
    .join(' ')
