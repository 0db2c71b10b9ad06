import { COLORS } from '@/ui/theme/colors'

/** The first entry that contains one of the key's words determines the color. */
const WORD_COLORS: [words: string[], color: string][] = [
  [['id', 'type'], 'blue'],
  [['delete', 'remove'], 'red'],
  [['name', 'title', 'description', 'text'], 'green'],
]

/** Splits "userHabit_id" into user, habit and id, and "HTMLText" into html and text. */
const toWords = (key: string) =>
  key
    .replace(/([a-z])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toLowerCase()
    .split('_')

/** Highlights important keys. */
export function getKeyColor(key: string): string {
  if (key === 'id' || key === 'type') return 'purple'
  const words = toWords(key)
  const found = WORD_COLORS.find(([list]) => list.some(word => words.includes(word)))
  return found?.[1] ?? COLORS.BLUE_GREEN
}
